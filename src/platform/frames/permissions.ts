export interface Permissions {
  sandbox: string;
  allow?: string;
}

const page = "allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox";
const pageWithAlerts = `${page} allow-modals`;

/**
 * What each kind of outside page may do. None takes the full screen, where it would hide our bar and our dialogs. The
 * asterisk lets a permission outlast a page that forwards to another origin.
 */
export const permissions = {
  payment: { sandbox: pageWithAlerts, allow: "payment *" },
  game: { sandbox: pageWithAlerts, allow: "autoplay *" },
  product: { sandbox: pageWithAlerts, allow: "autoplay *" },
  chat: { sandbox: pageWithAlerts },
  site: { sandbox: `${pageWithAlerts} allow-downloads` },
  statistics: { sandbox: page },
  /** Our own page, but it runs the provider's script: it must not keep our origin. */
  tracker: { sandbox: "allow-scripts" },
} satisfies Record<string, Permissions>;

export type FrameKind = keyof typeof permissions;
