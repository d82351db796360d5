import { UserModel } from "#/session";
import { VipModel } from "./vip-model";

export default function startVip() {
  const { authenticationSubject, isBonusAbuser, sessionEnded } = UserModel.instance;
  authenticationSubject.subscribe((isLoggedIn) => {
    if (isLoggedIn && !isBonusAbuser.peek()) void VipModel.instance.init();
  });
  sessionEnded.subscribe(() => (VipModel.instance.loyaltyResponse.value = undefined));
}
