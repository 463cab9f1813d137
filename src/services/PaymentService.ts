import type { SavedPayments } from '@/model/payment/method';
import type { PaymentPromotion, ViettelPayLinkParams } from '@/model/payment/params';
import { PaymentAPI } from '@/services/PaymentAPI';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';

/** The customer's payment methods. Orders are paid through `OrderService`. */
class PaymentService extends PaymentAPI {
  getSavedPayments = (userId: string) => this.get<SavedPayments>(path`users/${userId}/payments`).then(withFields('cards'));
  deleteUserCard = (userId: string, cardId: string) => this.delete<Partial<SavedPayments>>(path`users/${userId}/cards/${cardId}`);
  deleteLinkedApp = (userId: string, appId: string) => this.delete<Partial<SavedPayments>>(path`users/${userId}/apps/${appId}`);
  /** Returns the page on which a new card is entered. */
  getAddPaymentCardLink = (userId: string, paymentMethod: 'ONEPAY_CC' | 'ZALOPAY_NAPAS') =>
    this.get<{ readonly redirectUrl?: string | null }>(path`users/${userId}/cards/link-params`, { paymentMethod });
  getMomoLinkParams = (userId: string) =>
    this.get<{ readonly deeplink: string }>(path`users/${userId}/apps/link-params`, { linkedAppName: 'MOMO' }).then(withFields('deeplink'));
  getViettelPayLinkParams = (userId: string) =>
    this.get<ViettelPayLinkParams>(path`users/${userId}/apps/link-params`, { linkedAppName: 'VTP' }).then(withFields('merchant_code'));
  getPaymentPromotions = () => this.get<{ readonly docs: readonly PaymentPromotion[] }>(path`payment-promotions`);
}

export const paymentService = new PaymentService();
