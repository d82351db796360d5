import { controlNote, html, type World, worldState } from "../core";

/** Who a player is. What one topic knows of a player hangs on this record through `playerState`. */
export interface Player {
  readonly id: number;
  userName: string;
  password: string;
  firstName: string;
  lastName: string;
  email: string;
  /** Without the country's prefix. */
  phone: string;
  /** The personal numeric code. */
  cnp: string;
}

export const samplePassword = "Demo1234!";

const samples = new Map<string, { about: string; person: Partial<Player> }>();

/** A player who exists in every world. Each topic gives them their past by user name, in its `playerState`. */
export function samplePlayer(userName: string, about: string, person: Partial<Player> = {}) {
  samples.set(userName, { about, person });
  return userName;
}

samplePlayer("demo", "verified, with 1 000 lei and a past", { firstName: "Andrei", lastName: "Popescu" });
samplePlayer("novice", "no deposit yet, documents still asked for", { firstName: "Mihai", lastName: "Ionescu" });

/** A personal numeric code with a right check digit, of a man born on 15 May 1990. */
function sampleCnp(serial: number) {
  const digits = `190051540${String(serial).padStart(3, "0")}`;
  const sum = [2, 7, 9, 1, 4, 6, 3, 5, 8, 2, 7, 9].reduce(
    (total, weight, at) => total + weight * Number(digits[at]),
    0,
  );
  return `${digits}${sum % 11 === 10 ? 1 : sum % 11}`;
}

function newPlayer(serial: number, userName: string, person: Partial<Player>): Player {
  return {
    id: 100_000 + serial,
    userName,
    password: samplePassword,
    firstName: "Radu",
    lastName: "Marin",
    email: `${userName}@players.example`,
    phone: String(720_000_000 + serial),
    cnp: sampleCnp(serial),
    ...person,
  };
}

export const playersOf = worldState(() =>
  [...samples].map(([userName, { person }], at) => newPlayer(at + 1, userName, person)),
);

export function addPlayer(world: World, userName: string, person: Partial<Player>) {
  const player = newPlayer(playersOf(world).length + 1, userName, person);
  playersOf(world).push(player);
  return player;
}

/** For commands: fails when there is no such player. */
export function playerNamed(world: World, userName: string) {
  const player = playersOf(world).find((each) => each.userName === userName);
  if (!player) throw new Error(`There is no player "${userName}"`);
  return player;
}

/** A topic's own share of each player, made when it is first asked for. */
export function playerState<State>(make: (world: World, player: Player) => State) {
  const states = new WeakMap<Player, State>();
  return (world: World, player: Player) => {
    if (!states.has(player)) states.set(player, make(world, player));
    return states.get(player)!;
  };
}

controlNote(
  () =>
    html`<details>
      <summary><b>Players</b> all with the password ${samplePassword}</summary>
      <table>
        ${[...samples].map(
          ([userName, { about }]) =>
            html`<tr>
              <td><b>${userName}</b></td>
              <td>${about}</td>
            </tr>`,
        )}
      </table>
    </details>`,
);
