import { getCurrentLocale } from '@/i18n/translate';
import type { ViettelPayLinkParams } from '@/model/payment/params';
import { build } from '@/platform/build';
import { getWalletSite } from './walletSite';

const gateway = build.viettelPayUrl || getWalletSite();

/** The page on which a customer links a Viettel Money wallet for payments. It is opened by POST. */
export function getRegistrationUrl({ pageSuccess, pageError, ...params }: ViettelPayLinkParams) {
  const locale = `&locale=${getCurrentLocale()}`;
  const query = new URLSearchParams({ ...params, pageSuccess: pageSuccess + locale, pageError: pageError + locale });
  return `${gateway}/PaymentGateway/auto-payment/register?${query}`;
}
