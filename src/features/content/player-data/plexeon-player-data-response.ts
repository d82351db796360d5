import { type Json, parseJsonToInt } from "#/core";

export interface PlexeonPlayerDataResponse {
  readonly warehouseData: { readonly totalDepositAmount: number; readonly depositCount: number };
}

export const PlexeonPlayerDataResponse = {
  fromJson: ({ warehouseData }: Json): PlexeonPlayerDataResponse => ({
    warehouseData: {
      totalDepositAmount: parseJsonToInt(warehouseData, "totalDepositAmount"),
      depositCount: parseJsonToInt(warehouseData, "depositCount"),
    },
  }),
};
