/*
 * Builds the HTML of a simulated payment: the checkout, its terms, the bank's confirmation and the
 * card scheme's frame around it. Buttons carry their outcome in data-answer, and one click
 * listener in the shared script posts it to the token's address under /pay, then follows the
 * address that comes back. The bank page holds the same script, so an answer can be given there as
 * well as on the checkout. What is typed into the fields is not sent; only the pressed button's
 * answer goes out.
 */
import { html, htmlPage, Markup } from "../../core";
import { toLei } from "../../domain/ledger";
import type { Checkout } from "../../domain/payments/checkouts";
import type { Instrument } from "../../domain/payments/instruments";
import { checks } from "../../domain/payments/payment-rules";

/**
 * All four pages use this sheet, and challengePage adds a rule behind it to drop the padding. The
 * #app-modal rule sets no display, because the notice starts hidden by its inline style and the
 * script turns that to block.
 */
const style = `body{display:grid;gap:12px;max-width:440px;margin:auto}
header{display:flex;align-items:center;justify-content:space-between}h1{margin:0;font-size:17px}small{color:#5b6577}
main{display:grid;gap:12px;padding:16px;border-radius:12px;background:#fff;box-shadow:0 1px 4px #0002}
.sum{display:flex;align-items:baseline;justify-content:space-between;margin:0}.sum b{font-size:22px}
.fields{display:grid;grid-template-columns:1fr 1fr;gap:8px}.fields label:first-child{grid-column:1/-1}
label{display:grid;gap:2px;font-size:12px;color:#5b6577}input{width:100%;font-size:15px}
main>button{font-weight:600}.plain,details button{background:none;color:#24406f}
summary{padding:12px 0;color:#5b6577}details button{display:block;width:100%;margin-bottom:6px;border:1px solid #b9c0cc;font-size:13px;overflow-wrap:anywhere}
a{color:#24406f}iframe{width:100%;height:280px;border:0}
#app-modal{position:fixed;inset:0;place-content:center;padding:24px;background:#fff;font-size:20px;text-align:center;color:#1d7a3c}`;

/**
 * Needs a main element in the page, which it makes inert while the answer is on its way. A failed
 * request, or a reply that is no JSON, becomes an empty object, so the address is missing and main
 * is unlocked again. An app-modal notice replaces the move to the address only when the reply says
 * isPaid.
 */
const script = (token: string) =>
  new Markup(`<script>
async function answer(answer) {
  document.querySelector("main").inert = true;
  const headers = { "content-type": "application/json" };
  const asked = fetch("/pay/${token}", { method: "POST", headers, body: JSON.stringify({ answer }) });
  const { address, isPaid } = await asked.then((response) => response.json()).catch(() => ({}));
  // Without an answer the player may press again.
  if (!address) return void (document.querySelector("main").inert = false);
  const notice = document.getElementById("app-modal");
  if (notice && isPaid) notice.style.display = "block";
  else location.href = address;
}
function challenge() {
  document.querySelector("main").innerHTML = '<iframe title="3-D Secure" src="/pay/${token}/challenge"></iframe>';
}
addEventListener("click", ({ target }) => target.dataset.answer && answer(target.dataset.answer));
</script>`);

/**
 * The id falls back to the label; of the fields here, only the CVV passes its own, cc_cvv2.
 */
const input = (label: string, value: string, id = "") =>
  html`<label>${label}<input id="${id || label}" value="${value}" autocomplete="off" /></label>`;

/**
 * Picks the fields by the instrument's type: a code for a voucher, three fields for a card, and
 * for any other type an account filled with the player's email.
 */
function fieldsOf({ type }: Instrument, email: string) {
  if (type === "Voucher") return [input("Codul voucherului", "0000 1111 2222 3333")];
  if (type !== "CreditCard") return [input("Cont", email)];
  return [input("Numărul cardului", "4111 1111 1111 1111"), input("Expiră", "12/30"), input("CVV", "123", "cc_cvv2")];
}

/**
 * The label is for the player, the answer for the server: "Banca refuză" on the button posts
 * "decline".
 */
const choice = (answer: string, label: string) => html`<button data-answer="${answer}">${label}</button>`;

/** Looks like a payment page, and offers every way in which a real one ends. */
export function checkoutPage({ direction, instrument, bani, player }: Checkout, token: string) {
  const isDeposit = direction === "deposit";
  const name = instrument.type === "CreditCard" ? "Plată cu cardul" : instrument.name;
  const sum = `${toLei(bani).toFixed(2)} RON`;
  // This is false unless the checkout is a deposit through aircash. With the notice in the page, a
  // paid answer shows it and the page stays; an unpaid one still goes to its address.
  const aircashNotice =
    isDeposit &&
    instrument.channel === "aircash" &&
    html`<div id="app-modal" style="display:none"><p id="app-modal-text">Tranzacție finalizată cu succes</p></div>`;
  // The script comes first, so that no button shows before it works.
  const body = html`${script(token)}
    <header>
      <h1>${isDeposit ? name : `Retragere · ${instrument.name}`}</h1>
      <small>Conexiune securizată</small>
    </header>
    <main>
      <p class="sum">${isDeposit ? "De plată" : "De retras"} <b>${sum}</b></p>
      <div class="fields">${fieldsOf(instrument, player.email)}</div>
      ${choice("confirm", isDeposit ? `Plătește ${sum}` : "Confirmă retragerea")}
      <button class="plain" data-answer="cancel">Anulează</button>
    </main>
    <a href="/pay/${token}/terms">Termeni și condiții</a>
    <details>
      <summary>Alte rezultate (pagină de test)</summary>
      ${choice("decline", "Banca refuză")} ${Object.values(checks[direction]).map((check) => choice(check, check))}
      ${choice("payment-completed", "Se încheie fără rezultat")}
      ${choice("about:blank", "Se încheie pe o pagină goală")}
      <button onclick="window.open('/pay/${token}/bank')">Confirmare în fereastra băncii</button>
      <button onclick="challenge()">Confirmare 3-D Secure în pagină</button>
      <button onclick="window.open('/pay/${token}/bank', '_blank', 'noopener')">Confirmare în aplicația băncii</button>
      <button onclick="top.postMessage('refreshPage', '*')">Cere reîncărcarea</button>
    </details>
    ${aircashNotice}`;
  return htmlPage(name, body, style);
}

export function termsPage(token: string) {
  // Gives no answer and needs no script: the link opens the same checkout again by its token.
  const body = html`<h1>Termeni și condiții</h1>
    <p>Suma este încasată o singură dată. Datele de plată nu ajung la comerciant.</p>
    <a href="/pay/${token}">Continuă plata</a>`;
  return htmlPage("Termeni și condiții", body, style);
}

/** It knows nothing of who has opened or framed it, and ends on the return address. */
export function bankPage(token: string) {
  // There is no app-modal here, so an answer moves this very window or frame to the return
  // address, and the checkout that opened it stays where it is. The resend link only loads the
  // page again, since the route hands over nothing but the token.
  const body = html`<main>
      <h1>Confirmă plata</h1>
      ${choice("confirm", "Confirmă")} ${choice("decline", "Refuză")}
      <a href="/pay/${token}/bank?resent">Trimite codul din nou</a>
    </main>
    ${script(token)}`;
  return htmlPage("3-D Secure", body, style);
}

/** The card scheme's page, which in turn frames the bank's. */
export const challengePage = (token: string) =>
  htmlPage("3-D Secure", html`<iframe title="Banca" src="/pay/${token}/bank"></iframe>`, `${style}body{padding:0}`);
