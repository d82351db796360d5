// What the reader's legacy build still takes for granted, and Safari has only from 17.4 on.

function supply(owner: object, name: string, value: unknown) {
  if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
}

supply(Promise, "withResolvers", () => {
  const resolvers = {};
  const promise = new Promise((resolve, reject) => Object.assign(resolvers, { resolve, reject }));
  return { promise, ...resolvers };
});

// The reader only cuts buffers short, and drops the old one.
supply(ArrayBuffer.prototype, "transferToFixedLength", function (this: ArrayBuffer, length?: number) {
  return this.slice(0, length);
});
