import { type Json, parseJsonToInt } from "#/core";

export interface PlexeonPlayerDataResponse {
  readonly warehouseData: { readonly totalDepositAmount: number; readonly depositCount: number };
}

export const PlexeonPlayerDataResponse = {
  initial: { warehouseData: { totalDepositAmount: 0, depositCount: 0 } } as PlexeonPlayerDataResponse,

  fromJson: ({ warehouseData }: Json): PlexeonPlayerDataResponse => ({
    warehouseData: {
      totalDepositAmount: parseJsonToInt(warehouseData, "totalDepositAmount"),
      depositCount: parseJsonToInt(warehouseData, "depositCount"),
    },
  }),
};
