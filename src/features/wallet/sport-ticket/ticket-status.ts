import { LumoraLocale } from "#/texts";

const won = { color: "var(--success)", icon: "ui/check_circle_outline", isWon: true } as const;
const open = { color: "var(--orange)", icon: "ui/clock_outline", isWon: false } as const;

/** How the status of a ticket or a selection is shown. One that we do not know keeps the server's words. */
export function getTicketStatus(status: string) {
  const texts = LumoraLocale.current;
  switch (status.toLowerCase()) {
    case "won":
      return { ...won, displayName: texts.sportTicketStatusWon };
    case "paidout":
      return { ...won, displayName: texts.sportTicketStatusPaid };
    case "lost":
      return {
        color: "var(--status-refused)",
        icon: "ui/cancel_outline",
        isWon: false,
        displayName: texts.sportTicketStatusLost,
      };
    case "open":
      return { ...open, displayName: texts.sportTicketStatusOpen };
    default:
      return { ...open, color: "var(--history-neutral)", displayName: status };
  }
}
