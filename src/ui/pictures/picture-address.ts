/** Short names and full asset paths meet here: "icons/vip", "icons/vip.svg" and "assets/svg/icons/vip.svg" are one. */
export const pictureKey = (name: string) =>
  name.replace(/^\/?(packages\/\w+\/)?(assets\/)?(svg\/)?/, "").replace(/(\.(svg|json|png|webp))+$/, "");

/** Names may come from a server, so no part of one can leave the folder. */
export function pictureAddress(name: string) {
  const parts = pictureKey(name)
    .split("/")
    .filter((part) => part !== "..");
  return `/pictures/${parts.map(encodeURIComponent).join("/")}.svg?v=${import.meta.env.PICTURES_VERSION}`;
}
