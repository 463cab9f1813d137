import { screens } from '@/app/screens';
import { VerificationType } from '@/model/account/verification';
import { card, createStack } from './createStack';

/** Signs a customer in who is past the onboarding. */
export const LoginNavigator = createStack({
  LoginMethodSelector: card(screens.WelcomeScreen, { isAfterOnboarding: true }),
  PhoneNumber: card(screens.PhoneNumberInputScreen, { verificationType: VerificationType.Login }),
  Password: screens.PasswordLoginScreen,
  RecoverPassword: screens.PasswordResetScreen,
  Verification: screens.OtpInputScreen,
  PasswordRenew: screens.PasswordRenewScreen,
  Name: screens.NameRegistrationScreen,
  SignupPassword: screens.PasswordRegistrationScreen,
  Email: screens.EmailRegistrationScreen,
  WebView: screens.WebView,
  Joining: screens.JoiningScreen,
});
