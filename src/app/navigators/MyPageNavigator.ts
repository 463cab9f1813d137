import { screens } from '@/app/screens';
import { VerificationType } from '@/model/account/verification';
import { CouponBoxNavigator } from './CouponBoxNavigator';
import { card, containedModal, createStack, fadingModal, fullScreenModal, modal } from './createStack';
import { LoginNavigator } from './LoginNavigator';

const EditProfileNavigator = createStack({
  EditProfile: screens.EditProfileScreen,
  PhoneNumber: card(screens.PhoneNumberInputScreen, { verificationType: VerificationType.ChangePhone }),
  Password: modal(screens.ChangePasswordScreen),
  Name: modal(screens.ChangeNameScreen),
  Email: modal(screens.ChangeEmailScreen),
  Verification: screens.OtpInputScreen,
  Gender: modal(screens.ChangeGenderScreen),
  Birthday: modal(screens.ChangeBirthdayScreen),
  Occupation: modal(screens.ChangeOccupationScreen),
});

const PaymentManagementNavigator = createStack({
  PaymentManagement: screens.PaymentManagementScreen,
  AddPaymentMethodScreen: modal(screens.AddPaymentMethodScreen),
  MomoLink: fadingModal(screens.MomoLinkScreen),
  AddPaymentWebview: fullScreenModal(screens.AddPaymentWebview),
});

export const MyPageNavigator = createStack({
  MyPage: screens.MyPageScreenContainer,
  Login: LoginNavigator,
  EditProfile: EditProfileNavigator,
  FavoriteMerchant: screens.FavoriteMerchantListScreen,
  PaymentManagement: PaymentManagementNavigator,
  OrderHistory: screens.OrderHistoryScreen,
  CouponBox: CouponBoxNavigator,
  MyAddressScreen: screens.MyAddressScreen,
  EditAddressScreen: screens.EditAddressScreen,
  AddAddressScreen: screens.AddAddressScreen,
  ExperimentalFeatures: screens.ExperimentalFeaturesScreen,
  DevConfigView: screens.DevConfigScreen,
  WebView: screens.WebView,
  InfoSharingScreen: screens.InformationSharingScreen,
  DeleteAccountConfirmationScreen: screens.DeleteAccountConfirmationScreen,
  Referral: screens.ReferralScreen,
  DeleteAccountCompleteScreen: containedModal(screens.DeleteAccountCompleteContainer),
  NotificationScreen: screens.NotificationScreen,
});
