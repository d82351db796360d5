import { Brand, byBrand, settings } from "#/config";
import type { VipLevel } from "#/features/player/vip";
import { parseAddress } from "#/platform";
import type { UserProfile } from "#/session";

/** A command of the chat window with its argument. The page gets them as data, never as script. */
export type ChatCommand = readonly [name: string, argument?: unknown];

export const chatPageAddress = () =>
  `${settings.chatPages}/${Brand.fromEnvironment().domain}.html?appVersion=v${settings.version}+${settings.buildNumber}`;

const vipTags = () => [byBrand({ MRL: "vip_mrl", PLV: "vip_plv", other: "vip_crb" })];

/** The support desk works in Romanian, whatever the app's language. A guest's profile is empty. */
export function openingCommands(profile: UserProfile, level: VipLevel): ChatCommand[] {
  const { firstName, lastName, eMail: email, mobilePhone } = profile;
  const name = `${firstName} ${lastName}`;
  const identity: ChatCommand[] = [
    ["identify", { name, email, organization: settings.supportDeskOrganization }],
    ["prefill", { name: { value: name }, email: { value: email }, phone: { value: mobilePhone } }],
  ];
  if (level === "vip4") identity.push(["chat:addTags", vipTags()]);
  const noDepartments: ChatCommand = ["updateSettings", { chat: { departments: { enabled: [] } } }];
  return [
    ["setLocale", "ro"],
    ...(email ? identity : []),
    ["open"],
    ...(Brand.fromEnvironment().is("PLV") ? [noDepartments] : []),
  ];
}

/** Makes the window forget its visitor and his conversation. */
export const forgettingCommands = (): ChatCommand[] => [
  ["chat:removeTags", vipTags()],
  ["logout"],
  ["chat:end"],
  ["clear"],
];

/** Where a link that is tapped in the chat opens; undefined for what is no address. */
export function placeOfLink(address: string) {
  const url = parseAddress(address);
  if (!url) return undefined;
  if (`.${url.hostname}`.endsWith(`.${settings.chatSupplierHost}`)) return "outside";
  return Brand.fromEnvironment().owns(url) && !address.includes(".html") ? "app" : "chat";
}
