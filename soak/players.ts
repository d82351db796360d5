import type { TicketSummary } from "../sandbox/domain/bookmaker/commands";
import type { SandboxControl } from "../test/sandbox-control";

/** The two who share the phone. Their balances stay so far apart that one's first digits give it away. */
export const players = {
  demo: { lei: 35_000, marks: ["demo@players", "Andrei Popescu"], balance: /\b3\d\s\d{3}\.\d\d LEI/ },
  collector: { lei: 75_000, marks: ["collector"], balance: /\b7\d\s\d{3}\.\d\d LEI/ },
};

export type UserName = keyof typeof players;

export const otherThan = (userName: UserName): UserName => (userName === "demo" ? "collector" : "demo");

const letterTo = (userName: string) => `Scrisoare pentru ${userName}`;

export async function preparePlayers(sandbox: SandboxControl) {
  for (const [player, { lei }] of Object.entries(players)) {
    await sandbox.run("balance", { player, lei });
    await sandbox.run("message", { player, title: letterTo(player) });
  }
}

/** Finds a player's name, mail, letter, balance or ticket codes in a text. */
export async function tracesOf(sandbox: SandboxControl, userName: UserName) {
  const tickets = await sandbox.read<TicketSummary[]>("tickets");
  const codes = tickets.filter(({ player }) => player === userName).map(({ code }) => code);
  const { marks, balance } = players[userName];
  return [...marks, letterTo(userName), ...codes, balance.source].join("|");
}
