/*
 * Supplies the English help texts of a betting and casino site as numbered question and answer
 * pairs, grouped by topic. An entry that depends on the site is a function: the caller passes the
 * brand name, the domain or the cageCode, and the answer is assembled from them on that call.
 * supportMail turns the domain into the contact address, and select turns the cageCode into the
 * word used for the brand's physical premises. Several answers contain HTML lists or links, while
 * others are plain sentences, so whatever displays them has to cope with both.
 */
import { select, type Catalogue } from "./catalogue";
import { supportMail, supportMailboxEn } from "./operator";
import type ro from "./lumora-faq.ro";

/**
 * Parameter types come from the Romanian catalogue through this annotation. Arguments are
 * positional and their order follows a pattern: brandName before brandDomain, and cageCode before
 * brandName. Swapping the first pair would put the display name into links and mail addresses.
 */
const en: Catalogue<typeof ro> = {
  // Tab titles
  faqHeaderDeposit: "Deposits",
  faqHeaderWithdrawal: "Withdrawals",
  faqHeaderBets: "Bets",

  // Category headers
  faqHeaderDescriptionMyAccount: "General questions related to your account",
  faqHeaderDescriptionCasino: "General questions related to casino",
  faqHeaderDescriptionResponsibleGaming: "General questions related to responsible gaming",
  faqHeaderDescriptionDeposit: "General questions related to deposit",
  faqHeaderDescriptionWithdrawal: "General questions related to withdrawal",
  faqHeaderDescriptionBetting: "General questions related to bets",

  // My account
  faqQuestionMyAccount1: (brandName) => `How do I open an account at ${brandName}?`,
  faqAnswerMyAccount1:
    'The first step is to click on the "Register" button at the top right of the page. As soon as you access it, please fill in your details in the required fields and press the "Continue" button in each of the three steps of the registration process.',
  // Some questions are functions too, so a list that shows the headings has to call these and use
  // the others directly. Pass the same brandName to the question and to its answer, or the pair
  // will name different sites.
  faqQuestionMyAccount2: (brandName) => `How do I activate my ${brandName} account?`,
  faqAnswerMyAccount2: (
    brandName,
    brandDomain,
  ) => `Immediately after completing the registration process, we will send you an e-mail with additional instructions to activate your account. The activation process of the ${brandName} account consists of:
<ul>
    <li>Validate your e-mail address by accessing the validation link;</li>
    <li>Sending the electronic copy of the identity document: <a href="https://${brandDomain}/en/cashier/my-documents">${brandDomain}/en/cashier/my-documents</a></li>
</ul>
If you did not receive the validation e-mail, please enter and check all the sections of your e-mail address (example: Inbox, Spam, Junk). Remember that for additional assistance, you can contact us via e-mail at <a href="mailto:${supportMail(brandDomain)}">${supportMail(brandDomain)}</a>`,
  faqQuestionMyAccount3: (brandName) => `How do I close my ${brandName} profile?`,
  // The support address appears as plain text here, not as a mailto link as in the previous
  // answer, so this entry contains no markup.
  faqAnswerMyAccount3: (brandName, brandDomain) =>
    `You can close your ${brandName} profile anytime by sending an e-mail request to ${supportMail(brandDomain)}. We inform you that your personal information will not be deleted in the event of temporary suspension or account closure. It will remain stored until the term set by law, for a possible audit by the competent Romanian authorities.`,
  faqQuestionMyAccount4: "What does identity verification or the KYC procedure mean?",
  // brandName opens the sentence, so it is shown with exactly the capitalisation the caller
  // passes. The 30-day period is written into the text and counts from the first deposit, not from
  // registration; a changed period has to be edited here by hand.
  faqAnswerMyAccount4: (brandName) =>
    `${brandName} is committed in protecting the security of each ${brandName} account, which is why we ask you for a copy of the identity card attesting the authenticity of your account at the time of registration. We inform you that you have 30 days from the time you made the first deposit to send us the copy of your identity card. Otherwise, in accordance with legal provisions, your ${brandName} account will be suspended until the verification of the identity account has been completed.`,
  faqQuestionMyAccount5: "Why do I have to provide my personal information when I register?",
  // Gives two separate reasons for the data, payments and legal duties, and ties the date of birth
  // to the minimum age. That age itself is stated in faqAnswerResponsibleGaming5, so this text
  // stays valid if the number moves.
  faqAnswerMyAccount5: (brandName) =>
    `The identification of a player is necessary both for making a payment and for complying with the legislation in force. It is essential that your first name, last name, and date of birth are correct, as they will confirm the minimum age required to register as a player on ${brandName}. We may also send you news about our promotions by e-mail.`,
  faqQuestionMyAccount6: "How do I protect my data?",
  faqAnswerMyAccount6: (brandName) =>
    `${brandName} ensures the confidentiality of the data and transactions of all its clients. To this end, we make sure that we use the latest security technologies to offer a safe gaming environment. Our procedures are rigorous and constantly checked.`,
  faqQuestionMyAccount7: "What do I do if I forget my password?",
  // Describes two ways to a new password, which is why it needs both arguments: the reset link
  // requested on the site, and a mail to support, which leads to a temporary password that must be
  // changed at first login. The quoted names, such as "Forgot Password" and "Send password", are
  // copies of interface labels and have to be updated when those labels change.
  faqAnswerMyAccount7: (brandName, brandDomain) =>
    `To set a new password, please access the "Forgot Password" section at the top right of the home page. Then enter your username and click on the "Send password" button. In order to recover your password, it is necessary to know the e-mail address with which you registered your ${brandName} account. So, you'll get a password reset link on your e-mail address. Once you have accessed this link, you can log in to your ${brandName} account using your username and password. You can also request to reset your password via e-mail at ${supportMail(brandDomain)}. Please note that for this variation it is essential to send the request from the address that you have registered in ${brandName} account. Customer Support will send you a temporary password, which you will have to change at the first login.`,
  faqQuestionMyAccount8: "What do I do if I forget my username?",
  // This call passes supportMailboxEn as a second argument, while the other supportMail calls in
  // this catalogue pass the domain alone. The mailbox shown here is therefore set separately, and
  // a change to how the one-argument calls are resolved need not reach it.
  faqAnswerMyAccount8: (brandName, brandDomain) =>
    `If you have forgotten your username, you should know that you can find it in the confirmation email for your ${brandName} account registration. If you have deleted this email, please send us a username recovery request at ${supportMail(brandDomain, supportMailboxEn)}, using the email address you used during the registration process.`,
  faqQuestionMyAccount9: "Can I log in to my account from another country?",
  // The ".ro" ending is literal and joined directly to the name, so "Example" is shown as
  // "Example.ro". A brandName that already ends in a domain suffix would show two.
  faqAnswerMyAccount9: (brandName) =>
    `According to the regulations in force, you can use the ${brandName}.ro account only if you are on the territory of Romania.`,
  faqQuestionMyAccount10: "How can I change my username?",
  faqAnswerMyAccount10: "The username is unique and cannot be changed. Each username can be registered only once.",
  faqQuestionMyAccount11: "How do I change the e-mail address used to register my account?",
  // The single parameter is the domain, although most one-argument entries here take the brand
  // name; passing the name would produce a wrong support address. The list items name what the
  // player must send, and the introductory sentence ends in a colon to lead into them.
  faqAnswerMyAccount11: (
    brandDomain,
  ) => `We inform you that the e-mail address is unique and an account can be used by one person only. Therefore, in order to be able to change your e-mail address, it is necessary to send us an e-mail, entitled "Change e-mail address", from the address you want in the game account, on ${supportMail(brandDomain)} to includes:
<ol>
    <li>Your personal data (last name, first name, username, date of birth);</li>
    <li>The new e-mail address that you want to link to the game account;</li>
    <li>A clear colour photo of your identity document.</li>
</ol>`,
  faqQuestionMyAccount12: "Where can I see how much I still have to play to complete a CASINO bonus?",
  faqAnswerMyAccount12:
    "To view the wagering progress of a CASINO bonus, access your profile, then the PROMOTIONS section, then ACTIVE BONUSES. There you can see all your active bonuses and how much you still have to wager for each of them.",

  // Casino
  faqQuestionCasino1: "Do I need a special account to play in the CASINO section?",
  // One account serves both betting and casino, so the answer covers two readers: those without an
  // account are sent to registration first, and the last sentence then applies to both. The
  // section names and their positions on the page are fixed text that has to follow the layout.
  faqAnswerCasino1: (brandName) =>
    `${brandName} account offers you the possibility to enjoy our offer, at the same time, both of sports betting and of casino. If you do not have a ${brandName} account yet, you must access the section “Register” in the upper right side of the main page and follow the simple registration procedure. After creating the ${brandName} account, log in and click on the “CASINO” rubric in the upper left side of the home page.`,
  faqQuestionCasino2: "If I don't have access to a laptop, can I access the CASINO section from my phone?",
  faqAnswerCasino2:
    "Yes, you can access the CASINO section from your mobile phone, but please note that some games will not be available.",
  faqQuestionCasino3: "Where can I find information about special offers and CASINO promotions?",
  // The steps marked 1. and 2. are plain text separated by line breaks, not an HTML list like
  // those in other answers. If the string is shown as HTML without preserved line breaks, the
  // steps run together into one paragraph.
  faqAnswerCasino3: (
    brandName,
  ) => `Log in to your account and access the “PROMO” button in the upper left side of the main page. You will be redirected to the Promotions page of ${brandName} website. Here you can find all promotions eligible at the time your search.
You can also find information about bonuses offered by ${brandName} by following the steps below:
1. Click on the balance or on the username to access your account;
2. Select the “Bonus” section in the open window.`,
  faqQuestionCasino4: "Can I play without betting real money?",
  faqAnswerCasino4: "Of course! You can play any CASINO slot in the DEMO version, without using real money.",
  faqQuestionCasino5: "Is there a minimum stake for CASINO games?",
  faqAnswerCasino5: "The minimum stake for any game in the CASINO section depends on the provider and the chosen game.",

  // Responsible gaming
  faqQuestionResponsibleGaming1: "What do I do if I want to take a break from gaming for a limited period of time?",
  // Logging in is the introductory sentence and the list starts after it. The periods offered, 7
  // or 14 days, are part of the wording, so they must match the choices on the self-exclusion
  // form.
  faqAnswerResponsibleGaming1: (brandName) => `Login to your ${brandName} account and follow the steps below:
<ul>
    <li>Click on the balance or on your username;</li>
    <li>Select “Account details”;</li>
    <li>Select “Self-exclusion”;</li>
    <li>Select the term you wish to self-exclude for - 7 or 14 days;</li>
    <li>Confirm with the ok button.</li>
</ul>`,
  faqQuestionResponsibleGaming2: "What do I do if I want to permanently suspend my account?\n",
  // The path is the same as in the temporary break above up to “Self-exclusion”; the fourth step
  // is what separates the two, a permanent option instead of a term. If the account menu changes,
  // both lists need the same edit.
  faqAnswerResponsibleGaming2: (brandName) => `Login to your ${brandName} account and follow the steps below:
<ul>
    <li>Click on the balance or on your username;</li>
    <li>Select “Account details”;</li>
    <li>Select “Self-exclusion”;</li>
    <li>Select the option “Permanent Suspension";</li>
    <li>Confirm with the ok button.</li>
</ul>`,
  faqQuestionResponsibleGaming3: "Can I set a limit for my deposits?",
  // Unlike the two self-exclusion answers, the login is the first list item here, so brandName is
  // used inside the list. The path then leaves “Account details” through “Limits”, and the three
  // periods, daily, weekly and monthly, are repeated in the closing sentence of that item.
  faqAnswerResponsibleGaming3: (
    brandName,
  ) => `Yes, we created this possibility for you. To set your own limits for the deposit, please follow the steps below:
<ul>
    <li>Login to your ${brandName} account;</li>
    <li>Click on the balance or on your username;</li>
    <li>Select “Account details”;</li>
    <li>Select “Limits”;</li>
    <li>Adjust the daily / weekly / monthly deposit limits to the amounts you want. We mention that these limits can be set per day, week or month.</li>
</ul>`,
  faqQuestionResponsibleGaming4: "How can I tell that I have become addicted to sports betting?",
  faqAnswerResponsibleGaming4: (brandName) =>
    `To prevent player's addiction, ${brandName} is the founding member of the program “Responsible Gaming”. On the home page of the website you will find the “Responsible Gaming” section. Access it and you will be redirected to a page where you can find more information on this topic. You can also take a simple test to find out whether you have a gambling problem.`,
  faqQuestionResponsibleGaming5: "Can I register an account even if I am not 18 yet?",
  // The age limit of 18 is written in both this answer and its question, so the two have to be
  // changed together.
  faqAnswerResponsibleGaming5: (brandName) => `${brandName} does not accept players under the age of 18 years old.`,

  // Deposits
  faqQuestionDeposit1: "How do I make a deposit?",
  faqAnswerDeposit1:
    "Log in to your account, access the “Deposit” section in the upper right side of the website and select a deposit method. Important: to make a first deposit by card, you need to register your bank card as a payment method.",
  faqQuestionDeposit2: "Which payment methods are accepted?",
  // The last item ends in the word for the brand's premises, chosen by cageCode in the plural: PLV
  // gives "locations", TNL gives "halls", and `other` gives "agencies". These tables are repeated
  // per entry and not shared, with their own codes and grammatical number, so a new cageCode or a
  // renamed venue type means going through the select calls one by one.
  faqAnswerDeposit2: (cageCode, brandName) => `Payment methods accepted by ${brandName} are:
<ul>
    <li>Debit card such as Visa debit;</li>
    <li>Credit card such as Visa, MasterCard and Maestro;</li>
    <li>Electronic wallet such as Skrill and Neteller;</li>
    <li>PaySafeCard vouchers;</li>
    <li>Directly in the ${brandName} ${select(cageCode, { TNL: "halls", PLV: "locations", OMBT: "gaming halls", other: "agencies" })}.</li>
</ul>`,
  faqQuestionDeposit3: "What do I do if I have problems during a deposit?",
  // Takes the domain as its only argument, since the text needs the support address and not the
  // brand name. faqAnswerWithdrawal3 gives the same advice for a failed withdrawal, with the same
  // parameter.
  faqAnswerDeposit3: (brandDomain) =>
    `Please contact the Support Service at the e-mail address ${supportMail(brandDomain)} . Send us a screenshot of the error to this address and mention that the deposit failed.`,
  faqQuestionDeposit4: "Can I make a deposit by bank transfer?",
  faqAnswerDeposit4: "This deposit method is not available.",
  faqQuestionDeposit5: "How do I make a deposit using PaySafeCard?",
  // The voucher flow stays on a page that opens after the amount is entered, and the terms box has
  // to be ticked before “Deposit”. The 16 digits refer to the voucher code; faqAnswerDeposit13
  // uses the same number for a bank card, so the two are independent facts.
  faqAnswerDeposit5: (brandName) =>
    `Log in to your ${brandName} account and access the “Deposit” button in the upper right side of the home page. Then select the PaySafeCard deposit and enter the amount you want to deposit. Once the new page pops up, please carefully fill in the PaySafeCard code from 16 digits. Tick the box “Yes, I accept the Terms and Conditions”, then click on “Deposit” to make the deposit.`,
  faqQuestionDeposit6: "How do I make a deposit by Skrill?",
  // The confirmation takes place on the wallet's own page after a redirect, so the steps on this
  // site end once the amount is entered. That is the difference from the next answer, where the
  // player fills in the fields and confirms with “Deposit”.
  faqAnswerDeposit6: (brandName) =>
    `Log in to your ${brandName} account and access the “Deposit” button in the upper right side of the home page. Select the Skrill payment method and enter the amount you want to deposit. You will be redirected to the Skrill page where, after you log in, you confirm the deposit.`,
  faqQuestionDeposit7: "How do I make a deposit by Neteller?",
  // The order matters to the reader: identifier, authentication code and amount are all entered
  // before “Deposit” is clicked. The brand name is used twice, for the account to log in to and
  // for the account that receives the money.
  faqAnswerDeposit7: (brandName) =>
    `Log in to your ${brandName} account and access the “Deposit” button in the upper right side of the home page. Then select the Neteller method and carefully fill in each field. After you have entered your Neteller e-mail address or username, the authentication code and the amount you want, please click on “Deposit” so that the amount reaches your ${brandName} account.`,
  faqQuestionDeposit8: "How do I make a deposit by TopPay?",
  // Paying happens away from the site: the code generated here is shown at a terminal or to an
  // agent. The amount is chosen before the method, the reverse of the preceding answer, so these
  // steps cannot be copied between the two.
  faqAnswerDeposit8: (brandName) =>
    `Log in to your ${brandName} account and access the "Submit" button, located at the top right of the main page. Then choose the amount you want to deposit and select the TopPay method. Click on "Generate QR code" and show the code at any TopPay terminal or agent.`,
  // The article is part of the variants because it stands directly before the noun: PLV gives "in
  // the locations of" and `other` gives "in the agencies of". Adding "the" to the surrounding
  // sentence would double it.
  faqQuestionDeposit9: (cageCode, brandName) =>
    `How do I make a deposit in ${select(cageCode, { PLV: "the locations", OMBT: "gaming hall", other: "the agencies" })} of ${brandName}?`,
  // The nouns are singular here because "any" precedes them: PLV reads "visit any location of",
  // and `other` reads "visit any agency of". Reusing the plural table from faqAnswerDeposit2 would
  // break the grammar.
  faqAnswerDeposit9: (cageCode, brandName) =>
    `If you prefer this deposit method, visit any ${select(cageCode, { PLV: "location", OMBT: "gaming hall", other: "agency" })} of ${brandName}. To make the deposit, you need to have your identification document at hand. You will have to tell the operator your username, the e-mail address of your account and the amount you want to deposit. This way, you can instantly fund your ${brandName} account with the desired amount.`,
  faqQuestionDeposit10: "What is the minimum / maximum limit for a deposit?",
  faqAnswerDeposit10:
    "The minimum amount for cash deposit is 10 lei and 20 lei for online deposits, while the maximum amount for all methods agreed by our website reaches 45.000 lei.",
  faqQuestionDeposit11: "What do I do if I want to replace the registered card with another one?",
  // The new card is registered through the deposit screen, so the answer follows the same route as
  // a deposit by card and asks for no message to support.
  faqAnswerDeposit11: (brandName) =>
    `Log in to your ${brandName} account and access the “Deposit” button in the upper right corner of the home page. Then select the card payment method and register a card that you wish to use.`,
  faqQuestionDeposit12: (brandName) => `What currency can I use to debit my ${brandName} account?`,
  // The currency is fixed text, as it is in the limits of faqAnswerDeposit10 and
  // faqAnswerWithdrawal4. Offering another currency would mean editing all of these, since no
  // argument carries it.
  faqAnswerDeposit12: (brandName) => `You can made deposits in your ${brandName} account only in LEI.`,
  faqQuestionDeposit13: "Where can I find my card number?",
  faqAnswerDeposit13: "Your card number is written on the card and consists of 16 digits.",
  faqQuestionDeposit14: "What is the CVV2 code?",
  faqAnswerDeposit14:
    "The CVV2 code is on the back of the card and consists of a group of 3 digits. This code is also used for online payments, as a safety measure.",

  // Withdrawals
  faqQuestionWithdrawal1: (brandName) => `How do I perform a withdrawal transaction from my ${brandName} account?`,
  // Covers two routes in one paragraph, to a card and in person, both ending in “Send
  // Application”. The inserted noun is singular, since one place is being named: with OMBT the
  // text reads "gaming hall", and with `other` it reads "agency".
  faqAnswerWithdrawal1: (cageCode, brandName) =>
    `Log in and click on the balance in your ${brandName} account. Here you have the “Withdrawal” option. Please enter the amount you want to withdraw and your card number and click on “Send Application” to complete the procedure. If you want to make the withdrawal directly from the ${brandName} ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })}, please enter the desired amount and select the location where the transaction is to take place. Don't forget to click on the “Send Application” button to send your transaction for approval.`,
  faqQuestionWithdrawal2: "Which payment methods are accepted?",
  // Shares its signature with the CashDeskNotEnabled entry that follows, so a caller can choose
  // between them and pass the same two arguments. The first three items are identical in both, so
  // a payment method added to one belongs in the other as well.
  faqAnswerWithdrawal2: (cageCode, brandName) => `Payment methods accepted by ${brandName} are:
<ul>
<li>Debit card such as Visa debit;</li>
<li>Credit card such as Visa, MasterCard and Maestro;</li>
<li>Electronic wallet such as Skrill, Neteller and PaySafeCard;</li>
<li>Directly in the ${brandName} ${select(cageCode, { PLV: "locations", OMBT: "gaming hall", other: "agencies" })}.</li>`,
  // Differs from the previous entry mainly in its last item, where "(soon)" marks withdrawal at
  // the brand's premises as not yet offered. Which of the two to show is decided outside this
  // catalogue; nothing in the function checks it.
  faqAnswerWithdrawal2CashDeskNotEnabled: (cageCode, brandName) => `Payment methods accepted by ${brandName} are:
<ul>
<li>Debit card such as Visa debit;</li>
<li>Credit card such as Visa, MasterCard and Maestro;</li>
<li>Electronic wallet such as Skrill, Neteller and PaySafeCard;</li>
<li>Directly in the ${brandName} ${select(cageCode, { PLV: "locations", OMBT: "gaming halls", other: "agencies" })}. (soon)</li>`,
  faqQuestionWithdrawal3: "I had problems during the withdrawal. What do I do in this case?",
  faqAnswerWithdrawal3: (brandDomain) =>
    `Please contact the Support Service at the e-mail address ${supportMail(brandDomain)}. Send us a screenshot of the error to this address and mention that the withdrawal failed.`,
  faqQuestionWithdrawal4: "What is the minimum / maximum limit for a withdrawal?",
  // The premises are one item in a list of methods that share the same limits, so the nouns are
  // plural: PLV gives "venues" and OMBT gives "gaming halls". The dot in 100.000 is a thousands
  // separator, meaning one hundred thousand lei, and the text would be misread if it were taken
  // for a decimal point.
  faqAnswerWithdrawal4: (cageCode) =>
    `In the case of withdrawals to a credit card, debit card, electronic wallet and ${select(cageCode, { PLV: "venues", OMBT: "gaming halls", other: "agencies" })}, the minimum withdrawal limit is 50 lei. As regards the withdrawal maximum limit, it reaches the amount of 100.000 lei for all withdrawal methods.`,
  faqQuestionWithdrawal5: "How long does it take until the withdrawal is processed?",
  // Three waiting times depend on the method: 2 to 5 working days for cards, immediate for the
  // wallets, and up to 48 hours after confirmation for collection in person. cageCode affects just
  // the last of these, and only its noun: TNL gives "halls", OMBT gives "gaming halls".
  faqAnswerWithdrawal5: (cageCode, brandName) =>
    `The processing period of a withdrawal from ${brandName} account varies depending on the payment method used. For example, a withdrawal made toward a credit or debit card lasts between 2 and 5 working days due to normal banking procedures, while a withdrawal performed by Skrill, Neteller or PaySafeCard is immediate. Also, you can withdraw the desired amount within maximum 48 hours from the confirmation of the transaction from ${brandName} ${select(cageCode, { TNL: "halls", OMBT: "gaming halls", PLV: "locations", other: "agencies" })}.`,
  faqQuestionWithdrawal6: "Are my transactions/personal data safe?",
  faqAnswerWithdrawal6: (brandName) =>
    `For us, the confidentiality of your data is extremely important and is the key element we have considered in developing the ${brandName} platform. We assure you that we comply with the highest safety standards.`,
  faqQuestionWithdrawal7: "Can I have difficulties when making a withdrawal?",
  faqAnswerWithdrawal7:
    "As long as the amount requested for withdrawal is available in your balance, you should not have any difficulty. We also recommend that you withdraw using the same payment method as for the deposit. If you have an active bonus, you need to meet its wagering conditions first.",
  faqQuestionWithdrawal8: "Can I change or cancel a withdrawal that I have already made?",
  faqAnswerWithdrawal8:
    "Yes, you can cancel a withdrawal transaction only if it is still pending and was not processed and recorded by our Payment Department.",
  faqQuestionWithdrawal9: "How can I find out the status of my withdrawal?",
  faqAnswerWithdrawal9:
    "Log in to your account and click on the balance. Here you have the option “Waiting Withdrawals”. Access this section to see the status of your withdrawals.",

  // Bets
  faqQuestionBets1: (brandName) => `Which are the sports for which I can bet at ${brandName}?`,
  faqAnswerBets1: `Our betting offer is rich, so you can bet on a wide range of sporting events.
At this moment we have more than 80 sports and hundreds of professional competitions. You can bet on well-known sports, such as football, tennis, basketball or handball, but also on lesser-known ones, such as darts, snooker or floorball. In the LIVE section you can place bets while the events are in progress.`,
  faqQuestionBets2: "How do I place a bet?",
  // An ordered list is used because the steps depend on each other: the ticket appears after odds
  // are selected, and the stake is entered on that ticket. The balance advice follows the list
  // although it applies before the first step, so it has to remain worded that way.
  faqAnswerBets2: (brandName) => `Please log in to your ${brandName} account and follow the steps below:
<ol>
    <li>Access the “BETTING” section in the upper left side of the home page;</li>
    <li>Find the events you want in the offer or by search;</li>
    <li>Select the odds you want to bet on;</li>
    <li>Your ticket appears in the upper right side of the page;</li>
    <li>Enter the stake and place the bet with the “Bet” button.</li>
</ol>
We advise you that, before you begin this process, you should check your ${brandName} account balance to see if you have the amount you are to bet.`,
  faqQuestionBets3: "How can I place a LIVE bet?",
  // Repeats the steps of faqAnswerBets2 with “LIVE” in place of “BETTING” as the first section,
  // then adds that the odds may change during the event. The remaining steps are duplicated text,
  // so a change to the ticket or the “Bet” button has to be made in both answers.
  faqAnswerBets3: (brandName) => `Please log in to your ${brandName} account and follow the steps below:
<ol>
    <li>Access the “LIVE” section in the upper left side of the home page;</li>
    <li>Find the events you want in the offer or by search;</li>
    <li>Select the odds you want to bet on;</li>
    <li>Your ticket appears in the upper right side of the page;</li>
    <li>Enter the stake and place the bet with the “Bet” button.</li>
</ol>
We advise you that, before you begin this process, you should check your ${brandName} account balance to see if you have the amount you are to bet. We also remind you that in LIVE bets category odds may change from one moment to another, depending on the evolution of that sporting event.`,
  faqQuestionBets4: "Can I combine pre-match bets and live bets on the same ticket?",
  faqAnswerBets4:
    "No, you can not combine pre-match events (events that did not start yet) and live events (events in progress) on the same ticket.",
  faqQuestionBets5: "I received a Free Bet. What is a Free Bet?",
  faqAnswerBets5:
    "If you have received a Free Bet, you can place bets without using money from your real balance. Please note that any Free Bet is subject to terms and conditions and has an expiry date.",
  faqQuestionBets6: "I received a Free Bet. How do I use it?",
  faqAnswerBets6:
    "Free Bets are available in your account, in the “My Free Bets” section, where you can check their value and conditions. To use one, choose the Free Bet instead of the stake when you place your bet.",
  faqQuestionBets7: "How do I find out if my bets have won?",
  // Gives two places to look: “Game History” under the account menu, reached through the ordered
  // steps, and then “History of Betting” for the status of individual bets. The sentence after the
  // list relies on the player having finished those steps.
  faqAnswerBets7: (
    brandName,
  ) => `Log in to your ${brandName} account and access the balance of your account in the upper right side of the home page. Then follow the steps below:
<ol>
    <li>Click on the balance or on your username;</li>
    <li>Select “My account”, then “Game History”.</li>
</ol>
In the Sport section you will also find the “History of Betting” section, where you can see the status of every bet you placed.`,
  faqQuestionBets8: "What is the minimum stake for a bet?",
  faqAnswerBets8: "When making a bet, please consider that the minimum stake is 1 lei.",
  faqQuestionBets9: "What does a football handicap mean?",
  faqAnswerBets9:
    "The handicap is a type of bet that allows the showing of the final result of a game, but with applying a handicap of (-1), (-2), (-3), (-4) goals to the favorite team. Extra-time will not be considered. All bets will be considered void in case of abandonment.",
  faqQuestionBets10: "What does the Cash-Out option mean?",
  faqAnswerBets10:
    "The Cash-out option lets you collect part of the possible win before the end of the match, if the result is in your favour. The amount you can receive is calculated according to the real chances of your ticket. The option is available for both single and multiple bets.",
};

export default en;
