import type { User } from '@/model/account/user';
import { getPaymentMethodByType } from '@/model/payment/display';
import { CardPayTypes, type PaymentMethodTypes } from '@/model/payment/method';
import type { PaymentParams } from '@/model/payment/params';

type Circumstances = {
  readonly params: PaymentParams;
  readonly method: PaymentMethodTypes;
  /** The customer wants to save new cards of this kind, and the limit isn't reached. */
  readonly savesCard: boolean;
  readonly user: Partial<Pick<User, 'id' | 'name' | 'phone' | 'email'>> | undefined;
  readonly goods: string;
  /** The page to which the gateway returns the customer. */
  readonly resultPage: string;
  readonly ipAddress: string;
  /** The first language of the phone. */
  readonly language?: string;
};

/** What the gateway does with the card's token: use it, create one, or neither. */
function getTokenFields({ params, method, savesCard }: Circumstances) {
  const { payOption = '', payToken = '' } = params;
  if (payOption === CardPayTypes.PAY_IC) return { payOption, payToken, payType: 'IC' };
  if (payOption === CardPayTypes.PAY_DC) return { payOption, payToken, payType: 'DC' };
  const newCard = method === 'IC' ? CardPayTypes.CREATE_IC : method === 'DC' ? CardPayTypes.CREATE_DC : CardPayTypes.DEFAULT;
  return { payOption: savesCard ? newCard : CardPayTypes.DEFAULT, payToken: '', payType: getPaymentMethodByType(method)?.method };
}

/** The form fields with which the card gateway is opened, in its order. */
export function getCardFields(circumstances: Circumstances) {
  const { params, user, goods, resultPage, ipAddress, language } = circumstances;
  return {
    merId: params.merId,
    currency: 'VND',
    invoiceNo: params.invoiceNo,
    buyerFirstNm: user?.name,
    buyerLastNm: user?.name,
    buyerPhone: user?.phone,
    buyerEmail: user?.email,
    callBackUrl: resultPage,
    notiUrl: params.notiUrl,
    reqDomain: resultPage,
    merchantToken: params.merchantToken,
    userIP: ipAddress,
    userLanguage: language === 'en' ? 'EN' : 'VN',
    timeStamp: params.timeStamp,
    merTrxId: params.merTrxId,
    userFee: '0',
    amount: params.amount,
    windowColor: '#26BBC3',
    windowType: '1',
    fee: '0',
    goodsNm: goods,
    description: 'ZORBIN',
    goodsAmount: params.amount,
    ...getTokenFields(circumstances),
    userId: user?.id,
  };
}

/** Escapes names of people and merchants, so that they can't add code to the page on which a card is entered. */
const toHtml = (value: unknown) => String(value ?? '').replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The gateway's script needs jQuery. The hash makes sure that only this version runs. */
const JQUERY =
  '<script src="https://code.jquery.com/jquery-3.4.1.min.js" integrity="sha256-CSXorXvZcTkaix6Yvo6HppcZGetbYMGWSFlBw8HfCJo=" crossorigin="anonymous"></script>';

/** A page that sends the fields to the gateway at `domain`, whose script then shows the payment. */
export function makeCardPage(domain: string, fields: Readonly<Record<string, unknown>>, { needsJquery = true } = {}) {
  const inputs = Object.entries(fields).map(
    ([name, value]) => `<input type="hidden" name="${name}"${name === 'fee' ? ' id="fee"' : ''} value="${toHtml(value)}">`,
  );
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="stylesheet" href="${toHtml(domain)}/pg_was/css/payment/layer/paymentClient.css">
</head>
<body>
<form id="megapayForm" name="megapayForm" method="POST" class="form-inline">
${inputs.join('\n')}
</form>
${needsJquery ? JQUERY : ''}
<script src="${toHtml(domain)}/pg_was/js/payment/layer/paymentClient.js"></script>
<script>openPayment(1, ${JSON.stringify(domain).replaceAll('<', '\\u003c')});</script>
</body>
</html>`;
}
