export const PlexeonSliderType = {
  slider: "slider",
  story: "story",
  /** Boosted odds. */
  zentra: "zentra",
  homeScreenBetBuilder: "bet_builder",
};

export type PlexeonSliderType = keyof typeof PlexeonSliderType;
