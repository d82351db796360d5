/** A module imports only the doors of the modules before it. */
const order = [
  ..."platform core config navigation texts ui session".split(" "),
  ...`marketing wallet content player/vip help
    player/documents player/login player/inbox player/registration player/safer-gambling player/account
    leaderboards casino rewards/bonuses rewards/promotions rewards/wheel rewards/campaigns agencies cashier
    sports/offer sports/kit sports/tickets sports/betslip sports/events sports/ticket-history sports/sportsbook`
    .split(/\s+/)
    .map((feature) => `features/${feature}`),
  "app",
];

function restrict(files, patterns) {
  return { files: [files], rules: { "no-restricted-imports": ["error", { patterns }] } };
}

function only(files, doors, depth) {
  return restrict(files, [
    { group: ["#/**", ...doors.map((door) => `!#/${door}`)], message: "Not a door below this module." },
    { regex: `^(\\./)?(\\.\\./){${depth + 1}}|^/`, message: "That leaves the module." },
  ]);
}

/** The compiler's DOM has whatever two engines had. Safari was not among them for these. */
const notInSafari = ["requestIdleCallback", "cancelIdleCallback"];

export default {
  plugins: ["typescript", "import", "react", "jsx-a11y"],
  options: { typeAware: true, denyWarnings: true },
  rules: {
    "import/no-cycle": "error",
    "typescript/no-explicit-any": "error",
    // Signals and refs are written to by design; these two rules assume React's compiler.
    "react/immutability": "off",
    "react/refs": "off",
    // Records are plain data with companions whose readers never use `this`: `list.map(Outcome.fromJson)` is sound.
    "typescript/unbound-method": "off",
  },
  overrides: [
    only("src/*/**", [], 0),
    ...order.flatMap((name, at) =>
      [0, 1, 2, 3].map((depth) => only(`src/${name}/${"*/".repeat(depth)}*`, order.slice(0, at), depth)),
    ),
    {
      files: ["src/**"],
      rules: {
        "no-restricted-globals": [
          "error",
          { name: "fetch", message: "A service is called through `callService`." },
          ...notInSafari,
        ],
      },
    },
    // The way out itself, those who fetch public files, which the browser may keep, and tests.
    {
      files: [
        "src/platform/gateway.ts",
        "src/early.ts",
        "src/app/start-up/app-startup-service.tsx",
        "src/features/help/licence/*",
        "src/features/rewards/wheel/look/wheel-animation.tsx",
        "**/*.test.ts",
      ],
      rules: { "no-restricted-globals": ["error", ...notInSafari] },
    },
    restrict("sandbox/**", [{ regex: "^#/|/src/", message: "The sandbox shares no code with the app." }]),
  ],
};
