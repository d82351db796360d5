/*
 * Serves a constant list of lotteries for the home screen as a JSON file, with titles in two
 * languages.
 */
import { service } from "../core";

/**
 * Each offset is smaller than its own roundPeriod, such as 2 within 4.
 */
const data = [
  {
    titleRO: "Loto Expres",
    titleEN: "Express Lotto",
    countryCode: "ROU",
    system: "20/80",
    roundPeriod: 5,
    offsetInMinutes: 0,
  },
  {
    titleRO: "Loto Rapid",
    titleEN: "Quick Lotto",
    countryCode: "POL",
    system: "20/70",
    roundPeriod: 4,
    offsetInMinutes: 2,
  },
  {
    titleRO: "Loto Orar",
    titleEN: "Hourly Lotto",
    countryCode: "ITA",
    system: "10/20",
    roundPeriod: 60,
    offsetInMinutes: 30,
  },
];

service("cdn", "/app/crb", { "GET /home_screen/home_lottery_data.json": () => ({ data }) });
