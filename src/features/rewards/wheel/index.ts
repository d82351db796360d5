/**
 * Loads the button and the screen on demand, and types the arguments of the wheel's route.
 */
export const loadWheelOfFortuneButton = () => import("./floating-button/wheel-of-fortune-button");
export const loadWheelOfFortuneScreen = () => import("./screen/wheel-of-fortune-screen");

declare global {
  interface RouteArguments {
    luckyWheelRoute: { openDepositWhenNoChance?: boolean; isAfterDeposit?: boolean };
  }
}
