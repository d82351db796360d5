import { expect, test } from "vitest";
import { pictureAddress } from "./picture-address";

test.each([
  ["icons/vip", "icons/vip"],
  ["icons/vip.svg", "icons/vip"],
  ["assets/svg/icons/Sloturi.ico.svg", "icons/Sloturi.ico"],
  ["packages/sportsbook/assets/svg/sport_icons/soccer.svg", "sport_icons/soccer"],
  ["assets/animations/28_coffee_cup.json", "animations/28_coffee_cup"],
  ["sport_icons/../../services/x?y#z", "sport_icons/services/x%3Fy%23z"],
])("%s is the file %s", (name, file) => {
  expect(pictureAddress(name).split("?")[0]).toBe(`/pictures/${file}.svg`);
});
