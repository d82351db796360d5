import { UserModel } from "#/session";
import { VipModel } from "./vip-model";

export default function startVip() {
  const { authenticationSubject, isBonusAbuser } = UserModel.instance;
  authenticationSubject.subscribe((isLoggedIn) => {
    if (isLoggedIn && !isBonusAbuser.peek()) void VipModel.instance.init();
  });
}
