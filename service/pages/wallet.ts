import { readFileSync } from 'node:fs';
import type { FastifyRequest } from 'fastify';
import { inLanguage, translateFor } from '../language';
import { getOtherOutcomes, outcomeTexts, type WalletKind } from '../payment/walletKinds';
import { emoji } from '../pictures/pictures';

type Asked = {
  readonly kind: WalletKind;
  readonly token: string;
  readonly title: string;
  readonly amount: number;
  readonly balance: number;
  readonly cardNo?: string;
  readonly isDomestic: boolean;
};

const script = readFileSync(new URL('./wallet.js', import.meta.url), 'utf8');
const style = readFileSync(new URL('./wallet.css', import.meta.url), 'utf8');

const words = {
  tag: inLanguage('vi', 'en'),
  toSave: inLanguage('Lưu thẻ với ZORBIN', 'Save a card with ZORBIN'),
  saveText: inLanguage(
    'Bạn chưa phải trả gì. Lần sau bạn thanh toán bằng thẻ này mà không cần nhập lại.',
    'You pay nothing now. Next time this card is there already.',
  ),
  saveCard: inLanguage('Lưu thẻ', 'Save this card'),
  cardNumber: inLanguage('Số thẻ', 'Card number'),
  expiry: inLanguage('Hết hạn', 'Valid thru'),
  toPay: inLanguage('Thanh toán cho ZORBIN', 'Pay ZORBIN'),
  toLink: inLanguage('Liên kết với ZORBIN', 'Link with ZORBIN'),
  linkText: inLanguage('ZORBIN sẽ được thanh toán từ ví này mà không cần mở ví.', 'ZORBIN may then be paid from this wallet without opening it.'),
  balance: inLanguage('Số dư', 'Balance'),
  pay: inLanguage('Thanh toán', 'Pay'),
  link: inLanguage('Đồng ý liên kết', 'Link this wallet'),
  cancel: inLanguage('Hủy', 'Cancel'),
  others: inLanguage('Thử cách khác', 'Try how else it can end'),
  back: inLanguage('Về ZORBIN', 'Back to ZORBIN'),
};

/** Any other number works too. */
const testCards = { IC: '4000 1234 5678 2468', DC: '9704 1234 5678 1357' };

const toHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
const toPrice = (amount: number) => `${amount.toLocaleString('vi')}đ`;

/** The page that imitates a wallet's own app. */
export function drawWallet(request: FastifyRequest, { kind, token, title, amount, balance, cardNo, isDomestic }: Asked) {
  const say = translateFor(request, words) as Record<keyof typeof words, string>;
  const isLink = amount === 0;
  const link = kind.card
    ? { title: say.toSave, text: say.saveText, button: say.saveCard }
    : { title: say.toLink, text: say.linkText, button: say.link };
  const number = cardNo
    ? `<b>${toHtml(cardNo)}</b>`
    : `<input inputmode="numeric" autocomplete="off" value="${testCards[isDomestic ? 'DC' : 'IC']}">`;
  const card =
    kind.card && kind.card !== 'phone'
      ? `<label class="card"><i></i><small>${say.cardNumber}</small>${number}<small>${say.expiry} 12/31</small></label>`
      : '';
  const others = getOtherOutcomes(kind).map((outcome) => {
    const [picture, text] = outcomeTexts[outcome];
    return `<button data-outcome="${outcome}"><img src="${emoji(picture)}" alt="">${translateFor(request, text)}</button>`;
  });
  return `<!doctype html>
<html lang="${say.tag}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${kind.name}</title>
<link rel="icon" href="${emoji('👛')}">
<link rel="stylesheet" href="/fonts/roboto/400.css">
<link rel="stylesheet" href="/fonts/roboto/500.css">
<style>:root { --top: ${kind.colours[0]}; --bottom: ${kind.colours[1]} }
${style}</style>
<body data-wallet="/wallets/${token}">
<header><b>${kind.letter}</b><h1>${kind.name}</h1></header>
<main>
  <section class="bill">
    <p>${isLink ? `<b>${link.title}</b>` : say.toPay}</p>
    ${isLink ? '' : `<strong>${toPrice(amount)}</strong>`}
    <p class="title">${isLink ? link.text : toHtml(title)}</p>
    ${isLink || kind.card ? '' : `<dl><dt>${say.balance}</dt><dd>${toPrice(balance)}</dd></dl>`}
  </section>
  ${card}
  <button class="main" data-outcome="paid">${isLink ? link.button : `${say.pay} ${toPrice(amount)}`}</button>
  <button class="quiet" data-outcome="cancelled">${say.cancel}</button>
  ${isLink ? '' : `<section class="others"><h2>${say.others}</h2>${others.join('')}</section>`}
</main>
<dialog><i></i><p></p><button class="main">${say.back}</button></dialog>
<script>${script}</script>`;
}
