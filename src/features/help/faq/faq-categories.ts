import { Brand, RemoteConfig } from "#/config";
import { LumoraFaqLocale, LumoraLocale } from "#/texts";

/** The answer is HTML. */
export type FaqEntry = readonly [question: string, answer: string];

interface FaqCategory {
  /** What links call it. */
  readonly slugs: readonly string[];
  readonly tabBarTitle: string;
  readonly headerText: string;
  readonly icon: string;
  readonly questionList: readonly FaqEntry[];
}

/** The tabs, in the app's language and the brand's words. */
export function faqCategories(): FaqCategory[] {
  const [faq, texts] = [LumoraFaqLocale.current, LumoraLocale.current];
  const { displayName: name, webDomain: domain, cageCode: cage } = Brand.fromEnvironment();
  const { isCashDeskEnabled } = RemoteConfig.instance;
  const cashDepositQuestion = `${faq.faqQuestionDeposit9(cage, name)} ${isCashDeskEnabled ? "" : texts.soonText}`;
  const withdrawalMethods = isCashDeskEnabled ? faq.faqAnswerWithdrawal2 : faq.faqAnswerWithdrawal2CashDeskNotEnabled;

  return [
    {
      slugs: ["contul-meu", "my-account"],
      tabBarTitle: texts.mainScreenDrawerMyAccountText,
      headerText: faq.faqHeaderDescriptionMyAccount,
      icon: "common/icons/my_documents",
      questionList: [
        [faq.faqQuestionMyAccount1(name), faq.faqAnswerMyAccount1],
        [faq.faqQuestionMyAccount2(name), faq.faqAnswerMyAccount2(name, domain)],
        [faq.faqQuestionMyAccount3(name), faq.faqAnswerMyAccount3(name, domain)],
        [faq.faqQuestionMyAccount4, faq.faqAnswerMyAccount4(name)],
        [faq.faqQuestionMyAccount5, faq.faqAnswerMyAccount5(name)],
        [faq.faqQuestionMyAccount6, faq.faqAnswerMyAccount6(name)],
        [faq.faqQuestionMyAccount7, faq.faqAnswerMyAccount7(name, domain)],
        [faq.faqQuestionMyAccount8, faq.faqAnswerMyAccount8(name, domain)],
        [faq.faqQuestionMyAccount9, faq.faqAnswerMyAccount9(name)],
        [faq.faqQuestionMyAccount10, faq.faqAnswerMyAccount10],
        [faq.faqQuestionMyAccount11, faq.faqAnswerMyAccount11(domain)],
        [faq.faqQuestionMyAccount12, faq.faqAnswerMyAccount12],
      ],
    },
    {
      slugs: ["casino"],
      tabBarTitle: texts.mainScreenDrawerCasinoText,
      headerText: faq.faqHeaderDescriptionCasino,
      icon: "common/icons/Sloturi.ico",
      questionList: [
        [faq.faqQuestionCasino1, faq.faqAnswerCasino1(name)],
        [faq.faqQuestionCasino2, faq.faqAnswerCasino2],
        [faq.faqQuestionCasino3, faq.faqAnswerCasino3(name)],
        [faq.faqQuestionCasino4, faq.faqAnswerCasino4],
        [faq.faqQuestionCasino5, faq.faqAnswerCasino5],
      ],
    },
    {
      slugs: ["joc-responsabil", "responsible-gaming"],
      tabBarTitle: texts.mainScreenDrawerResponsibleGamingText,
      headerText: faq.faqHeaderDescriptionResponsibleGaming,
      icon: "common/icons/responsible_gaming",
      questionList: [
        [faq.faqQuestionResponsibleGaming1, faq.faqAnswerResponsibleGaming1(name)],
        [faq.faqQuestionResponsibleGaming2, faq.faqAnswerResponsibleGaming2(name)],
        [faq.faqQuestionResponsibleGaming3, faq.faqAnswerResponsibleGaming3(name)],
        [faq.faqQuestionResponsibleGaming4, faq.faqAnswerResponsibleGaming4(name)],
        [faq.faqQuestionResponsibleGaming5, faq.faqAnswerResponsibleGaming5(name)],
      ],
    },
    {
      slugs: ["depunere", "deposit"],
      tabBarTitle: faq.faqHeaderDeposit,
      headerText: faq.faqHeaderDescriptionDeposit,
      icon: "common/icons/deposit",
      questionList: [
        [faq.faqQuestionDeposit1, faq.faqAnswerDeposit1],
        [faq.faqQuestionDeposit2, faq.faqAnswerDeposit2(cage, name)],
        [faq.faqQuestionDeposit3, faq.faqAnswerDeposit3(domain)],
        [faq.faqQuestionDeposit4, faq.faqAnswerDeposit4],
        [faq.faqQuestionDeposit5, faq.faqAnswerDeposit5(name)],
        [faq.faqQuestionDeposit6, faq.faqAnswerDeposit6(name)],
        [faq.faqQuestionDeposit7, faq.faqAnswerDeposit7(name)],
        [faq.faqQuestionDeposit8, faq.faqAnswerDeposit8(name)],
        [cashDepositQuestion, faq.faqAnswerDeposit9(cage, name)],
        [faq.faqQuestionDeposit10, faq.faqAnswerDeposit10],
        [faq.faqQuestionDeposit11, faq.faqAnswerDeposit11(name)],
        [faq.faqQuestionDeposit12(name), faq.faqAnswerDeposit12(name)],
        [faq.faqQuestionDeposit13, faq.faqAnswerDeposit13],
        [faq.faqQuestionDeposit14, faq.faqAnswerDeposit14],
      ],
    },
    {
      slugs: ["retragere", "withdrawal"],
      tabBarTitle: faq.faqHeaderWithdrawal,
      headerText: faq.faqHeaderDescriptionWithdrawal,
      icon: "common/icons/withdrawal",
      questionList: [
        [faq.faqQuestionWithdrawal1(name), faq.faqAnswerWithdrawal1(cage, name)],
        [faq.faqQuestionWithdrawal2, withdrawalMethods(cage, name)],
        [faq.faqQuestionWithdrawal3, faq.faqAnswerWithdrawal3(domain)],
        [faq.faqQuestionWithdrawal4, faq.faqAnswerWithdrawal4(cage)],
        [faq.faqQuestionWithdrawal5, faq.faqAnswerWithdrawal5(cage, name)],
        [faq.faqQuestionWithdrawal6, faq.faqAnswerWithdrawal6(name)],
        [faq.faqQuestionWithdrawal7, faq.faqAnswerWithdrawal7],
        [faq.faqQuestionWithdrawal8, faq.faqAnswerWithdrawal8],
        [faq.faqQuestionWithdrawal9, faq.faqAnswerWithdrawal9],
      ],
    },
    {
      slugs: ["pariuri", "bets"],
      tabBarTitle: faq.faqHeaderBets,
      headerText: faq.faqHeaderDescriptionBetting,
      icon: "common/icons/history",
      questionList: [
        [faq.faqQuestionBets1(name), faq.faqAnswerBets1],
        [faq.faqQuestionBets2, faq.faqAnswerBets2(name)],
        [faq.faqQuestionBets3, faq.faqAnswerBets3(name)],
        [faq.faqQuestionBets4, faq.faqAnswerBets4],
        [faq.faqQuestionBets5, faq.faqAnswerBets5],
        [faq.faqQuestionBets6, faq.faqAnswerBets6],
        [faq.faqQuestionBets7, faq.faqAnswerBets7(name)],
        [faq.faqQuestionBets8, faq.faqAnswerBets8],
        [faq.faqQuestionBets9, faq.faqAnswerBets9],
        [faq.faqQuestionBets10, faq.faqAnswerBets10],
      ],
    },
  ];
}

/** The tab that a link names; the first when it names none. */
export function faqTabOf(slug: string) {
  const index = faqCategories().findIndex(({ slugs }) => slugs.includes(slug.toLowerCase()));
  return Math.max(index, 0);
}
