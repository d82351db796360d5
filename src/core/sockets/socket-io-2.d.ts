declare module "socket.io-client-2" {
  /** As far as we use it, the older client has the face of the newer. */
  const io: typeof import("socket.io-client").io;
  export default io;
}
