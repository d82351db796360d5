import { computed, signal } from "@preact/signals";
import { BaseModel } from "#/core";
import { MarketingAssistantDataProvider } from "#/features/marketing";
import { UserModel } from "#/session";

export type Reason = "tooMany" | "irrelevant" | "unhappy" | "other";

/** One opening of the screen that stops marketing mails. */
export class UnsubscribeModel extends BaseModel {
  readonly reasons = signal<Record<Reason, boolean>>({
    tooMany: false,
    irrelevant: false,
    unhappy: false,
    other: false,
  });
  /** Sent even when its box has been unticked again. */
  readonly otherText = signal("");
  readonly hasReason = computed(() => Object.values(this.reasons.value).includes(true));
  readonly isUnsubscribed = signal(false);

  setReason(reason: Reason, isChosen: boolean) {
    this.reasons.value = { ...this.reasons.peek(), [reason]: isChosen };
  }

  /** It is the account's consent that stops the mails; the report only says why. */
  userUnsubscribed() {
    return this.whileBusy(async () => {
      const user = UserModel.instance;
      const isSamePlayer = user.watchPlayer();
      await user.whenKnown();
      if (!isSamePlayer()) return;
      const [username, email] = [user.userName.peek(), user.profile.peek().eMail];
      const report = { username, email, ...this.reasons.peek(), other: this.otherText.peek() };
      if (!(await user.saveUserProfile("email", false))) return;
      await MarketingAssistantDataProvider.instance.unsubscribe(report);
      this.isUnsubscribed.value = true;
    });
  }
}
