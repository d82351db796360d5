interface Route {
  path: string;
  /** Opened from an address or a link, it leads through the login. */
  needsPlayer?: true;
  /** The arguments that stand in the address, with their defaults. No other argument ever does. */
  query?: Record<string, string | number | boolean>;
  /** It has no address, as a reload would lose its records: that shows the page beneath it. */
  unlisted?: true;
  leavesAtOnce?: true;
  kind?: "sheet";
}

const routes = {
  affiliateLandingPage: { path: "/affiliateLandingPageAppRoute" },
  loginRoute: { path: "/loginAppRoute" },
  resetPasswordRoute: { path: "/resetPasswordAppRoute", unlisted: true },
  registerRoute: { path: "/registerAppRoute" },
  personalInfoRoute: { path: "/personalInfoAppRoute", needsPlayer: true },
  transactionHistoryInfoRoute: { path: "/transactionHistoryInfoAppRoute", needsPlayer: true, query: { tab: 0 } },
  consentManagementRoute: { path: "/consentManagementAppRoute" },
  faqRoute: { path: "/faqAppRoute" },
  contactRoute: { path: "/contactAppRoute" },
  licenseRoute: { path: "/licenseAppRoute" },
  documentUploadRoute: { path: "/documentUploadAppRoute", needsPlayer: true, unlisted: true },
  searchRoute: { path: "/searchAppRoute" },
  termsAndConditionsRoute: { path: "/termsAndConditionsAppRoute" },
  myAccountRoute: { path: "/myAccountAppRoute", needsPlayer: true },
  balanceDetailsRoute: { path: "/balanceDetailsAppRoute", needsPlayer: true },
  gamesScreenRoute: { path: "/gamesScreenAppRoute", unlisted: true },
  gamesFilterRoute: { path: "/gamesFilterAppRoute" },
  limitsRoute: { path: "/limitsAppRoute", needsPlayer: true, query: { tab: 0 } },
  notificationRoute: { path: "/notificationAppRoute", needsPlayer: true },
  rulesRoute: { path: "/rulesAppRoute" },
  depositRoute: { path: "/depositAppRoute", needsPlayer: true },
  withdrawalRoute: { path: "/withdrawalAppRoute", needsPlayer: true },
  pendingWithdrawalsRoute: { path: "/pendingWithdrawalsAppRoute", needsPlayer: true },
  playGameScreenRoute: { path: "/playGameScreenAppRoute", unlisted: true, leavesAtOnce: true },
  depositAndWithdrawalRoute: { path: "/depositAndWithdrawalAppRoute" },
  dataProtectionRoute: { path: "/dataProtectionAppRoute" },
  aboutUsRoute: { path: "/aboutUsAppRoute" },
  responsibleGamingRoute: { path: "/responsibleGamingAppRoute" },
  bonusHistoryRoute: { path: "/bonusHistoryAppRoute", needsPlayer: true, query: { tab: 0 } },
  promoScreenRoute: { path: "/promoScreenAppRoute" },
  promoDetailsScreenRoute: { path: "/promoDetailsScreenAppRoute", unlisted: true },
  promoTermsAndConditionsRoute: { path: "/promoTermsAndConditionsAppRoute", unlisted: true },
  simpleWebViewRoute: { path: "/simpleWebViewAppRoute", unlisted: true },
  chatRoute: { path: "/chatAppRoute" },
  biometricSettingsRoute: { path: "/biometricSettingsAppRoute", needsPlayer: true },
  virtualsRoute: { path: "/virtualsAppRoute" },
  assistantScreen: { path: "/assistantScreenAppRoute" },
  settingsRoute: { path: "/settingsAppRoute", needsPlayer: true, query: { tab: 0 } },
  myDocumentsRoute: { path: "/myDocumentsAppRoute", needsPlayer: true },
  maintenanceRoute: { path: "/maintenanceAppRoute", unlisted: true },
  agenciesRoute: { path: "/agenciesAppRoute" },
  cashDepositBonusRoute: { path: "/cashDepositBonusAppRoute", needsPlayer: true },
  unsubscribeRoute: { path: "/unsubscribeAppRoute", needsPlayer: true },
  vipRoute: { path: "/vipScreenAppRoute", needsPlayer: true },
  tombolaRoute: { path: "/promo-castiga" },
  luckyWheelRoute: { path: "/luckyWheelAppRoute", leavesAtOnce: true },
  closeAccountRoute: { path: "/closeAccountAppRoute", needsPlayer: true },
  reopenAccountAppRoute: { path: "/reopenAccountAppRoute", unlisted: true },
  pelvoraSummerPromoRoute: { path: "/pelvoraSummerPromoAppRoute" },
  tindralBonusRoute: { path: "/tindralBonusAppRoute" },
  vaticorRoute: { path: "/vaticorAppRoute", needsPlayer: true, unlisted: true },
  quickDepositRoute: { path: "/quickDepositAppRoute", needsPlayer: true, unlisted: true, kind: "sheet" },
  withdrawalSheetRoute: { path: "/withdrawalSheetAppRoute", needsPlayer: true, unlisted: true, kind: "sheet" },
  agenciesMapRoute: { path: "/agenciesMapAppRoute", unlisted: true, kind: "sheet" },
} satisfies Record<string, Route>;

export type RouteName = keyof typeof routes;

/** Every screen that is opened by name. `app` says which screen each is. */
export const RoutePath: Record<RouteName, Route> = routes;

export const routeNamed = (path: string) =>
  (Object.keys(routes) as RouteName[]).find((name) => routes[name].path === path);

export interface LoginScreenArguments {
  /** Opened after the login, over the home page. */
  routeName?: RouteName;
  arguments?: object;
  /** After the login the screen just closes, answering true. */
  popOnLogin?: boolean;
}

declare global {
  /** The props of each route's screen. A module adds those that hold its own records, beside the records. */
  interface RouteArguments {
    loginRoute: LoginScreenArguments;
    /** With `isCash`, the withdrawals shown first are those at an agency. */
    transactionHistoryInfoRoute: { tab?: number; isCash?: boolean };
    pendingWithdrawalsRoute: { isCash?: boolean };
    limitsRoute: { tab?: number };
    bonusHistoryRoute: { tab?: number };
    settingsRoute: { tab?: number };
    consentManagementRoute: { isFromSettings?: boolean };
    simpleWebViewRoute: { url: string };
  }

  /** What a route answers when it closes. */
  interface RouteResults {
    loginRoute: boolean;
    /** True after a deposit. */
    quickDepositRoute: boolean;
  }
}

export type RouteArgs<Name> = Name extends keyof RouteArguments ? RouteArguments[Name] : object;
export type RouteResult<Name> = Name extends keyof RouteResults ? RouteResults[Name] : never;
