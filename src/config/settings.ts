// Every host, key and id of a build. `setting("X", …)` is overridden by VITE_X in the environment or in `.env.local`; a
// release takes `.env.<cage code>.local` instead. Whatever has an address as its default is asked through the gateway,
// unless scripts/release-check.js says otherwise.
// The defaults lead to the sandbox. All of this ends up in the app's public files: a key that would let its reader
// act as the operator belongs to the gateway (see deploy/).
import type { FirebaseSettings } from "#/platform";
import { activeCageCode, type CageCode } from "./cage-code";
import { Environment } from "./environment";

const given: Record<string, string | undefined> = import.meta.env;

/** Each setting that has been read: what `npm run release` checks. */
export const settingValues = new Map<string, { value: string; usual: string }>();

function setting(name: string, usual: string) {
  const value = (given[`VITE_${name}`] ?? usual).trim();
  settingValues.set(name, { value, usual });
  return value;
}

const byBrand = (values: Partial<Record<CageCode, string>>, other = "") => values[activeCageCode()] ?? other;
const byStage = (prod: string, other: string) => (Environment.isProd ? prod : other);

/** The registered domain of each brand. */
export const brandDomains: Record<CageCode, string> = {
  CRB: setting("DOMAIN_CRB", "corbello.example"),
  TNL: setting("DOMAIN_TNL", "tindral.example"),
  MRL: setting("DOMAIN_MRL", "marleth.example"),
  PLV: setting("DOMAIN_PLV", "pelvora.example"),
  KSV: setting("DOMAIN_KSV", "cassivo.example"),
  OMBT: setting("DOMAIN_OMBT", "ombrett.example"),
};

const domain = brandDomains[activeCageCode()];
const brandLabel = domain.split(".")[0];
/** Follows the brand's label in the hosts of test environments. */
const testSuffix = setting("TEST_DOMAIN_SUFFIX", "-test.lumora.example");
const brandHost = (label: string) => byStage(`${label}.${domain}`, `${label}.${brandLabel}${testSuffix}`);
const environment = Environment.currentEnvironment;
const testHost = (label: string) => `${label}.${brandLabel}-${environment.toLowerCase()}.lumora.example`;

const publicSite = byBrand({ MRL: domain, PLV: domain }, `www.${domain}`);
const houseTestSite = environment === Environment.stage ? `staging.${domain}` : testHost("www");
const testSite = byBrand({ CRB: houseTestSite, TNL: houseTestSite, MRL: `staging.${domain}` }, brandHost("www"));

/** The sandbox serves the pages and files of outside parties on the port after the app's. */
const sandboxPage = (path: string) => `${location.protocol}//${location.hostname}:${Number(location.port) + 1}${path}`;

/** The version of Socket.IO that a feed speaks: "2" for a 2.x server, "4" for one of 3.x or 4.x. */
const protocol = (version: string) => (version === "2" ? (2 as const) : (4 as const));

const gateway = setting("GATEWAY", "/services");
const sportsbookHost = (label: string) => `${label}.${byStage("", "staging.")}sportsbook.example`;
const liveHost = setting("LIVE_HOST", sportsbookHost("live"));

export const settings = {
  // ---- The app ----

  /** Where all remote services are reached. Empty: each at its own host. */
  gateway,
  /** Compared with the build that the remote configuration requires. */
  buildNumber: setting("BUILD_NUMBER", "1"),
  /** Shown at the foot of the menu. */
  version: setting("VERSION", "1.0.0"),
  /** The brand's web site. */
  webUrl: setting("WEB_URL", `https://${byStage(publicSite, testSite)}`),
  /** Where a player reviews the app. */
  appStoreUrl: setting("APP_STORE_URL", `https://store.example/apps/ro.${brandLabel}.app`),
  helpPhoneNumber: setting(
    "HELP_PHONE",
    byBrand({ CRB: "0300000001", MRL: "0300000003", PLV: "0300000004", OMBT: "0300000005" }, "0300000002"),
  ),

  // ---- Remote configuration, analytics, crash reports ----

  remoteConfigHost: setting("REMOTE_CONFIG_HOST", brandHost("remote-config")),
  telemetryHost: setting("TELEMETRY_HOST", brandHost("telemetry")),
  pushHost: setting("PUSH_HOST", brandHost("push")),
  /** A Firebase web configuration as JSON. When given, remote configuration, analytics and push go through Firebase. */
  firebase: JSON.parse(setting("FIREBASE", "") || "null") as FirebaseSettings | null,

  // ---- Player account ----

  comtradeHost: setting("ACCOUNT_HOST", byStage(`pgapi.${domain}`, testHost("pgapi"))),
  comtradeApiKey: setting(
    "ACCOUNT_API_KEY",
    {
      PROD: "D83B0E57-C1A4-4F62-9E07-5B2CA8F1D496",
      STAGE: "6F2C84D1-3B7E-4C09-A5D8-91E0B4F7C263",
      RC: "1234",
      DEV: "1234",
    }[environment],
  ),
  employeeCheckHost: setting(
    "EMPLOYEE_CHECK_HOST",
    byBrand({ KSV: brandHost("employee-check"), OMBT: brandHost("employee-check") }, `employee-check.${domain}`),
  ),
  employeeCheckApiKey: setting("EMPLOYEE_CHECK_API_KEY", "CRB-1700000000000"),
  /** The login challenge. In production: https://challenges.cloudflare.com/turnstile/v0/api.js?render=explicit */
  turnstileScriptUrl: setting("TURNSTILE_SCRIPT_URL", "/services/challenges.lumora.example/turnstile/v0/api.js"),
  /** Empty: the login goes without a challenge. */
  turnstileSiteKey: setting(
    "TURNSTILE_SITE_KEY",
    byStage(
      byBrand({
        CRB: "0x8RnYsU3wMqJ8tXeObG2zGd",
        TNL: "0x9SoXtV4xNrH7uYfPaF1aHc",
        MRL: "0x6TpWuE5yOsG6vZgQbE0bJb",
        PLV: "0x5UqVvF6zPtF5wAhRcD9c-a",
        OMBT: "0x3VrUwG7aQuE4xBiSdC8dKz",
      }),
      "0x7QmZrT2vLpK9sWdNcH3yFe",
    ),
  ),
  kycHost: setting("KYC_HOST", brandHost("kyc")),
  /** The self-exclusion registry: one for all brands. */
  autoExclusionHost: setting(
    "EXCLUSION_REGISTRY_HOST",
    byStage(`autoexclusion.${brandDomains.CRB}`, `autoexclusion.all${testSuffix}`),
  ),
  autoExclusionApiKey: setting(
    "EXCLUSION_REGISTRY_API_KEY",
    byStage("Rw8Pq2Zt6Lm4Yx9Vb3Kc7Nd1Hs5Fg0Jj2Tq8Ue6M", "pQ4mXz7Rk!Lw2Vn9Ty5B"),
  ),
  /** The service that unlocks closed and excluded accounts. */
  autoExclusionPlexeonPlatformHost: setting("ACCOUNT_UNLOCK_HOST", brandHost("auto-exclusion")),

  // ---- Marketing ----

  /** The affiliate tracker. Only Corbello and Tindral have an account; the others report with empty ids. Empty: none do. */
  incomeAccessHost: setting("AFFILIATE_HOST", "affiliates.lumora.example"),
  incomeAccessClientDb: setting("AFFILIATE_CLIENT_DB", "lumora"),
  incomeAccessEndUserKey: setting(
    "AFFILIATE_END_USER_KEY",
    byBrand({ CRB: "e0c9b18f2a7d4c36c5f1b8e2d7a09c3f", TNL: "9f0e2d7c1b8a4e5f3c6d0a9b8e7f1d2c" }),
  ),
  incomeAccessMerchantId: setting("AFFILIATE_MERCHANT_ID", byBrand({ CRB: "2", TNL: "8" })),
  incomeAccessAppId: setting("AFFILIATE_APP_ID", byBrand({ CRB: "2265", TNL: "2267" })),
  incomeAccessApplicationName: setting("AFFILIATE_APPLICATION_NAME", `ro.${brandLabel}.app`),
  /** Answers the caller's public IPv4 address as plain text. A gateway does so itself: a service sees only its address. */
  publicIpUrl: gateway ? "https://public-ip/v4" : setting("PUBLIC_IP_URL", "https://public-ip.lumora.example/v4"),
  /** Takes the app's events for Facebook, as JSON. Empty: none are sent. */
  facebookEventsUrl: setting("FACEBOOK_EVENTS_URL", `https://${brandHost("app-events")}/logEvent`),
  marketingAssistantHost: setting("MARKETING_ASSISTANT_HOST", brandHost("marketing-campaigns")),
  /** The CRM. Pelvora has an account of its own. */
  fastTrackHost: setting(
    "CRM_HOST",
    `crm.${byBrand({ PLV: "pelvora" }, "group")}${byStage("", "-staging")}.lumora.example`,
  ),
  fastTrackApiKey: setting(
    "CRM_API_KEY",
    byBrand(
      { PLV: byStage("Lq4TnW8cVy2PzK6mRd0HsJ3gXb7FeA1u", "Gm9RkD3wYp5TzQ1vNh7cLs2JxB8fUe4a") },
      byStage("Hv6YtC2nQw8KrM4pZs1dFj9LgE3xTb7o", "Pw3NeJ7sBk1XgR5vLc9tDm2QyH6zUf8i"),
    ),
  ),

  // ---- Content and rewards ----

  plexeonHost: setting("CONTENT_HOST", brandHost("content")),
  plexeonApiKey: setting("CONTENT_API_KEY", "3d7e1c52-9a6f-4b0d-a1e8-6c02d97f3b1a"),
  serverTimeApiKey: setting(
    "SERVER_TIME_API_KEY",
    byBrand({
      CRB: byStage("5e2d8f61-7b3a-4c9e-8d05-e4a7c1b29f60", "c3a6f0d9-1e7b-4b28-8d4c-e9f5b2a70c16"),
      TNL: byStage("3d7e1c52-9a6f-4b0d-a1e8-6c02d97f3b1a", "6d0b4e92-8c3f-4a71-b5e8-0f2c9a7d16e5"),
      MRL: byStage("9c4f1a83-e6d2-4b57-a0c9-7d3e8f15b2c4", "b9e26c1f-4a8d-4e30-9f7b-3c5d1e0a82f6"),
      PLV: byStage("e8b35d70-2f9a-4e16-b7c4-5a09d6e3f1b8", "0f8d3b6e-5c2a-4d9b-a61e-7b4f2c8e05d3"),
      OMBT: byStage("2a7e9c04-d1b6-4f83-9e25-c6f0a4d8b73e", "c3a6f0d9-1e7b-4b28-8d4c-e9f5b2a70c16"),
    }),
  ),
  gamificationHost: setting("GAMIFICATION_HOST", brandHost("gamification")),
  /** The wheel of fortune's back end. Cassivo and Ombrett have none. */
  roataHost: setting("WHEEL_HOST", byBrand({ KSV: "", OMBT: "" }, brandHost("roata"))),
  roataApiKey: setting(
    "WHEEL_API_KEY",
    byBrand({
      CRB: "Kd83mQz-7TfWp2LxV9ab-Hn4Rc6YsE1uj-G5oZt0BwM",
      TNL: "71c5e0a4-3b9d-4f26-8a17-d4e9b2c6f053",
      MRL: "5b1e9c47a0d3f8261c7e4b95d0a8f3e62b7c19d4e0a5f83c6b2d917",
      PLV: "c28f4d17-6e0a-4b93-9d5c-1a7e3f8b60d2",
    }),
  ),
  /** Corbello's prediction game. */
  predictionsHost: setting("PREDICTIONS_HOST", brandHost("predictions")),
  predictionsApiKey: setting(
    "PREDICTIONS_API_KEY",
    byStage("public_e86b2d41-3f9c-4a75-b6d0-92c4e1a8f357", "public_7c1d3e95-b2a4-4f60-8e3b-d15a96c07e28"),
  ),

  // ---- Casino ----

  gameCmsHost: setting("GAME_CATALOGUE_HOST", brandHost("gamecms")),
  leaderboardsHost: setting(
    "LEADERBOARDS_HOST",
    byStage(`leaderboards.${domain}`, byBrand({ PLV: "leaderboards.lumora.example" }, brandHost("leaderboards"))),
  ),
  leaderboardsSocketProtocol: protocol(setting("LEADERBOARDS_SOCKET_PROTOCOL", "4")),
  /** Origins that a virtual game may speak from, besides that of its launch address; separated by commas. May be empty. */
  get productOrigins() {
    return setting("PRODUCT_ORIGINS", sandboxPage("")).split(",");
  },
  /** Corbello's list of lotteries that draw every few minutes. */
  homeLotteryFile: setting(
    "HOME_LOTTERY_FILE",
    `https://cdn.${brandDomains.CRB}/app/crb/home_screen/home_lottery_data.json`,
  ),

  // ---- Payments ----

  ticketDetailsHost: setting("TICKET_DETAILS_HOST", `ticket-details.${byStage("", "staging.")}sportsbook.example`),
  ticketDetailsCompanyId: setting(
    "TICKET_DETAILS_COMPANY_ID",
    byStage("00000000-0000-4000-8000-000000000001", "00000000-0000-4000-8000-000000000002"),
  ),

  // ---- Help and agencies ----

  rulesHost: setting("RULES_HOST", brandHost("rules")),
  /** Pelvora has an account of its own. The gateway adds the credential of each. */
  supportDeskHost: setting("SUPPORT_DESK_HOST", `support-desk.${byBrand({ PLV: "pelvora" }, "group")}.lumora.example`),
  supportDeskOrganization: setting(
    "SUPPORT_DESK_ORGANIZATION",
    byBrand({ CRB: "Corbello", TNL: "Tindral", MRL: "Marleth", PLV: "Pelvora" }),
  ),
  /** The site of the chat's supplier, whose links leave the app. */
  chatSupplierHost: setting("CHAT_SUPPLIER_HOST", "chat-supplier.example"),
  /** The folder of the chat pages, one for each brand. */
  get chatPages() {
    return setting("CHAT_PAGES", sandboxPage("/chat"));
  },
  /** Where a frame finds the pages below `webUrl`: there, once it is given. */
  get framedWebUrl() {
    return setting("WEB_URL", sandboxPage("/site"));
  },
  /** The licences are fetched through the gateway, so their server need not allow other origins. */
  onlineLicenseDocument: setting("ONLINE_LICENSE_DOCUMENT", "https://documents.lumora.example/licences/online.pdf"),
  retailLicenseDocument: setting(
    "RETAIL_LICENSE_DOCUMENT",
    byBrand({ MRL: "", KSV: "" }, `https://documents.lumora.example/licences/${brandLabel}/retail.pdf`),
  ),
  /** Place search and road distances. In production: maps.googleapis.com. The gateway adds the query parameter "key". */
  mapsHost: setting("MAPS_HOST", "maps.lumora.example"),
  get mapTiles() {
    return setting("MAP_TILES", sandboxPage("/map/{z}/{x}/{y}.svg"));
  },
  /** The credit that the supplier of the tiles asks for, as HTML. */
  mapAttribution: setting("MAP_ATTRIBUTION", ""),
  /** Opens the phone's map app; "latitude,longitude" of the destination follows. */
  directionsLink: setting("DIRECTIONS_LINK", "https://www.google.com/maps/dir/?api=1&destination="),
  regulatorUrl: setting("REGULATOR_URL", "https://regulator.example"),

  // ---- Sportsbook ----

  companyUuid: setting(
    "SPORTSBOOK_COMPANY_UUID",
    byStage("a4f7c2e9-6d1b-4e05-b3a8-9e2c7f0d4b61", "d2c9e5a0-8b4f-4f17-9a6d-1e3b7c5f08a2"),
  ),
  footballSportId: Number(setting("FOOTBALL_SPORT_ID", byStage("4", "5"))),
  distributionApiHost: setting("DISTRIBUTION_HOST", sportsbookHost("distribution")),
  distributionSocketApi: setting("DISTRIBUTION_SOCKET", `wss://${sportsbookHost("distribution")}`),
  distributionSocketProtocol: protocol(setting("DISTRIBUTION_SOCKET_PROTOCOL", "4")),
  clientConfigurationApiHost: liveHost,
  liveApiSocketHost: `wss://${liveHost}`,
  liveApiSocketProtocol: protocol(setting("LIVE_SOCKET_PROTOCOL", "4")),
  liveApiCpv: setting(
    "LIVE_CPV",
    byStage("e1b84c6a-0d3f-4a97-8c25-9f6e2b41d073", "3c5a9e7d-b1f0-4d27-a6d4-82c0f5b9e317"),
  ),
  liveStreamsApiHost: setting("LIVE_STREAMS_HOST", sportsbookHost("streams")),
  /** Where the statistics provider has its widget loader. */
  get statisticsWidgetOrigin() {
    return setting("STATISTICS_WIDGET_ORIGIN", sandboxPage(""));
  },
  /**
   * An origin that serves a copy of the build's tracker.html and nothing else, for a widget that needs storage or is
   * licensed to a host. Empty: the page comes from the app's server, and runs without any origin.
   */
  trackerOrigin: setting("TRACKER_ORIGIN", ""),
  /** Where the statistics provider has its head-to-head pages. */
  get statisticsOrigin() {
    return setting("STATISTICS_ORIGIN", sandboxPage(""));
  },
  sportRadarClientId: setting(
    "STATISTICS_CLIENT_ID",
    byStage("4b8e1f0a7c3d9e26b5a0f4c8d1e7b3a9", "a1d7c4e0f9b3862e5c0b7a4f1d8e2c6b"),
  ),

  // ---- Sportsbook tickets ----

  prematchCpvUuid: setting(
    "PREMATCH_CPV",
    byStage("00000000-0000-4000-8000-000000000101", "00000000-0000-4000-8000-000000000102"),
  ),
  prematchProductInstanceUuid: setting("PREMATCH_PRODUCT_INSTANCE", "00000000-0000-4000-8000-000000000111"),
  liveProductInstanceUuid: setting(
    "LIVE_PRODUCT_INSTANCE",
    byStage("00000000-0000-4000-8000-000000000121", "00000000-0000-4000-8000-000000000122"),
  ),
  dozozPlatformRestApiHost: setting("SPORTS_PLATFORM_HOST", sportsbookHost("sports-platform")),
  prematchTicketTicketHistoryApi: setting("SPORTS_GATEWAY_HOST", sportsbookHost("sports-gateway")),
  ticketSocketCalculatorApiHost: setting("TICKET_CALCULATOR_SOCKET", `wss://${sportsbookHost("ticket-calculator")}`),
  ticketCalculatorSocketProtocol: protocol(setting("TICKET_CALCULATOR_SOCKET_PROTOCOL", "4")),
  sportsTicketSocketApiHost: setting("SPORTS_TICKETS_SOCKET", `wss://${sportsbookHost("sports-tickets")}`),
  sportsTicketSocketProtocol: protocol(setting("SPORTS_TICKETS_SOCKET_PROTOCOL", "4")),
  prematchCashoutSocketApiHost: setting("PREMATCH_CASHOUT_SOCKET", `wss://${sportsbookHost("prematch-cashout")}`),
  prematchCashoutSocketProtocol: protocol(setting("PREMATCH_CASHOUT_SOCKET_PROTOCOL", "2")),
  liveCashoutSocketApiHost: setting("LIVE_CASHOUT_SOCKET", `wss://${sportsbookHost("live-cashout")}`),
  liveCashoutSocketProtocol: protocol(setting("LIVE_CASHOUT_SOCKET_PROTOCOL", "2")),
  liveCashoutApiHost: setting("LIVE_CASHOUT_HOST", sportsbookHost("live-cashout")),
  customBetRestApiHost: setting("CUSTOM_BET_HOST", sportsbookHost("custom-bet")),
  betBuilderSocketProtocol: protocol(setting("BET_BUILDER_SOCKET_PROTOCOL", "2")),
  vexaroSportsbookRestApiHost: setting("SPORTSBOOK_API_HOST", brandHost("sportsbook-api")),
  vexaroSportsbookXApiKey: setting(
    "SPORTSBOOK_API_KEY",
    byStage("d2a61f9e-7c04-4e3b-a85d-1b9f6e20c7a4", "4f1e9b7c-a2d8-4c60-95e3-0d7a3b8f1e62"),
  ),
};
