import {
  demandObject,
  demandRecords,
  type Json,
  objectIfPresent,
  parseJsonToBool,
  parseJsonToInt,
  parseJsonToList,
  parseJsonToString,
} from "#/core";
import { Schedule } from "../display-rules/schedule";
import { PlexeonLabel } from "./plexeon-label";

export interface PlexeonPromo {
  readonly id: string;
  readonly name: string;
  readonly internalDescription: string;
  readonly enable: boolean;
  /** The card counts down to `exterior.endDate`. */
  readonly showExpiryDate: boolean;
  /** The promotion's id on the player-account platform. */
  readonly iCoreID: number;
  readonly interior: PlexeonPromoInterior;
  readonly exterior: PlexeonPromoExterior;
}

/** The card, and who sees it when. */
interface PlexeonPromoExterior extends Schedule {
  readonly image: string;
  readonly title: string;
  readonly priority: number;
  readonly conditions: Json;
  /** The ids of the categories that list it. */
  readonly categories: readonly string[];
  /** The enabled ones. */
  readonly labels: readonly PlexeonLabel[];
}

/** The details page. */
interface PlexeonPromoInterior {
  readonly image: string;
  /** HTML, like the terms. */
  readonly description: string;
  readonly termsConditions: string;
  readonly steps: readonly Step[];
  readonly button: PlexeonPromoCTAButton;
  readonly accordionList: readonly Accordion[];
  readonly info: readonly Step[];
}

export interface Step {
  /** An icon's name or a picture's address. */
  readonly icon: string;
  readonly text: string;
}

export interface Accordion {
  readonly title: string;
  readonly subtitle: string;
  readonly description: string;
}

export interface PlexeonPromoCTAButton {
  readonly loggedInText: string;
  readonly loggedInAction: string;
  readonly loggedInHyperLink: string;
  readonly loggedInEnglishHyperlink: string;
  readonly notLoggedInText: string;
  readonly notLoggedInAction: string;
  readonly notLoggedInHyperLink: string;
  readonly notLoggedInEnglishHyperlink: string;
}

const readStep = (json: Json): Step => ({
  icon: parseJsonToString(json, "icon"),
  text: parseJsonToString(json, "text"),
});

const readAccordion = (json: Json): Accordion => ({
  title: parseJsonToString(json, "title"),
  subtitle: parseJsonToString(json, "subtitle"),
  description: parseJsonToString(json, "description"),
});

function readButton(json: Json = {}): PlexeonPromoCTAButton {
  const [player, guest] = [objectIfPresent(json, "loggedIn"), objectIfPresent(json, "notLoggedIn")];
  const [playerType, guestType] = [player, guest].map((button) => button && demandObject(button.type));
  return {
    loggedInText: parseJsonToString(player, "text"),
    loggedInAction: parseJsonToString(playerType, "section"),
    loggedInHyperLink: parseJsonToString(playerType, "hyperLink"),
    loggedInEnglishHyperlink: parseJsonToString(playerType, "englishHyperLink"),
    notLoggedInText: parseJsonToString(guest, "text"),
    notLoggedInAction: parseJsonToString(guestType, "section"),
    notLoggedInHyperLink: parseJsonToString(guestType, "hyperLink"),
    notLoggedInEnglishHyperlink: parseJsonToString(guestType, "englishHyperLink"),
  };
}

function readInterior(json: Json = {}): PlexeonPromoInterior {
  if ("info" in json && !Array.isArray(json.info)) throw new TypeError("A promo's info is no list");
  return {
    image: parseJsonToString(json, "interiorImage"),
    description: parseJsonToString(json, "description"),
    termsConditions: parseJsonToString(json, "termsConditions"),
    steps: demandRecords(objectIfPresent(json, "steps") ?? {}, "steps", readStep),
    button: readButton(objectIfPresent(json, "button")),
    accordionList: demandRecords(json, "accordion", readAccordion),
    info: demandRecords(json, "info", readStep),
  };
}

const readExterior = (json: Json = { priority: 0 }): PlexeonPromoExterior => ({
  image: parseJsonToString(json, "image"),
  title: parseJsonToString(json, "title"),
  priority: parseJsonToInt(json, "priority"),
  conditions: objectIfPresent(json, "conditions") ?? {},
  ...Schedule.fromJson(objectIfPresent(json, "schedule")),
  categories: parseJsonToList(json, "category").filter((id) => typeof id === "string"),
  labels: demandRecords(json, "label", PlexeonLabel.fromJson).filter((label) => label.enable),
});

const fromJson = (json: Json): PlexeonPromo => ({
  id: parseJsonToString(json, "id"),
  name: parseJsonToString(json, "name"),
  internalDescription: parseJsonToString(json, "internalDescription"),
  enable: parseJsonToBool(json, "enable"),
  showExpiryDate: parseJsonToBool(json, "showExpiryDate"),
  iCoreID: parseJsonToInt(json, "iCoreID"),
  interior: readInterior(objectIfPresent(json, "interior")),
  exterior: readExterior(objectIfPresent(json, "exterior")),
});

export const PlexeonPromo = { fromJson, initial: fromJson({ iCoreID: 0 }) };
