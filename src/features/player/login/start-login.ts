import { BiometricModel } from "./biometrics/biometric-model";

export default function startLogin() {
  BiometricModel.instance.followSessions();
}
