import { expect, test } from "vitest";
import { withSandbox } from "#test";
import { Brand } from "#/config";
import { Agency } from "./agency";
import { AgencyListModel, filterAgencies } from "./agency-list-model";

const sandbox = withSandbox();
const serve = (clubList: object[]) => sandbox.rule({ match: "/clubs/extended", body: { clubList } });

test.each([
  ["22:00", "06:00", "23:30", true],
  ["22:00", "06:00", "05:59", true],
  ["22:00", "06:00", "06:00", false],
  ["22:00", "06:00", "21:59", false],
  ["09 : 00", "21:00", "09:00", true],
  ["09:00", "21:00", "21:00", false],
  ["09:00", "09:00", "09:00", false],
  ["NON-STOP", "NON-STOP", "03:00", true],
  ["NON-STOP", "21:00", "12:00", false],
  ["09:00", "", "12:00", false],
])("open from %s to %s, at %s: %s", (openingHour, closingHour, time, isOpen) => {
  expect(Agency.isOpen(Agency.fromJson({ openingHour, closingHour }), new Date(`2026-09-14T${time}`))).toBe(isOpen);
});

test.each([
  [999.9, "~ 999 m"],
  [1000, "~ 1.0 km"],
  [15_230, "~ 15.2 km"],
])("%d metres read %s", (distance, text) => {
  expect(Agency.formattedDistance({ ...Agency.initial, distance })).toBe(text);
});

test.each([
  [[Brand.marleth], ["200123"]],
  [
    [Brand.corbello, Brand.tindral, Brand.marleth],
    ["1001", "100777", "200123"],
  ],
  [[Brand.cassivo], []],
  [[], []],
])("only the active shops of the brands asked for are listed (%#)", async (brands, shopIds) => {
  await serve([1001, "100777", "200123", "9999", "200999"].map((shopId) => ({ shopId, active: shopId !== "200999" })));
  const agencies = await AgencyListModel.instance.getAgencyListForWithdrawal(brands);
  expect(agencies.map(({ shopId }) => shopId)).toEqual(shopIds);
});

test("a text finds cities, then the county of that name, then other counties, then addresses", () => {
  const shops = [
    { address: "Calea Iași" },
    { state: "Noul Iași" },
    { state: "Iași" },
    { city: "Iaşi", state: "Iași" },
    {},
  ];
  const agencies = shops.map((shop, at) => Agency.fromJson({ ...shop, shopId: `200${at}` }));
  expect(filterAgencies(agencies, "IASI ").map(({ shopId }) => shopId)).toEqual(["2003", "2002", "2001", "2000"]);
});
