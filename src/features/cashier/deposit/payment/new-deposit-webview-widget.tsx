import { PaymentInstrumentItem } from "#/features/wallet";
import { decideDeposit } from "../../provider-page/address-rules";
import { PaymentFrame } from "../../provider-page/payment-frame";
import type { DepositScreenModel } from "../deposit-screen-model";
import { handleDepositVerdict } from "./deposit-outcome";

export function NewDepositWebviewWidget({ model, url }: { model: DepositScreenModel; url: string }) {
  /** Aircash never returns to us. It shows a notice, and posts that notice's text and display style. */
  function hearAircash(data: unknown) {
    const instrument = model.depositProvider.peek()?.paymentInstrument;
    if (!instrument || !PaymentInstrumentItem.isAircash(instrument)) return;
    if (!Array.isArray(data) || data.length !== 2) return;
    model.isPaid = String(data[0]).includes("Tranzacție finalizată cu succes") && data[1] === "block";
  }

  return (
    <PaymentFrame
      url={url}
      title={model.providerName}
      decide={decideDeposit}
      onVerdict={(verdict, address) => handleDepositVerdict(model, verdict, address)}
      onMessage={hearAircash}
    />
  );
}
