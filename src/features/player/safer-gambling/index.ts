export { LimitsModel } from "./limits/limits-model";
export { PlayerLimit, type PlayerLimitStatus, type PlayerLimitTime } from "./limits/player-limit";
