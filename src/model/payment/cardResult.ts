import { OnePayResultCode, OnePayResultKey, ZaloPayNapasResultCode, ZaloPayNapasResultKey } from '@/model/payment/results';

/** By which words of its address each gateway's last page says what has become of a payment. */
const gateways = {
  EPAY: { code: 'resultCd', paid: '00_000', amount: 'amount' },
  ONEPAY: { code: OnePayResultKey.RESPONSE_CODE, paid: OnePayResultCode.SUCCESS, amount: OnePayResultKey.AMOUNT },
  ZALOPAY_NAPAS: { code: ZaloPayNapasResultKey.STATUS, paid: ZaloPayNapasResultCode.SUCCESS, amount: ZaloPayNapasResultKey.AMOUNT },
} as const;
export type CardGatewayTag = keyof typeof gateways;

/** What the app makes of such a page: a hint, the service knows for certain. Analytics hears no more than `known`. */
export function readCardResult(gateway: CardGatewayTag, address: string) {
  const { code, paid, amount } = gateways[gateway];
  const query = new URL(address).searchParams;
  const known = Object.fromEntries([code, amount].flatMap((key) => (query.get(key) ? [[key, query.get(key)]] : [])));
  return { isPaid: query.get(code) === paid, known, all: Object.fromEntries(query) };
}

/** What a failure is explained with. */
export type GatewayResult = { readonly resultCd?: string; readonly resultMsg?: string };
