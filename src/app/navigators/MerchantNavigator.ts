import { screens } from '@/app/screens';
import { CheckoutNavigator } from './CheckoutNavigator';
import { createStack, fadingModal, lockedFadingModal, modal, transparentModal } from './createStack';

const MerchantOfferNavigator = createStack({
  MerchantOffers: screens.MerchantOffers,
  CouponDetail: screens.CouponDetail,
});

/** A merchant's menu, and all that a customer does on the way from there to an order. */
export const MerchantNavigator = createStack({
  Merchant: screens.MerchantScreen,
  Dish: modal(screens.Dish),
  DishNew: modal(screens.DishNew),
  MerchantInformation: modal(screens.MerchantInformation),
  MerchantDishSectionItemList: screens.MerchantDishSectionItemList,
  MerchantOffers: modal(MerchantOfferNavigator),
  Review: screens.ReviewScreen,
  Basket: CheckoutNavigator,
  BasketModal: modal(screens.BasketModal),
  PhotoViewerScreen: transparentModal(screens.PhotoViewerScreen),
  ChangeDeliveryTypeModal: fadingModal(screens.ChangeDeliveryTypeModal),
  UpdateMemo: modal(screens.UpdateNoteModal),
  GroupOrderReview: screens.GroupOrderReview,
  ModalDialog: lockedFadingModal(screens.ModalDialogScreen),
});
