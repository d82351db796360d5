import { instanceOf, StateHolder } from "#/core";
import type { RuleGroups, TicketRuleCheckResult } from "#/features/sports/tickets";
import { withCheckResult, withMember } from "../slip/slip-values";

/** The rules that the live slip breaks. They are not stored: a restored slip is checked anew. */
export class LiveTicketRulesCubit extends StateHolder<ReadonlySet<RuleGroups>> {
  static get instance() {
    return instanceOf(this);
  }

  constructor() {
    super(new Set());
  }

  /** A view that reads it follows it. */
  get violatedRules() {
    return this.state.value;
  }

  /** Records the result of a check; true when it found nothing wrong. */
  checkRule(result: TicketRuleCheckResult) {
    this.emit(withCheckResult(this.current, result));
    return !result.violated.length;
  }

  setRule(group: RuleGroups, isViolated: boolean) {
    this.emit(withMember(this.current, group, isViolated));
  }

  clearRules() {
    this.emit(new Set());
  }
}
