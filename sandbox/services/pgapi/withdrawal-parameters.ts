import { command, service } from "../../core";
import { isVerified } from "../../domain/identity";
import { playerNamed, playerState } from "../../domain/players";
import { playerOf } from "../../domain/sessions";

const waysOf = playerState(() => ({ online: true, cash: true }));

service("pgapi", "/api/portal/v1", {
  "GET /payment/withdrawal/parameters": (call) => {
    const player = playerOf(call);
    const [kycStatusPassed, { online, cash }] = [isVerified(call.world, player), waysOf(call.world, player)];
    return {
      kycStatusPassed,
      eligibleForOnlineWithdrawal: kycStatusPassed && online,
      eligibleForCicoWithdrawal: kycStatusPassed && cash,
      eligibleForBankTransferWithdrawal: false,
      withdrawalFees: {},
    };
  },
});

command(
  "withdrawal-eligibility",
  "Sets how a verified player may withdraw.",
  { player: "demo", online: true, cash: true },
  (world, { player, ...ways }) => Object.assign(waysOf(world, playerNamed(world, player)), ways),
);
