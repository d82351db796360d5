import { strFromU8, unzlibSync } from "fflate";

/** Left to itself the inflater takes 128 kB and more for each message, which was most of a busy feed's cost. */
const sharedRoom = new Uint8Array(65_536);

/** The text of a zlib-packed message. */
export function unpack(packed: Uint8Array) {
  const bytes = packed.length < sharedRoom.length / 8 ? unzlibSync(packed, { out: sharedRoom }) : undefined;
  // What does not fit is cut off without a word.
  return strFromU8(bytes && bytes.length < sharedRoom.length ? bytes : unzlibSync(packed));
}

/** The bytes come as a buffer or as a list of numbers. */
export function textOfPacked(data: unknown) {
  if (data instanceof Uint8Array) return unpack(data);
  if (data instanceof ArrayBuffer || Array.isArray(data)) return unpack(new Uint8Array(data as ArrayLike<number>));
  throw new TypeError("The message carries no bytes");
}
