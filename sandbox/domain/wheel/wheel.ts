// Who may spin the wheel of fortune, what a spin wins, and how it is paid.
import { type BrandCode, command, days, hours, seconds, stateReport, type World, worldState } from "../../core";
import { accountOf, statusOf } from "../accounts";
import { grantBonus } from "../bonuses/engine";
import { isVerified } from "../identity";
import { book, booked, ledgerOf, toBani } from "../ledger";
import { type Player, playerNamed, playersOf, playerState } from "../players";
import { type Card, type SliceKey, sliceKeys, slicesOf } from "./prizes";

/**
 * Feeds both the `Reason` type and the choices of the "wheel-reason" command. `reasonFor` does not
 * work out all of them: "SPIN_IN_PROGRESS", "CLAIM_IN_PROGRESS" and "UNKNOWN_ERROR" come up only
 * when forced.
 */
const refusals = [
  "HAS_UNCLAIMED_REWARD",
  "SPUN_TODAY",
  "NO_CHANCE_AVAILABLE",
  "CLIENT_FLAG_VALIDATION_FAILED",
  "PHONE_NOT_VERIFIED",
  "BONUS_ABUSER",
  "KYC_NOT_PASSED",
  "PENDING_REGISTRATION",
  "SPIN_IN_PROGRESS",
  "CLAIM_IN_PROGRESS",
  "NO_DEPOSIT_IN_LAST_7_DAYS",
  "DEPOSIT_LIMIT_NOT_REACHED_IN_LAST_7_DAYS",
  "UNKNOWN_ERROR",
] as const;

type Reason = "ALL_GOOD" | (typeof refusals)[number];

/**
 * `others` holds the cards of the same slice that were not won. A spin that is not claimed yet
 * blocks the next one.
 */
interface Spin {
  readonly at: number;
  readonly won: Card;
  readonly others: readonly Card[];
  isClaimed: boolean;
}

interface Standing {
  /** The day whose free chance is used up. */
  freeChanceUsedOn?: string;
  /**
   * Chances from deposits, without the daily free one.
   */
  earnedChances: number;
  /** Bani paid in towards the next chance. */
  progress: number;
  /**
   * While set, it overrides every other check in `reasonFor`.
   */
  forcedReason?: Reason;
  readonly spins: Spin[];
}

/** In bani. */
export const costOfChance = toBani(100);
const shareAfterTax = 0.98;

/**
 * `nextSlice` belongs to the world, not to a player, so whoever spins next gets it.
 */
export const wheelOf = worldState((): { design: string; nextSlice?: SliceKey } => ({ design: "DEFAULT" }));

/**
 * "demo" begins with a claimed loss from 26 hours before the start, today's free chance and two
 * earned ones. With 35.5 lei of progress, 64.5 more bring the next chance.
 */
export const standingOf = playerState((world, { userName }): Standing => {
  if (userName !== "demo") return { earnedChances: 0, progress: 0, spins: [] };
  const won = slicesOf("MRL", true).loss.cards[0]!;
  const spins = [{ at: world.options.at - hours(26), won, others: [], isClaimed: true }];
  return { earnedChances: 2, progress: toBani(35.5), spins };
});

/**
 * A calendar day in Bucharest, so the free chance returns at midnight there and not 24 hours after
 * the last spin.
 */
const today = (world: World) => new Date(world.now).toLocaleDateString("ro", { timeZone: "Europe/Bucharest" });
/**
 * Undoes the tax, since the ledger holds deposits after it: 9800 bani booked are 10000 paid in.
 */
const paidIn = (bani: number) => Math.round(bani / shareAfterTax);
const depositsOf = (world: World, player: Player) => ledgerOf(world, player).filter(({ kind }) => kind === "deposit");

export const unclaimedSpinOf = (world: World, player: Player) =>
  standingOf(world, player).spins.find(({ isClaimed }) => !isClaimed);

/** One free chance a day and, but for Tindral, those that deposits have earned. */
export function chancesOf(world: World, player: Player, brand: BrandCode) {
  const { freeChanceUsedOn, earnedChances } = standingOf(world, player);
  return Number(freeChanceUsedOn !== today(world)) + (brand === "TNL" ? 0 : earnedChances);
}

/**
 * The first reason that applies wins. Account matters come before an unclaimed reward, and that
 * comes before deposits and chances.
 */
export function reasonFor(world: World, player: Player, brand: BrandCode): Reason {
  const { forcedReason } = standingOf(world, player);
  const [account, status] = [accountOf(world, player), statusOf(world, player)];
  if (forcedReason) return forcedReason;
  if (status !== "active") return status === "created" ? "PENDING_REGISTRATION" : "CLIENT_FLAG_VALIDATION_FAILED";
  if (account.isBonusSeeker) return "BONUS_ABUSER";
  if (!isVerified(world, player)) return "KYC_NOT_PASSED";
  if (!account.isPhoneVerified) return "PHONE_NOT_VERIFIED";
  if (unclaimedSpinOf(world, player)) return "HAS_UNCLAIMED_REWARD";

  const deposits = depositsOf(world, player);
  const hasChance = chancesOf(world, player, brand) > 0;
  // Without any deposit only the chances count, and the deposit rules below are skipped.
  if (!deposits.length) return hasChance ? "ALL_GOOD" : "SPUN_TODAY";
  // Adds up what was paid in before tax during the last seven days.
  const lastWeek = deposits.reduce((sum, { at, bani }) => sum + (at > world.now - days(7) ? paidIn(bani) : 0), 0);
  if (!lastWeek) return "NO_DEPOSIT_IN_LAST_7_DAYS";
  // Exactly 100 lei paid in, which is 98 credited, is enough.
  if (brand === "PLV" && lastWeek < toBani(100)) return "DEPOSIT_LIMIT_NOT_REACHED_IN_LAST_7_DAYS";
  return hasChance ? "ALL_GOOD" : "NO_CHANCE_AVAILABLE";
}

/** Uses a chance up, and gives the slice that the wheel stops on. */
export function spin(world: World, player: Player, brand: BrandCode) {
  // Checks nothing itself, so `reasonFor` has to be asked first; without a chance left
  // `earnedChances` would drop below zero.
  const [standing, wheel, random] = [standingOf(world, player), wheelOf(world), world.randomFor("wheel")];
  // The free chance goes first. This test must come before the next line, which marks today as
  // used and would otherwise cost an earned chance at once.
  if (standing.freeChanceUsedOn === today(world)) standing.earnedChances--;
  standing.freeChanceUsedOn = today(world);

  const slices = slicesOf(brand, depositsOf(world, player).length > 0);
  // Draws from a list of 100 keys in which each slice appears as often as its odds: `loss` 35
  // times, `jackpot` once. A chosen slice skips the draw.
  const key =
    wheel.nextSlice ?? random.pick(sliceKeys.flatMap((each) => Array<SliceKey>(slices[each].odds).fill(each)));
  // The choice holds for one spin only.
  wheel.nextSlice = undefined;
  const [won, ...others] = world.options.calm ? slices[key].cards : random.shuffled(slices[key].cards);
  standing.spins.push({ at: world.now, won: won!, others, isClaimed: false });
  return key;
}

/** Pays the waiting reward. False when there is none. */
export function claim(world: World, player: Player) {
  // A losing spin has to be claimed too: it pays nothing, but frees the player to spin again.
  const waiting = unclaimedSpinOf(world, player);
  if (!waiting) return false;
  waiting.isClaimed = true;
  const { name, bonus, cash } = waiting.won;
  if (bonus) grantBonus(world, player, { ...bonus, id: 700, name }, "gift");
  if (cash) book(world, player, { kind: "bonus", bani: toBani(cash), label: name[0] });
  return true;
}

/** The wheel hears of a deposit a little later than the player. */
booked.listen((world, { player, entry }) => {
  // Every booking arrives here; bonuses, refunds and withdrawals do not count towards chances.
  if (entry.kind !== "deposit" || entry.bani <= 0) return;
  world.clock.after(seconds(3), () => {
    // Read inside the delay, so deposits that follow each other closely add up.
    const standing = standingOf(world, player);
    const progress = standing.progress + paidIn(entry.bani);
    // With 35.5 lei of progress, a deposit of 250 lei makes 285.5: two chances, and 85.5 lei
    // carried over.
    standing.earnedChances += Math.floor(progress / costOfChance);
    standing.progress = progress % costOfChance;
  });
});

command("wheel-prize", "Chooses where the wheel of fortune stops next.", { slice: sliceKeys }, (world, { slice }) => {
  wheelOf(world).nextSlice = slice;
});

// The free chance counts as one of them: 3 gives it back and leaves two earned, 0 marks it as used
// today.
command("wheel-chances", "Sets how often a player may spin today.", { player: "demo", chances: 3 }, (world, given) => {
  Object.assign(standingOf(world, playerNamed(world, given.player)), {
    freeChanceUsedOn: given.chances > 0 ? undefined : today(world),
    earnedChances: Math.max(given.chances - 1, 0),
  });
});

command(
  "wheel-reason",
  "Makes the wheel refuse a player for this reason, until it is set to none.",
  { player: "demo", reason: ["none", ...refusals] },
  (world, { player, reason }) => {
    standingOf(world, playerNamed(world, player)).forcedReason = reason === "none" ? undefined : reason;
  },
);

command(
  "wheel-design",
  "Dresses the wheel for a season.",
  { design: ["DEFAULT", "HALLOWEEN", "EASTER", "NEW"] },
  (world, { design }) => void (wheelOf(world).design = design),
);

stateReport("wheel", (world) =>
  Object.fromEntries(playersOf(world).map((player) => [player.userName, standingOf(world, player)])),
);
