import { screens } from '@/app/screens';
import { createStack, fadingModal, modal } from './createStack';
import { paymentManagementRoutes, paymentRoutes } from './paymentRoutes';

const PaymentManagementNavigator = createStack({
  Payment: screens.ChoosePaymentScreen,
  ...paymentManagementRoutes,
});

const CouponNavigator = createStack({
  Coupon: screens.CouponScreen,
  CouponDetail: screens.CouponDetail,
});

/** The checkout. */
export const CheckoutNavigator = createStack({
  Basket: screens.CheckoutScreen,
  UpdateAddressDetail: modal(screens.UpdateAddressDetailScreen),
  Payment: modal(PaymentManagementNavigator),
  Coupon: modal(CouponNavigator),
  CouponDetail: modal(screens.CouponDetail),
  UpdateMemo: modal(screens.UpdateNoteModal),
  ...paymentRoutes,
  LoyaltyScreen: screens.LoyaltyContainer,
  ChangeDeliveryTypeModal: fadingModal(screens.ChangeDeliveryTypeModal),
  PaymentProcessing: fadingModal(screens.PaymentProcessingScreen),
});
