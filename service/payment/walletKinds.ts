import { type InLanguage, inLanguage } from '../language';

/** The results that can be chosen on a wallet's page. */
export type Outcome = 'paid' | 'refused' | 'cancelled' | 'poor' | 'expired' | 'open' | 'late' | 'twice' | 'silent';

/** How a wallet tells the app the result: by a link, an event of its kit, or the address of its last page. */
export type WalletReport = { readonly kind: 'link' | 'EventPayZalo' | 'PaymentBack' | 'address'; readonly data: unknown };

/** `callbacks` are the addresses that the app has given the wallet for the way back. */
type WalletPayment = { readonly id: string; readonly amount: number; readonly token: string; readonly callbacks: Readonly<Record<string, string>> };
type Codes = { readonly paid: string | number } & Readonly<Partial<Record<Outcome, string | number>>>;

export type WalletKind = {
  readonly name: string;
  /** The colours of its page. */
  readonly colours: readonly [top: string, bottom: string];
  readonly letter: string;
  /** The scheme of the links that open it on a phone. */
  readonly scheme?: string;
  /** The cards that can be entered on its page: international or domestic ones. Apple Pay needs no entry. */
  readonly card?: 'IC' | 'DC' | 'phone';
  /** Its code for each result. Without codes it always returns in the same way. */
  readonly codes?: Codes;
  readonly createReport: (payment: WalletPayment, code?: string | number) => WalletReport;
};

export type CardMethod = 'CARD' | 'ONEPAY_CC' | 'ONEPAY_AP' | 'ZALOPAY_NAPAS';
export type WalletMethod = 'MOMO' | 'ZALO' | 'VNP' | 'VNPW' | 'APPOTA' | 'VTP' | CardMethod;

/** A card gateway reports the result in the address of its last page. */
const returnTo = (page: string, result: Readonly<Record<string, string | number | undefined>>): WalletReport => {
  const known = Object.entries(result).flatMap(([key, value]) => (value === undefined ? [] : [[key, String(value)]]));
  return { kind: 'address', data: `${page}${page.includes('?') ? '&' : '?'}${new URLSearchParams(known)}` };
};
const RESULT_PAGE = '/pages/app/paymentResult.html';

const onePay = {
  codes: { paid: '0', refused: '1', cancelled: '99', poor: '5', expired: '4', open: '0' },
  createReport: ({ id, amount }: WalletPayment, code?: string | number) =>
    returnTo(RESULT_PAGE, { vpc_TxnResponseCode: code, vpc_TransactionNo: id, vpc_Amount: amount * 100, vpc_Version: 2 }),
};

const cardRefusals: Readonly<Record<string, InLanguage>> = {
  PG_ER1: inLanguage('Ngân hàng từ chối thẻ này.', 'Your bank refuses this card.'),
  PG_ER2: inLanguage('Bạn đã hủy thanh toán.', 'You have cancelled the payment.'),
  PG_ER3: inLanguage('Thẻ không đủ số dư.', 'There isn’t enough money on this card.'),
  PG_ER4: inLanguage('Đã hết thời gian thanh toán.', 'The time to pay is over.'),
};

const cardKinds: Readonly<Record<CardMethod, WalletKind>> = {
  CARD: {
    name: 'EPAY',
    colours: ['#1f4e8c', '#2f7ec2'],
    letter: 'e',
    card: 'IC',
    codes: { paid: '00_000', refused: 'PG_ER1', cancelled: 'PG_ER2', poor: 'PG_ER3', expired: 'PG_ER4', open: '00_000' },
    createReport: ({ id, amount, callbacks }, resultCd) =>
      returnTo(callbacks.callBackUrl ?? RESULT_PAGE, {
        resultCd,
        resultMsg: cardRefusals[resultCd ?? '']?.[callbacks.userLanguage === 'EN' ? '$en' : '$vi'] ?? 'SUCCESS',
        amount,
        currency: 'VND',
        invoiceNo: callbacks.invoiceNo,
        payType: callbacks.payType,
        trxId: id,
      }),
  },
  ONEPAY_CC: { name: 'OnePay', colours: ['#0b5c6e', '#12909c'], letter: '1', card: 'IC', ...onePay },
  ONEPAY_AP: { name: 'Apple Pay', colours: ['#111111', '#3b3b3d'], letter: 'A', card: 'phone', ...onePay },
  ZALOPAY_NAPAS: {
    name: 'NAPAS',
    colours: ['#0a4a9e', '#1f9a5b'],
    letter: 'N',
    card: 'DC',
    codes: { paid: '1', refused: '-1', cancelled: '-2', poor: '-3', expired: '-4', open: '1' },
    createReport: ({ id, amount }, status) => returnTo(RESULT_PAGE, { status, amount, apptransid: id, returncode: status }),
  },
};

/** Wallets and card gateways. */
export const walletKinds: Readonly<Record<WalletMethod, WalletKind>> = {
  ...cardKinds,
  MOMO: {
    name: 'MoMo',
    colours: ['#b0006d', '#d82d8b'],
    letter: 'mo',
    scheme: 'momo',
    codes: { paid: '9000', refused: '99', cancelled: '1006', poor: '1001', expired: '1003' },
    createReport: ({ id }, code) => ({ kind: 'link', data: `zorbin://momo/payment?orderId=${id}&resultCode=${code}` }),
  },
  ZALO: {
    name: 'ZaloPay',
    colours: ['#0050c8', '#0a8cff'],
    letter: 'Z',
    scheme: 'zalopay',
    codes: { paid: '1', refused: '-5', cancelled: '-4', poor: '-5', expired: '-3' },
    createReport: ({ token }, returnCode) => ({ kind: 'EventPayZalo', data: { returnCode, zpTranstoken: token } }),
  },
  VNP: {
    name: 'VNPAY',
    colours: ['#005baa', '#1c8fd6'],
    letter: 'V',
    scheme: 'vnpay',
    codes: { paid: 0, refused: 24, cancelled: -1, poor: 51, expired: 11, open: 10 },
    createReport: (_, resultCode) => ({ kind: 'PaymentBack', data: { resultCode } }),
  },
  VNPW: {
    name: 'VNPAY E-Wallet',
    colours: ['#c8102e', '#ef4a5b'],
    letter: 'W',
    scheme: 'f5smartaccount',
    createReport: ({ callbacks }) => ({ kind: 'link', data: callbacks.newcallbackurl ?? callbacks.callbackurl }),
  },
  APPOTA: {
    name: 'Appota',
    colours: ['#0b7a55', '#21b37f'],
    letter: 'A',
    scheme: 'appotapay',
    createReport: ({ id }) => ({ kind: 'link', data: `zorbin://appota/${id}` }),
  },
  VTP: {
    name: 'Viettel Money',
    colours: ['#c4002b', '#ee0033'],
    letter: 'vt',
    scheme: 'viettelmoney',
    codes: { paid: '00', cancelled: 'W04' },
    createReport: ({ callbacks }, code) => ({ kind: 'address', data: code === '00' ? callbacks.pageSuccess : callbacks.pageError }),
  },
};

type OtherOutcome = Exclude<Outcome, 'paid' | 'cancelled'>;
const usual: readonly OtherOutcome[] = ['refused', 'poor', 'late', 'twice', 'silent'];

/** The possible results besides "paid" and "cancelled". */
export function getOtherOutcomes({ codes, card }: WalletKind): readonly OtherOutcome[] {
  const own = (['expired', 'open'] as const).filter((outcome) => (codes ? codes[outcome] !== undefined : outcome === 'open'));
  const all = [...usual.slice(0, 2), ...own, ...usual.slice(2)];
  // A page is closed with the app's own button.
  return card ? all.filter((outcome) => outcome !== 'silent') : all;
}

/** The texts of the buttons for these results. */
export const outcomeTexts: Readonly<Record<OtherOutcome, readonly [emoji: string, text: InLanguage]>> = {
  refused: ['🙅', inLanguage('Từ chối thanh toán', 'Refuse the payment')],
  poor: ['🪙', inLanguage('Số dư không đủ', 'The balance is too low')],
  expired: ['⌛', inLanguage('Hết thời gian thanh toán', 'The time for it runs out')],
  open: ['🌀', inLanguage('Quay lại khi còn đang xử lý', 'Go back while it is still pending')],
  late: ['🐢', inLanguage('Trả tiền, nhưng trả lời trễ', 'Pay, but let the answer come late')],
  twice: ['👯', inLanguage('Trả tiền, và trả lời hai lần', 'Pay, and let the answer come twice')],
  silent: ['🤐', inLanguage('Đóng ví, không nói gì', 'Close the wallet without a word')],
};
