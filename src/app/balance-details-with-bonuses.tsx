import { loadBalanceBonusSection } from "#/features/rewards/bonuses";
import { loadBalanceDetailsScreen } from "#/features/wallet";
import type { Closable } from "#/navigation";

/** The wallet's screen, with the section that the bonuses lend it. */
export async function loadBalanceDetailsWithBonuses() {
  const [{ default: Screen }, { default: BonusSection }] = await Promise.all([
    loadBalanceDetailsScreen(),
    loadBalanceBonusSection(),
  ]);
  return { default: ({ close }: Closable) => <Screen close={close} bonusSection={<BonusSection />} /> };
}
