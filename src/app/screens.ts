import { lazyScreen } from '@/ui/commons/lazyScreen';
import { EntryScreen } from '@/ui/Entry/EntryScreen';
import { WelcomeScreen } from '@/ui/Onboarding/WelcomeScreen';

/**
 * Every screen of the app, on the way to an order first: they are fetched in this order before anybody asks.
 * One that isn't built yet is undefined, and its routes stay out of the navigators.
 */
export const screens = {
  // Merchant
  MerchantScreen: lazyScreen(() => import('@/ui/Merchant/MerchantScreen')),
  Dish: lazyScreen(() => import('@/ui/Dish/DishScreen')),
  DishNew: lazyScreen(() => import('@/ui/Dish/DishScreen')),
  MerchantInformation: lazyScreen(() => import('@/ui/Merchant/information/MerchantInformationScreen')),
  MerchantDishSectionItemList: lazyScreen(() => import('@/ui/Merchant/grid/DishGroupScreen')),
  MerchantOffers: lazyScreen(() => import('@/ui/Merchant/offers/MerchantOffersScreen')),
  FavoriteMerchantListScreen: lazyScreen(() => import('@/ui/Merchant/favorites/FavoriteMerchantListScreen')),
  AllBranchesModal: lazyScreen(() => import('@/ui/Merchant/lists/AllBranchesModal')),
  SmallMerchantList: lazyScreen(() => import('@/ui/Merchant/lists/SmallMerchantListScreen')),

  // Basket and checkout
  BasketModal: lazyScreen(() => import('@/ui/Basket/BasketModalScreen')),
  BasketsListScreen: lazyScreen(() => import('@/ui/Basket/list/BasketsListScreen')),
  GroupOrderReview: lazyScreen(() => import('@/ui/GroupOrder/GroupOrderReviewScreen')),
  GroupOrderSplitBill: lazyScreen(() => import('@/ui/GroupOrder/GroupOrderSplitBillScreen')),
  CheckoutScreen: lazyScreen(() => import('@/ui/Checkout/CheckoutScreen')),
  UpdateNoteModal: lazyScreen(() => import('@/ui/Dish/UpdateNoteModal')),
  ChangeDeliveryTypeModal: lazyScreen(() => import('@/ui/Checkout/ChangeDeliveryTypeModal')),
  LoyaltyContainer: lazyScreen(() => import('@/ui/Checkout/coins/LoyaltyContainer')),

  // App
  EntryScreen,
  ModalDialogScreen: lazyScreen(() => import('@/ui/ModalDialog/ModalDialogScreen')),
  DevConfigScreen: lazyScreen(() => import('@/ui/DevConfig/DevConfigScreen')),
  WebView: lazyScreen(() => import('@/ui/WebView/WebViewScreen')),

  // Account
  WelcomeScreen,
  PhoneNumberInputScreen: lazyScreen(() => import('@/ui/Account/PhoneNumberInputScreen'), { area: 'account' }),
  OtpInputScreen: lazyScreen(() => import('@/ui/Account/OtpInputScreen'), { area: 'account' }),
  NameRegistrationScreen: lazyScreen(() => import('@/ui/Account/NameRegistrationScreen'), { area: 'account' }),
  PasswordRegistrationScreen: lazyScreen(() => import('@/ui/Account/PasswordRegistrationScreen'), { area: 'account' }),
  EmailRegistrationScreen: lazyScreen(() => import('@/ui/Account/EmailRegistrationScreen'), { area: 'account' }),
  PasswordLoginScreen: lazyScreen(() => import('@/ui/Account/PasswordLoginScreen'), { area: 'account' }),
  PasswordResetScreen: lazyScreen(() => import('@/ui/Account/PasswordResetScreen'), { area: 'account' }),
  PasswordRenewScreen: lazyScreen(() => import('@/ui/Account/PasswordRenewScreen'), { area: 'account' }),
  LocationPermissionCheckingScreen: lazyScreen(() => import('@/ui/Onboarding/LocationPermissionCheckingScreen')),
  NotificationPermissionCheckingScreen: lazyScreen(() => import('@/ui/Onboarding/NotificationPermissionCheckingScreen')),
  JoiningScreen: lazyScreen(() => import('@/ui/Onboarding/JoiningScreen')),

  // Address
  AddressScreen: lazyScreen(() => import('@/ui/Address/AddressScreen')),
  MyAddressScreen: lazyScreen(() => import('@/ui/Address/MyAddressScreen')),
  EditAddressScreen: lazyScreen(() => import('@/ui/Address/EditAddressScreen')),
  AddAddressScreen: lazyScreen(() => import('@/ui/Address/AddAddressScreen')),
  UpdateAddressDetailScreen: lazyScreen(() => import('@/ui/Address/UpdateAddressDetailScreen')),

  // Home and search
  HomeScreen: lazyScreen(() => import('@/ui/Home/HomeScreen'), { canBeFirst: true }),
  SubHomeScreen: lazyScreen(() => import('@/ui/SubHome/SubHomeScreen')),
  KessaMarketScreen: lazyScreen(() => import('@/ui/Market/KessaMarketScreen')),
  CollectionScreen: lazyScreen(() => import('@/ui/Collection/CollectionScreen')),
  CollectionMerchantListScreen: lazyScreen(() => import('@/ui/Collection/MerchantListScreen')),
  MerchantListScreen: lazyScreen(() => import('@/ui/Search/SuggestedMerchantListScreen')),
  SearchMerchantScreen: lazyScreen(() => import('@/ui/Search/SearchMerchantScreen')),
  SortFilterOptionScreen: lazyScreen(() => import('@/ui/Search/filter/SortFilterOptionScreen')),

  // Payment
  ChoosePaymentScreen: lazyScreen(() => import('@/ui/Payment/ChoosePaymentScreen')),
  PaymentManagementScreen: lazyScreen(() => import('@/ui/Payment/PaymentManagementScreen')),
  AddPaymentMethodScreen: lazyScreen(() => import('@/ui/Payment/add/AddPaymentMethodScreen')),
  AddPaymentWebview: lazyScreen(() => import('@/ui/Payment/card/AddPaymentWebview')),
  PaymentProcessingScreen: lazyScreen(() => import('@/ui/Payment/wallet/PaymentProcessingScreen')),
  PaymentBalanceModal: lazyScreen(() => import('@/ui/Payment/PaymentBalanceModal')),
  MomoPaymentScreen: lazyScreen(() => import('@/ui/Payment/wallet/MomoPaymentScreen')),
  MomoLinkScreen: lazyScreen(() => import('@/ui/Payment/wallet/MomoLinkScreen')),
  ZaloPaymentScreen: lazyScreen(() => import('@/ui/Payment/wallet/ZaloPaymentScreen')),
  VnpPaymentScreen: lazyScreen(() => import('@/ui/Payment/wallet/VnpPaymentScreen')),
  VnpwPaymentScreen: lazyScreen(() => import('@/ui/Payment/wallet/VnpwPaymentScreen')),
  ViettelPayWebView: lazyScreen(() => import('@/ui/Payment/ViettelPayWebView')),
  PGWebView: lazyScreen(() => import('@/ui/Payment/card/PGWebView')),
  ZaloNapasWebView: lazyScreen(() => import('@/ui/Payment/card/ZaloNapasWebView')),
  OnePayWebView: lazyScreen(() => import('@/ui/Payment/card/OnePayWebView')),
  ApplePayWebView: lazyScreen(() => import('@/ui/Payment/card/ApplePayWebView')),

  // Order and review
  OrderHistoryScreen: lazyScreen(() => import('@/ui/Order/history/OrderHistoryScreen')),
  OrderStatusScreen: lazyScreen(() => import('@/ui/Order/status/OrderStatusScreen')),
  OrderTrackingScreen: lazyScreen(() => import('@/ui/Order/tracking/OrderTrackingScreen')),
  OngoingOrderStatusContainer: lazyScreen(() => import('@/ui/Order/ongoing/OngoingOrderStatusContainer')),
  OngoingOrderHistoryContainer: lazyScreen(() => import('@/ui/Order/ongoing/OngoingOrderHistoryContainer')),
  CancelReasonScreen: lazyScreen(() => import('@/ui/Order/cancel/CancelReasonScreen')),
  ReviewScreen: undefined,
  RiderReviewScreen: undefined,
  MerchantRatingScreen: undefined,
  RatingFeedbackModal: undefined,
  PhotoViewerScreen: undefined,

  // Coupon and loyalty
  CouponScreen: lazyScreen(() => import('@/ui/Coupon/CouponScreen')),
  CouponDetail: lazyScreen(() => import('@/ui/Coupon/CouponDetailScreen')),
  CouponBoxScreen: lazyScreen(() => import('@/ui/Coupon/CouponBoxScreen')),
  MerchantListByCouponScreen: lazyScreen(() => import('@/ui/Coupon/MerchantListByCouponScreen')),
  VizaRirScreen: lazyScreen(() => import('@/ui/VizaRir/VizaRirScreen')),
  VizaRirCoupon: lazyScreen(() => import('@/ui/Coupon/VizaRirCouponScreen')),
  LoyaltyWallet: lazyScreen(() => import('@/ui/Loyalty/wallet/LoyaltyWallet')),
  CoinHistory: undefined,
  TierBenefits: undefined,
  LoyaltyFAQs: undefined,
  EventHubScreen: lazyScreen(() => import('@/ui/Loyalty/events/EventHubScreen')),
  GiftHub: undefined,
  GiftDetail: undefined,

  // Express
  ExpressRootScreen: undefined,
  ExpressScreen: undefined,
  ExpressBookingScreen: undefined,
  ExpressBookingHistoryScreen: undefined,
  InputExpressDeliveryInfo: undefined,
  ExpressCheckoutScreen: undefined,
  ExpressChoosePaymentScreen: undefined,
  ExpressBookingStatusScreen: undefined,
  ExpressBookingTrackingScreen: undefined,
  NonExpressUserScreen: undefined,
  IndividualUserScreen: undefined,
  BusinessRegisterSuccessScreen: undefined,

  // Inbox and chat
  InboxScreen: undefined,
  InboxItemScreen: undefined,
  ChatScreen: lazyScreen(() => import('@/ui/Chat/ChatScreen'), { area: 'chat' }),
  FileViewerScreen: lazyScreen(() => import('@/ui/Chat/file/FileViewerScreen'), { area: 'chat' }),

  // Profile
  MyPageScreenContainer: undefined,
  EditProfileScreen: undefined,
  ChangePasswordScreen: undefined,
  ChangeNameScreen: undefined,
  ChangeEmailScreen: undefined,
  ChangeGenderScreen: undefined,
  ChangeBirthdayScreen: undefined,
  ChangeOccupationScreen: undefined,
  ExperimentalFeaturesScreen: undefined,
  InformationSharingScreen: undefined,
  DeleteAccountConfirmationScreen: undefined,
  DeleteAccountCompleteContainer: undefined,
  NotificationScreen: undefined,
  ReferralScreen: undefined,
};
