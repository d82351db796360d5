// The two outside checks of a personal numeric code: the national self-exclusion registry and the list of employees.
import { type Call, command, controlNote, field, html, Reply, service, worldState } from "../core";
import { statusOf } from "../domain/accounts";
import { playerNamed, playersOf, samplePlayer } from "../domain/players";

/**
 * Used twice: as a registry entry in the list below, and as the one code that the employee check
 * confirms.
 */
const employee = "1850101400076";
const listed = {
  "1850101400017": "AUTOEXCLUS",
  "1850101400025": "RESTRICTED",
  "1850101400033": "PENDING",
  "1850101400041": "INDEZIRABIL",
  [employee]: "ANGAJAT",
};

// The codes of these two players must match the two extra entries in registryOf, or the registry
// would not know them.
samplePlayer("listed", "in the national self-exclusion registry: is logged out again", { cnp: "1850101400084" });
samplePlayer("restricted", "restricted on a sister brand: is logged out again", { cnp: "1850101400092" });

/**
 * The entries are copied into a new Map, so a status set by the command leaves the constant list
 * as it is.
 */
const registryOf = worldState(
  () =>
    new Map<string, string>([
      ...Object.entries(listed),
      ["1850101400084", "AUTOEXCLUS"],
      ["1850101400092", "RESTRICTED"],
    ]),
);

/**
 * One matching key is enough. A call without the header fails too, since undefined is not among
 * the keys passed.
 */
function requireKey({ headers }: Call, ...keys: unknown[]) {
  if (!keys.includes(headers["x-api-key"])) throw new Reply({ status: 403, body: { message: "Forbidden" } });
}

/**
 * Checks for exactly 13 digits, with no checksum, and returns the code as text so that it can be
 * used in place.
 */
function requireCnp(cnp: string) {
  if (!/^\d{13}$/.test(cnp)) throw new Reply({ status: 400, body: { message: "Invalid CNP" } });
  return cnp;
}

service("autoexclusion", "/api/v1", {
  "GET /online-clients/validate": (call) => {
    const { world, query } = call;
    requireKey(call, "Rw8Pq2Zt6Lm4Yx9Vb3Kc7Nd1Hs5Fg0Jj2Tq8Ue6M", "pQ4mXz7Rk!Lw2Vn9Ty5B");
    const cnp = requireCnp(field(query, "cnp", "string"));
    const hasExcludedHere = playersOf(world).some(
      (each) => each.cnp === cnp && statusOf(world, each) === "selfExcluded",
    );
    // An entry in the registry wins over an exclusion made here. Even "PERMIS" set by the command
    // does so, because the fallback is used only when there is no entry.
    return { status: registryOf(world).get(cnp) ?? (hasExcludedHere ? "AUTOEXCLUS" : "PERMIS") };
  },
});

service("employee-check", "/api/v1", {
  "GET /cnp/:cnp": (call) => {
    requireKey(call, "CRB-1700000000000");
    return { exists: requireCnp(call.params.cnp) === employee };
  },
});

// Writes under the player's code into the same map that the validate call reads, so the next
// validation sees it.
command(
  "registry",
  "Sets what the self-exclusion registry says of a player.",
  { player: "demo", status: ["AUTOEXCLUS", "RESTRICTED", "PERMIS", "PENDING", "INDEZIRABIL"] },
  (world, { player, status }) => void registryOf(world).set(playerNamed(world, player).cnp, status),
);

// Shows the constant list, so neither the two sample players nor a status changed by the command
// appears.
controlNote(
  () =>
    html`<details>
      <summary><b>Personal numeric codes</b> that the registry knows</summary>
      ${Object.entries(listed).map(([cnp, status]) => html`<p><b>${cnp}</b> ${status}</p>`)}
    </details>`,
);
