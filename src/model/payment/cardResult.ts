import { OnePayResultCode, OnePayResultKey, ZaloPayNapasResultCode, ZaloPayNapasResultKey } from '@/model/payment/results';

/** The words in the address of each gateway's last page that show the result. */
const gateways = {
  EPAY: { code: 'resultCd', paid: '00_000', amount: 'amount' },
  ONEPAY: { code: OnePayResultKey.RESPONSE_CODE, paid: OnePayResultCode.SUCCESS, amount: OnePayResultKey.AMOUNT },
  ZALOPAY_NAPAS: { code: ZaloPayNapasResultKey.STATUS, paid: ZaloPayNapasResultCode.SUCCESS, amount: ZaloPayNapasResultKey.AMOUNT },
} as const;
export type CardGatewayTag = keyof typeof gateways;

/** Reads the result of a payment from the last page's address. It is only a hint: the service knows for certain. `known` is safe for analytics. */
export function readCardResult(gateway: CardGatewayTag, address: string) {
  const { code, paid, amount } = gateways[gateway];
  const query = new URL(address).searchParams;
  const known = Object.fromEntries([code, amount].flatMap((key) => (query.get(key) ? [[key, query.get(key)]] : [])));
  return { isPaid: query.get(code) === paid, known, all: Object.fromEntries(query) };
}

/** The gateway's explanation of a failure. */
export type GatewayResult = { readonly resultCd?: string; readonly resultMsg?: string };
