import { CreateTicketMetaData } from "../placement/requests";
import { decimals, flags, type Read, recordOf, texts } from "../wire/record-of";

/** The player is shown the amount before tax; the amount after tax is the one to accept. */
const amounts = { ...decimals("cashoutAmountBeforeTax", "cashoutAmountAfterTax"), ...texts("taxPayer") };

const offer = {
  ...texts("ticketHash", "cashoutDisallowedCode", "cashoutDisallowedDetails", "createdAt"),
  ...flags("cashoutEnabled"),
  ...amounts,
};

export const LiveCashoutCalculationResponse = recordOf({
  kind: () => "live" as const,
  ...offer,
  ...flags("available"),
});
export const PrematchCashoutCalculationResponse = recordOf({ kind: () => "prematch" as const, ...offer });

/** A cash-out offer; `kind` tells which service takes it up. */
export type BaseCashoutCalculationResponse =
  | Read<typeof LiveCashoutCalculationResponse>
  | Read<typeof PrematchCashoutCalculationResponse>;

export const BaseExecuteCashoutResponse = recordOf({ ...flags("successful"), ...amounts, ...texts("errorCode") });
export type BaseExecuteCashoutResponse = Read<typeof BaseExecuteCashoutResponse>;

export type CashOutPreMatchRequestParams = ReturnType<(typeof CashOutPreMatchRequestParams)["fromOffer"]>;
export const CashOutPreMatchRequestParams = {
  /** The body that takes up an offer, at its amount or a higher one, under a new request id. */
  fromOffer({ ticketHash, cashoutAmountAfterTax }: BaseCashoutCalculationResponse) {
    const { cpvUuid, deliveryPlatform, paymentMethod, product, requestUuid, playerUuid } =
      CreateTicketMetaData.forPrematch();
    const sources = [{ type: "player", uuid: playerUuid }];
    return {
      acceptAnyAmountChange: false,
      acceptHigherAmountChange: true,
      requestedAmount: cashoutAmountAfterTax,
      tax: [],
      metadata: { cpvUuid, deliveryPlatform, paymentMethod, product, requestUuid, sources },
      ticket: { id: ticketHash },
    };
  },
};
