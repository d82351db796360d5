import { byBrand } from "#/config";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import type { PlexeonSlider } from "./plexeon-slider";

const white = "#ffffffff";

/** The slider's button for a player or for a guest, whoever is looking. */
export const ownButton = (slider: PlexeonSlider) =>
  UserModel.instance.visitor.value === "guest" ? slider.notLoggedInButton : slider.loggedInButton;

export const getButtonText = (slider: PlexeonSlider, defaultText = LumoraLocale.current.promoFindOutMoreText) =>
  ownButton(slider).text || defaultText;

export const buttonColor = (slider: PlexeonSlider) => ownButton(slider).styling.backgroundColor;

export const buttonTextColor = (slider: PlexeonSlider) =>
  buttonColor(slider) === white ? byBrand({ OMBT: "#ff0000ff", other: "#000000ff" }) : white;
