import { depositAddresses } from "../../provider-page/address-rules";
import { PaymentFrame } from "../../provider-page/payment-frame";
import type { DepositScreenModel } from "../deposit-screen-model";
import { handleDepositVerdict } from "./deposit-outcome";

export function NewDepositWebviewWidget({ model, url }: { model: DepositScreenModel; url: string }) {
  return (
    <PaymentFrame
      url={url}
      title={model.providerName}
      rules={depositAddresses}
      onVerdict={(verdict, address) => handleDepositVerdict(model, verdict, address)}
    />
  );
}
