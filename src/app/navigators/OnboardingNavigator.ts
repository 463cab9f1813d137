import { screens } from '@/app/screens';
import { VerificationType } from '@/model/account/verification';
import { card, createStack } from './createStack';
import { LoginNavigator } from './LoginNavigator';

/** Steps that lead only onwards. */
const oneWay = { gestureEnabled: false };

const OnboardingResetPasswordNavigator = createStack(
  {
    ResetPassword: screens.PasswordResetScreen,
    Verification: screens.OtpInputScreen,
    PasswordRenew: screens.PasswordRenewScreen,
  },
  oneWay,
);

const OnboardingLoginNavigator = createStack(
  {
    LoginPassword: screens.PasswordLoginScreen,
    RecoverPassword: OnboardingResetPasswordNavigator,
  },
  oneWay,
);

const OnboardingAccountRegistrationNavigator = createStack(
  {
    NameRegistrationScreen: card(screens.NameRegistrationScreen, { stepLabel: '3/5' }),
    SignupPassword: card(screens.PasswordRegistrationScreen, { stepLabel: '4/5' }),
    Email: card(screens.EmailRegistrationScreen, { stepLabel: '5/5' }),
    WebView: screens.WebView,
    Joining: screens.JoiningScreen,
  },
  oneWay,
);

const OnboardingPhoneNumberVerificationNavigator = createStack(
  {
    PhoneInputScreen: card(screens.PhoneNumberInputScreen, { stepLabel: '1/5', verificationType: VerificationType.SignUp }),
    Verification: card(screens.OtpInputScreen, { stepLabel: '2/5' }),
    Name: OnboardingAccountRegistrationNavigator,
    Password: OnboardingLoginNavigator,
  },
  oneWay,
);

/** What a customer sees at the very first start. */
export const OnboardingNavigator = createStack({
  WelcomeScreen: screens.WelcomeScreen,
  PhoneNumber: OnboardingPhoneNumberVerificationNavigator,
  Login: LoginNavigator,
});
