/*
 * Runs the shared consent model's check and returns its result.
 */
import { ConsentModel } from "./consent/consent-model";

export default function startAccount() {
  return ConsentModel.instance.checkConsent();
}
