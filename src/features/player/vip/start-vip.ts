import { UserModel } from "#/session";
import { VipModel } from "./vip-model";

export default function startVip() {
  UserModel.instance.authenticationSubject.subscribe((isLoggedIn) => {
    if (!isLoggedIn) VipModel.instance.loyaltyResponse.value = undefined;
    else if (!UserModel.instance.isBonusAbuser.peek()) void VipModel.instance.init();
  });
}
