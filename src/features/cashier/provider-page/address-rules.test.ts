import { expect, test } from "vitest";
import { settings } from "#/config";
import { decideDeposit, decideWithdrawal, type Verdict } from "./address-rules";

const said = (verdict: Verdict) => ("rule" in verdict ? verdict.rule : verdict.kind);
const ownLimit = "FR_RULE_DepositSystemPersonalLimitsCheckPersonalLimits";
const balance = "FR_RULE_WithdrawalBalanceCheck";

test.each([
  ["/r?ppp_status=OK&merchant_unique_id=T1", "paid"],
  ["/r?gwStatus=APPROVED", "paid"],
  ["/r?gwstatus=APPROVED", "open"],
  ["/r?gwstatus=nok", "cancelled"],
  ["/r?ppp_status=CANCEL", "cancelled"],
  ["/deposit/success?cancel=true", "cancelled"],
  ["/about:blank", "cancelled"],
  ["/r?ppp_status=FAIL", "refused"],
  [`/deposit/success?reason=${ownLimit}`, ownLimit],
  ["/ppp/blank.html?ssid=1&ppp_status=OK", "open"],
  ["/payment-completed/deposit/success", "open"],
  [`https://${settings.aircashFrameHost}`, "cancelled"],
  [`https://${settings.aircashFrameHost}/pay`, "open"],
])("a deposit that ends at %s is %s", (path, verdict) => {
  expect(said(decideDeposit(new URL(path, "https://app.example").href))).toBe(verdict);
});

test.each([
  ["/withdrawal/pending", "paid"],
  ["/deposit/success", "paid"],
  ["/withdrawal/success?blank", "open"],
  [`/withdrawal/success?reason=${balance}`, balance],
  ["/withdrawal/declined", "refused"],
  ["/cancel.do", "cancelled"],
  ["/withdrawal/back", "cancelled"],
])("a withdrawal that ends at %s is %s", (path, verdict) => {
  expect(said(decideWithdrawal(`https://app.example${path}`))).toBe(verdict);
});
