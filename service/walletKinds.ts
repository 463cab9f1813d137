import { type InLanguage, inLanguage } from './language';

/** What may happen in a wallet, by the person who tries it. */
export type Outcome = 'paid' | 'refused' | 'cancelled' | 'poor' | 'expired' | 'open' | 'late' | 'twice' | 'silent';

/** What the wallet says to the app at the end: a link, an event of its own kit, or the address where its page goes on. */
export type Word = { readonly kind: 'link' | 'EventPayZalo' | 'PaymentBack' | 'address'; readonly data: unknown };

/** `callbacks` are what the app has asked the wallet to come back by. */
type Hand = { readonly id: string; readonly token: string; readonly callbacks: Readonly<Record<string, string>> };
type Codes = { readonly paid: string | number } & Readonly<Partial<Record<Outcome, string | number>>>;

export type WalletKind = {
  readonly name: string;
  /** Of its page. */
  readonly colours: readonly [top: string, bottom: string];
  readonly letter: string;
  readonly scheme: string;
  /** What it says in which case. Without codes it comes back the same way, whatever has happened. */
  readonly codes?: Codes;
  readonly say: (hand: Hand, code?: string | number) => Word;
};

export type WalletMethod = 'MOMO' | 'ZALO' | 'VNP' | 'VNPW' | 'APPOTA' | 'VTP';

export const walletKinds: Readonly<Record<WalletMethod, WalletKind>> = {
  MOMO: {
    name: 'MoMo',
    colours: ['#b0006d', '#d82d8b'],
    letter: 'mo',
    scheme: 'momo',
    codes: { paid: '9000', refused: '99', cancelled: '1006', poor: '1001', expired: '1003' },
    say: ({ id }, code) => ({ kind: 'link', data: `zorbin://momo/payment?orderId=${id}&resultCode=${code}` }),
  },
  ZALO: {
    name: 'ZaloPay',
    colours: ['#0050c8', '#0a8cff'],
    letter: 'Z',
    scheme: 'zalopay',
    codes: { paid: '1', refused: '-5', cancelled: '-4', poor: '-5', expired: '-3' },
    say: ({ token }, returnCode) => ({ kind: 'EventPayZalo', data: { returnCode, zpTranstoken: token } }),
  },
  VNP: {
    name: 'VNPAY',
    colours: ['#005baa', '#1c8fd6'],
    letter: 'V',
    scheme: 'vnpay',
    codes: { paid: 0, refused: 24, cancelled: -1, poor: 51, expired: 11, open: 10 },
    say: (_, resultCode) => ({ kind: 'PaymentBack', data: { resultCode } }),
  },
  VNPW: {
    name: 'VNPAY E-Wallet',
    colours: ['#c8102e', '#ef4a5b'],
    letter: 'W',
    scheme: 'f5smartaccount',
    say: ({ callbacks }) => ({ kind: 'link', data: callbacks.newcallbackurl ?? callbacks.callbackurl }),
  },
  APPOTA: {
    name: 'Appota',
    colours: ['#0b7a55', '#21b37f'],
    letter: 'A',
    scheme: 'appotapay',
    say: ({ id }) => ({ kind: 'link', data: `zorbin://appota/${id}` }),
  },
  VTP: {
    name: 'Viettel Money',
    colours: ['#c4002b', '#ee0033'],
    letter: 'vt',
    scheme: 'viettelmoney',
    codes: { paid: '00', cancelled: 'W04' },
    say: ({ callbacks }, code) => ({ kind: 'address', data: code === '00' ? callbacks.pageSuccess : callbacks.pageError }),
  },
};

type OtherOutcome = Exclude<Outcome, 'paid' | 'cancelled'>;
const usual: readonly OtherOutcome[] = ['refused', 'poor', 'late', 'twice', 'silent'];

/** How else it can end, beside being paid and cancelled. */
export function getOtherOutcomes({ codes }: WalletKind): readonly OtherOutcome[] {
  const own = (['expired', 'open'] as const).filter((outcome) => (codes ? codes[outcome] !== undefined : outcome === 'open'));
  return [...usual.slice(0, 2), ...own, ...usual.slice(2)];
}

/** The buttons for these. */
export const outcomeTexts: Readonly<Record<OtherOutcome, readonly [emoji: string, text: InLanguage]>> = {
  refused: ['🙅', inLanguage('Ví từ chối thanh toán', 'The wallet refuses')],
  poor: ['🪙', inLanguage('Số dư không đủ', 'The balance is too low')],
  expired: ['⌛', inLanguage('Hết thời gian thanh toán', 'The time for it runs out')],
  open: ['🌀', inLanguage('Quay lại khi còn đang xử lý', 'Go back while it is still pending')],
  late: ['🐢', inLanguage('Trả tiền, nhưng trả lời trễ', 'Pay, but let the answer come late')],
  twice: ['👯', inLanguage('Trả tiền, và trả lời hai lần', 'Pay, and let the answer come twice')],
  silent: ['🤐', inLanguage('Đóng ví, không nói gì', 'Close the wallet without a word')],
};
