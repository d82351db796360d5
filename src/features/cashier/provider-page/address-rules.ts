/** What an address of a provider's page says about the payment. With "open" it says nothing. */
export type Verdict =
  | { readonly kind: "open" | "cancelled" | "paid" }
  /** `rule` names the platform's check that refused it. */
  | { readonly kind: "refused"; readonly rule?: string };

type Rule = readonly [markers: readonly string[], verdict: Verdict];

const refusedBy = (...rules: string[]) => rules.map((rule): Rule => [[rule], { kind: "refused", rule }]);

// In both tables the first match decides, and the letters' case counts. A success address may name a rule and is a
// success all the same.

const depositRules: readonly Rule[] = [
  [["payment-completed", "blank.html"], { kind: "open" }],
  [["ppp_status=CANCEL", "defaultCancel.do", "?cancel=true", "ppp/back.do"], { kind: "cancelled" }],
  [["gwstatus=nok", "/deposit/back", "/deposit/cancel"], { kind: "cancelled" }],
  [["ppp_status=OK", "deposit/success", "gwStatus=APPROVED"], { kind: "paid" }],
  ...refusedBy(
    "FR_RULE_DepositPlayerEligibilityCheckPlayerEligibility",
    "FR_RULE_DepositSystemPersonalLimitsCheckPersonalLimits",
    "FR_RULE_DepositSystemPersonalLimitsCheckSystemLimitsMatrix",
  ),
  [["ppp_status=FAIL", "deposit/declined"], { kind: "refused" }],
];

const withdrawalRules: readonly Rule[] = [
  [["payment-completed", "blank"], { kind: "open" }],
  [["/withdrawal/success", "/withdrawal/pending", "/deposit/success"], { kind: "paid" }],
  ...refusedBy(
    "FR_RULE_WithdrawalCDDKYCCheck",
    "FR_RULE_WithdrawalPaymentMethodCheck",
    "FR_RULE_WithdrawalBalanceCheck",
    "FR_RULE_WithdrawalPlayerEligibilityCheckPlayerEligibility",
  ),
  [["/withdrawal/declined"], { kind: "refused" }],
  [["cancel.do", "demo_process_request/response"], { kind: "cancelled" }],
  [["/withdrawal/back", "/deposit/cancel", "/withdrawal/cancel"], { kind: "cancelled" }],
];

export interface AddressRules {
  /** An address without any of these has nothing to do with the payment. */
  readonly markers: readonly string[];
  readonly decide: (url: string) => Verdict;
}

const rulesOf = (rules: readonly Rule[]): AddressRules => ({
  markers: rules.flatMap(([markers]) => markers),
  decide: (url) => rules.find(([markers]) => markers.some((marker) => url.includes(marker)))?.[1] ?? { kind: "open" },
});

export const depositAddresses = rulesOf(depositRules);
export const withdrawalAddresses = rulesOf(withdrawalRules);
