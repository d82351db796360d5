import type { App } from "./app";

/** What a player does to move money in and out. */
export class Cashier {
  constructor(private readonly app: App) {}

  private get page() {
    return this.app.page;
  }

  get depositScreen() {
    return this.page.getByTestId("depositScreenV2+ScreenScaffold");
  }

  get withdrawalScreen() {
    return this.page.getByTestId("withdrawalScreenV2+ScreenScaffold");
  }

  get amountField() {
    return this.page.getByLabel("Introdu suma");
  }

  /** The payment provider's own page. */
  get providerPage() {
    return this.page.getByTestId("paymentFrame").contentFrame();
  }

  /** The cards of the cash withdrawal's strip. */
  get agencies() {
    return this.page.getByTestId("withdrawalAgencies").getByRole("listitem");
  }

  /** Starts the app at the withdrawal screen, which leads through the login. */
  async logInToWithdraw(userName = "demo") {
    await this.app.open("/withdrawalAppRoute");
    await this.app.screen("loginRoute").waitFor();
    await this.app.logIn(userName);
  }

  /** The "+" beside the balance. */
  async openQuickDeposit() {
    await this.page.getByTestId("balanceFieldDepositButton").click();
  }

  async chooseMethod(name: string) {
    await this.depositScreen.or(this.withdrawalScreen).getByRole("button", { name, exact: true }).click();
  }

  /** On the amount page. */
  async deposit(lei: number) {
    await this.amountField.fill(String(lei));
    await this.page.getByTestId("newDepositButton").click();
  }

  /** On the amount page. */
  async withdraw(lei: number) {
    await this.amountField.fill(String(lei));
    await this.page.getByTestId("withdrawalCardContinueButton").click();
  }

  /** On the provider's page: "confirm", "cancel", "decline", or the name of a rule that refuses the payment. */
  async answerProvider(answer: string) {
    if (answer !== "confirm" && answer !== "cancel") await this.providerPage.getByText("Alte rezultate").click();
    await this.providerPage.locator(`[data-answer="${answer}"]`).click();
  }

  /** Leaves the provider's page for the bank's, in one of the three ways, and gives the bank's page. */
  async goToBank(way: "window" | "frame" | "tab") {
    const name = { window: "fereastra băncii", frame: "3-D Secure în pagină", tab: "aplicația băncii" }[way];
    const opened = way === "frame" ? undefined : this.page.context().waitForEvent("page");
    await this.providerPage.getByText("Alte rezultate").click();
    await this.providerPage.getByRole("button", { name }).click();
    return (await opened) ?? this.providerPage.frameLocator("iframe").frameLocator("iframe");
  }

  /** The bodies of the requests sent to a path of the player-account platform. */
  async sent(path: "payment/deposit" | "payment/withdrawal" | "clubs/withdraw") {
    return (await this.app.sandbox.calls(`POST pgapi/api/portal/v1/${path}`)).map(({ body }) => body);
  }
}
