/*
 * Holds the Romanian help texts for a betting and casino site as one object of question and answer
 * pairs, grouped by topic. Wording that is the same for every brand is a plain string; wording
 * that depends on the brand, its domain or its cageCode is an arrow function returning the
 * finished text. Those functions build the text on each call from their arguments, with
 * supportMail turning a domain into the support address and select choosing the noun for a brand's
 * premises. No state is kept, so entries can be read in any order. Several answers carry HTML
 * lists or links and must be rendered as markup to show properly.
 */
import { select } from "./catalogue";
import { responsibleGamingProgrammeAddress, supportMail } from "./operator";

/**
 * The object has no type annotation, so each key gets its type from its value: string, or a
 * function with its own parameter list. Turning a string into a function, or the reverse,
 * therefore changes what users of that key must write. A question and its answer share topic and
 * number, as in faqQuestionDeposit3 and faqAnswerDeposit3, but their shapes may differ: that
 * question is a string while its answer takes a domain.
 */
const ro = {
  // Tab titles
  faqHeaderDeposit: "Depuneri",
  faqHeaderWithdrawal: "Retrageri",
  faqHeaderBets: "Pariuri",

  // Category headers
  faqHeaderDescriptionMyAccount: "Întrebări frecvente despre contul tău",
  faqHeaderDescriptionCasino: "Întrebări frecvente CASINO",
  faqHeaderDescriptionResponsibleGaming: "Întrebări frecvente despre jocul responsabil",
  faqHeaderDescriptionDeposit: "Întrebări frecvente despre depuneri",
  faqHeaderDescriptionWithdrawal: "Întrebări generale despre retrageri",
  faqHeaderDescriptionBetting: "Întrebări frecvente despre pariuri",

  // My account
  faqQuestionMyAccount1: (brandName: string) => `Cum îmi deschid un cont pe ${brandName}?`,
  faqAnswerMyAccount1:
    "Primul pas este să apeși butonul ÎNREGISTREAZĂ-TE din partea dreapta sus a site-ului pe versiunea desktop, respectiv dreapta jos pe versiunea de mobil. Apoi, va trebui să completezi toate câmpurile de înregistrare și să apeși butonul CONTINUĂ în fiecare din cei trei pași ai procesului de înregistrare.",
  // A question becomes a function as soon as it names the brand. Its arguments need not match
  // those of its answer: here the question takes only brandName, while the answer also needs
  // brandDomain.
  faqQuestionMyAccount2: (brandName: string) => `Cum îmi activez contul ${brandName}?`,
  // brandDomain must be a bare host name, because the text puts the scheme in front of it and the
  // documents path straight behind it; a value with its own scheme or a trailing slash would give
  // a malformed link. The same expression fills both the href and the visible text, and
  // supportMail is called twice for the same reason, so change both halves together. Both
  // parameters are strings, so swapping them still compiles and puts the name into the links.
  faqAnswerMyAccount2: (brandName: string, brandDomain: string) =>
    `După ce ai terminat procesul de înregistrare, vei primi un e-mail cu instrucțiuni despre cum să îți activezi contul. Iată cum îți activezi noul tău cont ${brandName}:\n<ul>\n<li>\n    Îți validezi adresa de e-mail accesând linkul de activare primit pe e-mail;\n</li>    \n<li>\n    Îți validezi identitatea încărcând o poză clară și lizibilă a actului tău de identitate: <a href="https://${brandDomain}/casier/documentele-mele">${brandDomain}/casier/documentele-mele</a>\n</li>\n</ul>\nÎn cazul în care nu ai primit e-mailul de validare, te rugăm să verifici toate folderele e-mailului tău (Inbox, Spam, Junk). Și nu uita, dacă ai nevoie de ajutorul nostru, ne poți scrie oricând la adresa <a href="mailto:${supportMail(brandDomain)}">${supportMail(brandDomain)}</a>`,
  faqQuestionMyAccount3: (brandName: string) => `Cum îmi pot închide profilul ${brandName}?`,
  // The support address is inserted as ordinary text here, without the mailto link used in the
  // activation answer. The text separates closing an account from deleting its data: personal data
  // stays stored until the legal term ends, so a rewording must not promise erasure.
  faqAnswerMyAccount3: (brandName: string, brandDomain: string) =>
    `Poți să îți închizi contul ${brandName} oricând trimițând solicitarea prin e-mail la adresa ${supportMail(brandDomain)}. Este bine să știi că datele tale personale nu vor fi șterse în cazul unei suspendări temporare a profilului sau în cazul închiderii acestuia. Acestea vor rămâne stocate până la termenul prevăzut de lege, în vederea unui eventual audit din partea autorităților competente.`,
  faqQuestionMyAccount4: "Ce înseamnă verificarea identității sau procedura KYC?",
  // The 30 days are counted from the first deposit, not from registration. The figure is only
  // wording in this sentence; nothing here calculates a deadline from it.
  faqAnswerMyAccount4: (brandName: string) =>
    `${brandName} se angajează să protejeze securitatea fiecărui cont creat, motiv pentru care îți solicităm o copie a cărții de identitate care să ateste autenticitatea contului tău în momentul înregistrării. Te informăm că ai la dispoziție 30 de zile din momentul în care ai efectuat prima depunere pentru a ne trimite copia cărții de identitate. În caz contrar, în conformitate cu prevederile legale, contul tău ${brandName} va fi închis până la finalizarea verificării contului de identitate.`,
  faqQuestionMyAccount5: "De ce trebuie să furnizez informațiile mele personale pentru înregistrare?",
  // The minimum age is mentioned without its number. The figure 18 stands in the fifth responsible
  // gaming pair, so a change of age is made there and this sentence can stay.
  faqAnswerMyAccount5: (brandName: string) =>
    `Identificarea unui jucător este necesară atât pentru efectuarea unei plăți, cât și pentru respectarea legislației în vigoare. Este esențial ca numele, prenumele și data nașterii să fie corecte, deoarece acestea vor confirma vârsta minimă de care ai nevoie pentru a te înregistra ca jucător pe ${brandName}. De asemenea, îți putem trimite pe e-mail noutăți despre promoțiile noastre.`,
  faqQuestionMyAccount6: "Datele mele personale sunt în siguranță?",
  // brandName opens the sentence, so it appears with exactly the capitalisation the caller passes.
  faqAnswerMyAccount6: (brandName: string) =>
    `${brandName} asigură confidențialitatea datelor și tranzacțiilor tuturor clienților săi. În acest sens, ne asigurăm că folosim cele mai noi tehnologii de securitate pentru a oferi un mediu de joc sigur. Procedurile noastre sunt riguroase și verificate în permanență.`,
  faqQuestionMyAccount7: "Cum procedez dacă îmi uit parola?",
  // Two ways to a new password are described: a reset link requested on the site, and a message to
  // support, which must come from the registered address and yields a temporary password to be
  // changed at the first login. The backtick literal lets straight and Romanian quotation marks
  // stand in the text without escaping.
  faqAnswerMyAccount7: (brandName: string, brandDomain: string) =>
    `Pentru a seta o nouă parolă, te rugăm să accesezi secțiunea "Conectare - Ți-ai uitat parola?” din pagina de start. Apoi introdu adresa de e-mail și apasă pe butonul „Trimite”. Pentru a-ți recupera parola este necesar să cunoști adresa de e-mail pe care ai folosit-o pentru a te înregistra pe ${brandName}. Apoi vei primi un link de resetare a parolei pe adresa ta de e-mail. Odată ce ai accesat acest link, te poți autentifica în contul tău ${brandName} folosind numele de utilizator/e-mail și parola. De asemenea, poți solicita resetarea parolei prin e-mail la ${supportMail(brandDomain)}. Te rugăm să reții că pentru această variantă este necesar să trimiți solicitarea folosind adresa pe care ai folosit-o pentru a te înregistra pe ${brandName}. Departamentul Suport Clienți îți va trimite o parolă temporară, pe care va trebui să o schimbi la prima autentificare.`,
  faqQuestionMyAccount8: "Cum procedez dacă îmi uit numele de utilizator?",
  // The recovery request has to come from the address used at registration, the same condition as
  // for a password reset by e-mail.
  faqAnswerMyAccount8: (brandName: string, brandDomain: string) =>
    `În cazul în care ți-ai uitat numele de utilizator, este bine să știi că îl poți găsi în e-mailul de confirmare a înregistrării contului tău ${brandName}. Dacă ai șters acest e-mail, te rugăm să ne trimiți la ${supportMail(brandDomain)} o solicitare de recuperare a numelui de utilizator, folosind adresa de e-mail pe care ai folosit-o în timpul procesului de înregistrare.`,
  faqQuestionMyAccount9: "Mă pot conecta în contul meu din altă țară?",
  // The country is fixed in the sentence and only the brand varies, so this answer holds just for
  // brands whose accounts are limited to Romania.
  faqAnswerMyAccount9: (brandName: string) =>
    `Conform reglementărilor în vigoare, poți folosi contul ${brandName} doar dacă te afli pe teritoriul României.`,
  faqQuestionMyAccount10: "Cum îmi pot schimba numele de utilizator?",
  faqAnswerMyAccount10:
    "Numele de utilizator este unic și nu poate fi schimbat. Fiecare nume de utilizator poate fi înregistrat o singură dată.",
  faqQuestionMyAccount11: "Cum îmi schimb adresa de e-mail folosită pentru înregistrarea contului?",
  // This one takes the domain alone, unlike its neighbours that start with brandName. Passing a
  // brand name would compile, yet it would reach both supportMail and the list item that names the
  // account by its domain. The request must be sent from the new address, not the old one. Line
  // breaks inside the backticks are part of the returned text.
  faqAnswerMyAccount11: (
    brandDomain: string,
  ) => `Te informăm că adresa de e-mail este unică și contul poate fi folosit de o singură persoană. Așadar, pentru a-ți putea schimba adresa de e-mail, este necesar să ne trimiți un e-mail, intitulat „Schimbare adresă de e-mail”, de la noua adresă de e-mail pe care dorești să o asociezi contului de joc, la ${supportMail(brandDomain)} care să includă:
<ol>
    <li>Datele tale personale (nume, prenume, nume de utilizator, data nașterii);</li>
    <li>Noua adresă de e-mail pe care dorești să o asociezi contului ${brandDomain};</li>
    <li>O fotografie clară, color, a actului tău de identitate.</li>
</ol>`,
  faqQuestionMyAccount12: "Unde pot vedea cât mai am de jucat pentru a finaliza un bonus CASINO pe care l-am accesat?",
  faqAnswerMyAccount12:
    "Pentru a vizualiza rulajul unui bonus pentru secțiunea CASINO, accesează-ți profilul, apoi secțiunea PROMOȚII, apoi BONUSURI ACTIVE. Acolo vei putea vedea toate bonusurile tale active și cât mai ai de rulat pentru fiecare dintre ele.",

  // Casino
  faqQuestionCasino1: "Am nevoie de un cont special pentru a putea juca în secțiunea CASINO?",
  // One account serves both sports betting and the casino, which is why the answer points readers
  // without one to the general registration form. The positions given, top right and top left,
  // describe the page layout and need editing if those links move.
  faqAnswerCasino1: (brandName: string) =>
    `Dacă ai un cont ${brandName}, te poți bucura și de oferta de pariuri sportive, și de jocurile din secțiunea CASINO. Încă nu ai cont? Accesează secțiunea ÎNREGISTREAZĂ-TE din partea dreapta sus a site-ului și completează formularul de înregistrare. După ce ți-ai creat contul, autentifică-te și accesează secțiunea CASINO din partea stânga sus a site-ului.`,
  faqQuestionCasino2: "Dacă nu am acces la un laptop pot accesa secțiunea CASINO de pe telefon?",
  faqAnswerCasino2:
    "Da, poți accesa secțiunea CASINO de pe telefonul mobil, însă trebuie să ții cont că unele jocuri nu vor fi disponibile.",
  faqQuestionCasino3: "Unde pot găsi informații despre oferte speciale și promoții CASINO?",
  // The brand appears three times, all from the one argument. The closing backtick sits on its own
  // line, so the returned string ends with a line break; this matters only to code that compares
  // or joins the raw text.
  faqAnswerCasino3: (
    brandName: string,
  ) => `Intră în contul tău ${brandName} și accesează secțiunea „PROMOȚII”. Vei fi direcționat către pagina de promoții ${brandName} unde vei putea găsi toate promoțiile eligibile la momentul căutării tale.
De asemenea, poți găsi informații despre bonusurile oferite de ${brandName} urmând pașii de mai jos:
<ol>
    <li> Click pe balanță sau pe numele de utilizator pentru a-ți accesa contul;</li>
    <li> Selectează secțiunea “Bonus” din fereastra deschisă.</li>
</ol>
`,
  faqQuestionCasino4: "Pot juca fără a paria pe bani reali?",
  faqAnswerCasino4: "Desigur! Poți juca orice slot din CASINO în versiunea DEMO, fără a folosi bani reali.",
  faqQuestionCasino5: "Există o miză minimă pentru jocurile CASINO?",
  faqAnswerCasino5: "Miza minimă pentru orice joc din secțiunea CASINO depinde de furnizor și de jocul ales.",

  // Responsible gaming
  faqQuestionResponsibleGaming1:
    "Cum procedez dacă vreau să iau o pauză din activitatea de joc pentru o perioadă limitată de timp?",
  // Button and menu names in quotation marks repeat what the player has to look for on screen, so
  // they should change together with the interface labels. The first steps, profile and then
  // personal information, are shared with the next answer.
  faqAnswerResponsibleGaming1: (brandName: string) => `Intră în contul tău ${brandName} și urmează pașii de mai jos:
<ul>
    <li>Accesează-ți profilul, apoi Informații Personale;</li>
    <li>Accesează secțiunea „Joc Responsabil”, apoi click pe „Vreau o pauză”;</li>
    <li>Selectează perioada pentru care vrei să iei o pauză (între 1 zi și 3 luni), apoi click pe „Vreau o pauză” și confirmă.</li>
    <li>Selectează durata perioadei de auto-excludere - 7 sau 14 zile.</li>
    <li>Confirmă apăsând OK.</li>
</ul>`,
  faqQuestionResponsibleGaming2: "Ce fac dacă vreau să îmi suspend definitiv contul?",
  // Follows the same path as the answer on taking a break, then branches at the additional options
  // entry, where the choice is six months or permanent. If the shared menu path changes, both
  // answers need the edit.
  faqAnswerResponsibleGaming2: (brandName: string) => `Intră în contul tău ${brandName} și urmează pașii de mai jos:
<ul>
    <li>Accesează-ți profilul, apoi Informații Personale;</li>
    <li>Accesează secțiunea „Joc Responsabil”, apoi click pe „Vreau o pauză”. Click pe „Mai multe opțiuni”, selectează perioada pentru care vrei să te auto-excluzi (6 luni sau permanent) și apoi confirmă.</li>
    <li>Confirmă autoexcluderea apăsând OK.</li>
</ul>`,
  faqQuestionResponsibleGaming3: "Pot să îmi setez o limită pentru depuneri?",
  // The three periods, daily, weekly and monthly, occur twice: in the last list item and again in
  // the sentence after the list. Adding or dropping a period means changing both places.
  faqAnswerResponsibleGaming3: (
    brandName: string,
  ) => `Da, poți să îți setezi o limită pentru depuneri urmând pașii de mai jos:
<ul>
    <li>Intră în contul tău ${brandName};</li>
    <li>Accesează-ți profilul, apoi „Informații personale”, apoi meniul „Joc Responsabil”;</li>
    <li>Accesează secțiunea „Limite”, unde poți ajusta limitele zilnice / săptămânale / lunare de depunere la sumele dorite.</li>
</ul>
Este bine să știi că aceste limite pot fi setate pentru o zi, o săptămână sau o lună.`,
  faqQuestionResponsibleGaming4: "Cum îmi dau seama că am devenit dependent de jocuri de noroc?",
  // responsibleGamingProgrammeAddress is an imported value rather than a function of the domain,
  // so every brand shows the same address, whereas supportMail gives one per domain. The sentence
  // states founding membership for whatever brandName is passed, so it has to be true of each
  // brand that uses this text.
  faqAnswerResponsibleGaming4: (brandName: string) =>
    `Pentru a preveni dependența de jocuri de noroc, ${brandName} este membru fondator al programului „Joc responsabil”. Astfel, în pagina de start a site-ului, vei găsi secțiunea „Joc responsabil”. Accesează această pagină și vei fi redirecționat către ${responsibleGamingProgrammeAddress} unde vei putea găsi mai multe informații pe această temă. De asemenea, poți face un test simplu ca să afli dacă ai o problemă cu jocurile de noroc.`,
  faqQuestionResponsibleGaming5: "Pot să îmi fac cont chiar dacă nu am împlinit 18 ani?",
  // The limit of 18 is written out here and again in the question above, which is a plain string;
  // the two have to change together.
  faqAnswerResponsibleGaming5: (brandName: string) => `${brandName} nu acceptă jucători sub vârsta de 18 ani.`,

  // Deposits
  faqQuestionDeposit1: "Cum fac o depunere?",
  faqAnswerDeposit1:
    "Intră în cont și accesează secțiunea Depunere din partea dreapta sus a site-ului și selectează o metodă de depunere. Important: pentru a face o primă depunere este necesar să îți înregistrezi cardul bancar ca metodă de plată.",
  faqQuestionDeposit2: "Care sunt metodele de plată acceptate?",
  // cageCode comes before brandName here, and since both are strings a swap is not caught by the
  // compiler. The nouns carry the definite plural because the brand follows directly: PLV gives
  // "Direct în locațiile" plus the brand. This is the one table with its own TNL entry, so
  // replacing it with a table from another answer would lose that wording.
  faqAnswerDeposit2: (cageCode: string, brandName: string) => `Metodele de plată acceptate pe ${brandName} sunt:
<ul>
    <li>Card de debit (ex: Visa Debit);</li>
    <li>Card de credit (Visa, MasterCard, Maestro);</li>
    <li>Portofel electronic (ex: Skrill, Neteller, Aircash);</li>
    <li>Vouchere PaySafeCard și Abon;</li>
    <li>Direct în ${select(cageCode, { TNL: "sălile", PLV: "locațiile", OMBT: "săli de jocuri", other: "agențiile" })} ${brandName}.</li>
</ul>`,
  faqQuestionDeposit3: "Ce fac dacă am probleme în timpul depunerii?",
  // Needs only the domain, because the brand is not named. The closing request asks the player to
  // say that the deposit failed, which sets this message apart from the matching one for
  // withdrawals.
  faqAnswerDeposit3: (brandDomain: string) =>
    `Te rugăm să contactezi departamentul Suport Clienți folosind adresa de e-mail ${supportMail(brandDomain)}. Trimite-ne la această adresă o captură de ecran cu eroarea apărută și menționează că depunerea nu s-a efectuat.`,
  faqQuestionDeposit4: "Pot face o depunere prin transfer bancar?",
  faqAnswerDeposit4: "Această metodă de depunere nu este disponibilă.",
  faqQuestionDeposit5: "Cum fac o depunere folosind PaySafeCard?",
  // The code length of 16 characters is stated as a fact of the voucher. The acceptance box comes
  // before the deposit button in the steps, so keep that order when rewording.
  faqAnswerDeposit5: (brandName: string) =>
    `Intră în contul tău ${brandName} și accesează opțiunea Depunere din partea dreapta sus a paginii. Apoi selectează Depunere PaySafeCard și introdu suma pe care vrei să o depui. Completează cu atenție codul de 16 caractere PaySafeCard și bifează căsuța „Da, accept Termenii și Condițiile”, apoi apasă butonul DEPUNE pentru a efectua depunerea dorită.`,
  faqQuestionDeposit6: "Cum fac o depunere prin Skrill?",
  // Here the method is chosen first, then the amount, and the player confirms on the payment
  // provider's own page after being redirected.
  faqAnswerDeposit6: (brandName: string) =>
    `Intră în contul tău ${brandName} și apasă butonul DEPUNERE din partea dreapta sus a paginii. Selectează metoda de plată Skrill și introdu suma pe care vrei să o depui. Vei fi redirecționat către pagina Skrill unde, după ce te autentifici, confirmi depunerea.`,
  faqQuestionDeposit7: "Cum fac o depunere prin Neteller?",
  // Unlike the previous method, no redirect is mentioned: the account identifier, the
  // authentication code and the amount are all entered in the deposit form itself.
  faqAnswerDeposit7: (brandName: string) =>
    `Intră în contul tău ${brandName} și apasă butonul DEPUNERE din partea dreapta sus a paginii. Apoi selectează metoda Neteller și completează cu atenție fiecare câmp. Apoi, după ce ai introdus adresa de e-mail sau numele de utilizator Neteller, codul de autentificare și suma dorită, apasă pe DEPUNERE.`,
  faqQuestionDeposit8: "Cum fac o depunere prin TopPay?",
  // The order is reversed compared with the two answers before it: amount first, then method. The
  // deposit is completed away from the site, by showing the generated QR code at a terminal or to
  // an agent.
  faqAnswerDeposit8: (brandName: string) =>
    `Intră în contul tău ${brandName} și accesează butonul DEPUNERE din partea dreapta sus a paginii. Apoi alege suma pe care vrei să o depui și selectează metoda TopPay. Generează-ți codul QR și prezintă-l la orice terminal sau agent TopPay.`,
  // The question itself depends on cageCode, so it must be called with the same code as its
  // answer; otherwise the heading could speak of agencies while the text below speaks of
  // locations.
  faqQuestionDeposit9: (cageCode: string, brandName: string) =>
    `Cum fac o depunere în ${select(cageCode, { PLV: "locațiile", OMBT: "săli de jocuri", other: "agențiile" })} ${brandName}?`,
  // The nouns are singular here because they follow "orice": PLV gives "orice locație", where the
  // question above has the plural "locațiile". Tables therefore cannot be swapped between the two,
  // even though their keys are the same.
  faqAnswerDeposit9: (cageCode: string, brandName: string) =>
    `Dacă preferi această metodă de depunere, vino în orice ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} ${brandName}. Ca să poți face depunerea, este necesar să ai actul de identitate la îndemână. Va trebui să-i comunici operatorului numele de utilizator, adresa de e-mail a contului și suma pe care vrei să o depui. Astfel, vei putea să îți alimentezi contul ${brandName} instant cu suma dorită`,
  faqQuestionDeposit10: "Care este limita minimă / maximă a unei depuneri?",
  faqAnswerDeposit10:
    "Suma minimă pentru o depunere este de 10 lei pentru depuneri cash și 20 de lei pentru depuneri online iar suma maximă care poate fi depusă folosind toate metodele disponibile este 45.000 de lei.",
  faqQuestionDeposit11: "Cum procedez dacă vreau să modific cardul deja înregistrat cu un alt card?",
  // Replacing a card is described as registering another one through the deposit screen, which
  // fits the first deposit answer, where a card is registered before the first deposit.
  faqAnswerDeposit11: (brandName: string) =>
    `Intră în contul tău ${brandName} și accesează butonul DEPUNERE din partea dreapta sus a paginii. Apoi selectează metoda de depunere prin card și înregistrează cardul pe care vrei să îl folosești pentru depuneri.`,
  // Both halves of this pair are functions of brandName alone, so the two can be called with the
  // same argument.
  faqQuestionDeposit12: (brandName: string) =>
    `Ce monedă pot folosi pentru a face o depunere în contul meu ${brandName}?`,
  // Lei is the only currency offered, and the limits quoted in other answers are written in lei
  // with no conversion. The amounts follow Romanian grammar: "1 leu", "10 lei", but "20 de lei"
  // and "45.000 de lei". Changing a figure may thus mean adding or removing "de", and the dot
  // separates thousands, not decimals.
  faqAnswerDeposit12: (brandName: string) => `Poți efectua depuneri pe ${brandName} doar în LEI.`,
  faqQuestionDeposit13: "Unde pot să îmi găsesc numărul de card?",
  faqAnswerDeposit13: "Numărul de card se află pe partea din față a cardului bancar și este format din 16 cifre.",
  faqQuestionDeposit14: "Ce este codul CVV2?",
  faqAnswerDeposit14:
    "Codul CVV2 se află pe verso-ul cardului și este format din 3 cifre. Acest cod este folosit de asemenea pentru plăți online, fiind considerat o măsură de siguranță.",

  // Withdrawals
  faqQuestionWithdrawal1: (brandName: string) => `Cum procedez dacă vreau să fac o retragere de pe ${brandName}?`,
  // Covers two routes: to a card, which needs the amount and card number, and to premises, which
  // needs the amount and a chosen pickup place. The article "într-o" is feminine singular, so
  // every noun in the table must be too: "locație", "sală" and "agenție" all fit, while a
  // masculine or neuter noun would need "într-un".
  faqAnswerWithdrawal1: (cageCode: string, brandName: string) =>
    `Intră în contul tău ${brandName} și apasă pe balanță. Aici vei găsi opțiunea RETRAGERE. Introdu suma pe care vrei să o retragi și numărul cardului, apoi apasă pe RETRAGE. Dacă vrei să faci o retragere într-o ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} ${brandName}, introdu suma pe care dorești să o retragi și alege locația de unde vrei să ridici banii. Nu uita să apeși pe RETRAGERE astfel încât tranzacția să poată fi aprobată.`,
  faqQuestionWithdrawal2: "Care sunt metodele de plată acceptate?",
  // This list differs from the one for deposits: there are no separate vouchers, and the prepaid
  // card is counted among the electronic wallets. Adding a method to one list does not add it to
  // the other.
  faqAnswerWithdrawal2: (cageCode: string, brandName: string) => `Metodele de plată acceptate pe ${brandName} sunt:
<ul>
<li>Card de debit (ex: Visa Debit);</li>
<li>Card de credit (Visa, MasterCard, Maestro);</li>
<li>Portofel electronic (ex: Skrill, Neteller, Aircash, PaySafeCard);</li>
<li>Direct în ${select(cageCode, { PLV: "locațiile", OMBT: "săli de jocuri", other: "agențiile" })} ${brandName}.</li>`,
  // A second answer to faqQuestionWithdrawal2, with the same parameters and the same methods; it
  // differs in marking payment at the premises as coming soon, "(în curând)". There is no separate
  // question key for it, so a new withdrawal method has to be entered in both answers.
  faqAnswerWithdrawal2CashDeskNotEnabled: (
    cageCode: string,
    brandName: string,
  ) => `Metodele de plată acceptate pe ${brandName} sunt:
<ul>
<li>Card de debit (ex: Visa Debit);</li>
<li>Card de credit (Visa, MasterCard, Maestro);</li>
<li>Portofel electronic (ex: Skrill, Neteller, Aircash, PaySafeCard);</li>
<li>Direct în ${select(cageCode, { PLV: "locațiile", OMBT: "săli de jocuri", other: "agențiile" })} ${brandName}. (în curând)</li>`,
  faqQuestionWithdrawal3: "Am întâmpinat probleme în timpul retragerii. Ce fac în acest caz?",
  // Mirrors the deposit problem answer and likewise takes only the domain, but asks the player to
  // state that the withdrawal did not go through.
  faqAnswerWithdrawal3: (brandDomain: string) =>
    `Dacă întâmpini orice fel de probleme în timpul procesului de retragre, te rugăm să iei legătura cu departamentul Suport Clienți folosind adresa de e-mail ${supportMail(brandDomain)}. Trimite-ne la această adresă o captură de ecran cu problema apărută și menționează că retragerea nu s-a efectuat.`,
  faqQuestionWithdrawal4: "Care este limita minimă / maximă pentru o retragere?",
  // Takes cageCode alone, since no brand follows the noun. That is also why the forms are
  // indefinite: PLV gives "în locații", not "în locațiile". The limits of 50 and 100.000 lei are
  // fixed wording for all methods and are separate from the deposit limits of 10, 20 and 45.000
  // lei; nothing here enforces them.
  faqAnswerWithdrawal4: (cageCode: string) =>
    `În cazul retragerilor pe un card de credit, de debit, într-un portofel electronic sau în ${select(cageCode, { PLV: "locații", OMBT: "săli de jocuri", other: "agenții" })}, limita minimă de retragere este 50 de lei. În ceea ce privește limita maximă de retragere, aceasta ajunge la suma de 100.000 de lei pentru toate metodele de retragere.`,
  faqQuestionWithdrawal5: "Cât timp durează până retragerea este procesată?",
  // Gives three different times: 2 to 5 working days for cards, instant for the named wallets, and
  // at most 48 hours after confirmation for cash pickup. The brand appears only at the start, so
  // the noun chosen by select ends the last sentence and is followed directly by the full stop.
  faqAnswerWithdrawal5: (cageCode: string, brandName: string) =>
    `Perioada de procesare a unei retrageri din contul ${brandName} variază în funcție de metoda de plată folosită. De exemplu, o retragere efectuată către un card de credit sau debit durează între 2 și 5 zile lucrătoare din cauza procedurilor bancare, în timp ce o retragere efectuată prin Skrill, Neteller sau PaySafeCard are loc instant. De asemenea, poți retrage suma dorită în maximum 48 de ore de la confirmarea tranzacției din orice ${select(cageCode, { PLV: "locație", OMBT: "salăl de joc", other: "agenție" })}.`,
  faqQuestionWithdrawal6: "Tranzacțiile/datele mele personale sunt în siguranță?",
  // Close in subject to the sixth account answer on personal data but worded separately, so a
  // change in what is promised about confidentiality has to be made in both.
  faqAnswerWithdrawal6: (brandName: string) =>
    `Pentru noi, confidențialitatea datelor tale este extrem de importantă și este elementul cheie pe care l-am luat în considerare pentru dezvoltarea platformei ${brandName}. Te asigurăm că respectăm cele mai înalte standarde de siguranță.`,
  faqQuestionWithdrawal7: "Pot întâmpina dificultăți când fac o retragere?",
  faqAnswerWithdrawal7:
    "Atâta timp cât suma solicitată pentru retragere este disponibilă în balanță, nu ar trebui să întâmpini nicio dificultate. De asemenea, recomandăm să efectuezi retragerea folosind aceeași metodă de plată ca la depunere. Dacă ai un bonus activ, este necesar să îndeplinești mai întâi condițiile de rulaj ale acestuia.",
  faqQuestionWithdrawal8: "Pot modifica sau anula retragerea dacă am efectuat-o deja?",
  faqAnswerWithdrawal8:
    "Da, ai posibilitatea de a anula o retragere doar dacă tranzacția este încă în așteptare și nu a fost procesată de către Departamentul Plăți.",
  faqQuestionWithdrawal9: "Cum pot afla starea retragerii mele?",
  faqAnswerWithdrawal9:
    "Intră în contul tău și dă clic pe balanță. Aici ai disponibilă opțiunea RETRAGERI ÎN AȘTEPTARE. Accesează această rubrică astfel încât să vezi starea retragerilor tale.",

  // Bets
  faqQuestionBets1: (brandName: string) => `Pe ce sporturi pot paria la ${brandName}?`,
  faqAnswerBets1: `Oferta de pariuri este bogată, astfel încât vei avea posibilitatea de a paria pe o gamă largă de evenimente sportive.
În acest moment avem în ofertă peste 80 de sporturi și sute de competiții sportive. Poți paria pe sporturi cunoscute, precum fotbal, tenis, baschet sau handbal, dar și pe sporturi mai puțin cunoscute, precum darts, snooker sau floorball. În secțiunea LIVE poți plasa pariuri în timp ce evenimentele se desfășoară.`,
  faqQuestionBets2: "Cum plasez un pariu?",
  // These steps match those for live bets except for the first, which opens the Sport section. The
  // advice to check the balance comes after the list although it applies before a slip is created,
  // so it should not become a final numbered step.
  faqAnswerBets2: (brandName: string) => `Intră în contul tău ${brandName} și urmează pașii de mai jos:
<ol>
    <li>Accesează secțiunea Sport din partea stânga sus a site-ului;</li>
    <li>Găsește evenimentele dorite în ofertă sau folosind căutarea;</li>
    <li>Selectează cotele pe care vrei să pariezi;</li>
    <li>Biletul tău apare în partea dreapta sus a site-ului;</li>
    <li>Introdu miza și plasează pariul apăsând pe „PARIAZĂ ACUM”.</li>
</ol>
Înainte de a crea un bilet, este bine să te asiguri că suma pe care dorești să o pariezi este disponibilă în balanța ta.`,
  faqQuestionBets3: "Cum pot să plasez un pariu LIVE?",
  // Repeats the steps of the previous answer with the live section as its starting point, so a
  // change to the slip or the bet button has to be copied here. The addition at the end is
  // specific to live bets: odds can move while the event is being played.
  faqAnswerBets3: (brandName: string) => `Intră în contul tău ${brandName} și urmează pașii de mai jos:
<ol>
    <li>Accesează secțiunea „LIVE” din partea stânga sus a site-ului;</li>
    <li>Găsește evenimentele dorite în ofertă sau folosind căutarea;</li>
    <li>Selectează cotele pe care vrei să pariezi;</li>
    <li>Biletul tău apare în partea dreapta sus a site-ului;</li>
    <li>Introdu miza și plasează pariul apăsând pe „PARIAZĂ ACUM”.</li>
</ol>
Înainte de a plasa un pariu LIVE, este bine să te asiguri că suma pe care dorești să o pariezi este disponibilă în balanța ta. De asemenea, este bine să știi că pentru categoria LIVE, cotele evenimentelor pot fluctua în funcție de evoluția respectivului eveniment sportiv.`,
  faqQuestionBets4: "Pot combina pe același bilet pariuri pre-match și pariuri live?",
  faqAnswerBets4:
    "Nu, nu poți combina pariuri pre-match (evenimente care încă nu au început) și pariuri live (evenimente în desfășurare) pe același bilet.",
  faqQuestionBets5: "Am primit un bonus sport. Ce e un bonus sport?",
  faqAnswerBets5:
    "Dacă ai primit un bonus sport, înseamnă că vei putea plasa pariuri fără să folosești bani din balanța reală. Te rugăm să ții cont că orice bonus sport este supus unor termeni și condiții și are o dată de expirare.",
  faqQuestionBets6: "Am primit un bonus sport. Cum îl folosesc?",
  faqAnswerBets6:
    "Bonusurile Sport vor fi disponibile în contul tău și le vei putea folosi pentru a paria pe evenimente sportive. Poți să verifici valoarea bonusului precum și condițiile acestuia în secțiunea „Bonusuri active”.",
  faqQuestionBets7: "Cum aflu dacă pariurile mele sunt câștigătoare?",
  // Names two places to look: the game history under the account, reached through the balance or
  // the user name, and a separate betting history in the Sport section, which shows the state of
  // each bet placed.
  faqAnswerBets7: (
    brandName: string,
  ) => `Intră în contul tău ${brandName} și accesează balanța din partea dreapta sus a site-ului. Apoi, urmează pașii de mai jos:
<ol>
    <li>Click pe balanță sau pe numele de utilizator;</li>
    <li>Accesează „Contul meu”, apoi „Istoric Jocuri”.</li>
</ol>
De asemenea, în secțiunea Sport găsești „Istoric Pariuri”, unde poți vedea starea fiecărui pariu plasat.`,
  faqQuestionBets8: "Care este miza minimă pentru un pariu?",
  faqAnswerBets8: "Când plasezi orice pariu, ține cont că miza minimă este 1 leu.",
  faqQuestionBets9: "Ce este un pariu de tip handicap?",
  faqAnswerBets9:
    "Pariul de tip handicap îți permite să pariezi pe rezultatul final al unui meci, dar aplicând un dezavantaj de (-1), (-2), (-3), (-4) goluri echipei pe care pariezi. Prelungirile nu sunt luate în considerare. Toate pariurile vor fi considerate nule în caz de întrerupere a meciului.",
  faqQuestionBets10: "Ce înseamnă opțiunea Cash-Out?",
  faqAnswerBets10:
    "Opțiunea de Cash-out îți permite să încasezi înainte de finalul meciului o parte din câștigul posibil, dacă rezultatul ți-e favorabil. Suma pe care o poți primi făcând Cash-out este calculată în funcție de șansele reale ale biletului tău. Opțiunea este disponibilă atât pentru pariurile simple, cât și pentru cele multiple.",
};

/**
 * The object is the module's sole export, so its keys are what importing code depends on: renaming
 * a key or reordering a function's string parameters affects every place that uses it, and a
 * reordering would not show up as a type error.
 */
export default ro;
