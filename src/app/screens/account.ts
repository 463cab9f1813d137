import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import { VerificationType } from '@/model/account/verification';
import type { accountRoutes } from '@/navigation/routes/account';
import { WelcomeScreen } from '@/ui/Onboarding/WelcomeScreen';

const lazy = lazyScreenOf('account');
const lazyProfile = lazyScreenOf('profile');
const PhoneNumberInputScreen = lazy(() => import('@/ui/Account/PhoneNumberInputScreen'));
const NameRegistrationScreen = lazy(() => import('@/ui/Account/NameRegistrationScreen'));
const PasswordLoginScreen = lazy(() => import('@/ui/Account/PasswordLoginScreen'));
const PasswordResetScreen = lazy(() => import('@/ui/Account/PasswordResetScreen'));

export const accountScreens: ScreensOf<typeof accountRoutes> = {
  WelcomeScreen: { screen: WelcomeScreen, in: ['Onboarding'] },
  PhoneInputScreen: {
    screen: PhoneNumberInputScreen,
    in: { OnboardingPhone: { params: { stepLabel: '1/5', verificationType: VerificationType.SignUp } } },
  },
  NameRegistrationScreen: { screen: NameRegistrationScreen, in: { OnboardingSignUp: { params: { stepLabel: '3/5' } } } },
  LoginPassword: { screen: PasswordLoginScreen, in: ['OnboardingLogin'] },
  ResetPassword: { screen: PasswordResetScreen, in: ['OnboardingReset'] },

  LoginMethodSelector: { screen: WelcomeScreen, in: { Login: { params: { isAfterOnboarding: true } } } },
  PhoneNumber: {
    screen: PhoneNumberInputScreen,
    in: {
      Login: { params: { verificationType: VerificationType.Login } },
      EditProfile: { params: { verificationType: VerificationType.ChangePhone } },
    },
  },
  Verification: {
    screen: lazy(() => import('@/ui/Account/OtpInputScreen')),
    in: { OnboardingPhone: { params: { stepLabel: '2/5' } }, OnboardingReset: {}, Login: {}, EditProfile: {} },
  },
  Password: {
    screen: PasswordLoginScreen,
    in: { Login: {}, EditProfile: { screen: lazyProfile(() => import('@/ui/MyProfile/fields/ChangePasswordScreen')), presentation: 'modal' } },
  },
  RecoverPassword: { screen: PasswordResetScreen, in: ['Login'] },
  PasswordRenew: { screen: lazy(() => import('@/ui/Account/PasswordRenewScreen')), in: ['OnboardingReset', 'Login'] },
  Name: {
    screen: NameRegistrationScreen,
    in: { Login: {}, EditProfile: { screen: lazyProfile(() => import('@/ui/MyProfile/fields/ChangeNameScreen')), presentation: 'modal' } },
  },
  SignupPassword: {
    screen: lazy(() => import('@/ui/Account/PasswordRegistrationScreen')),
    in: { OnboardingSignUp: { params: { stepLabel: '4/5' } }, Login: {} },
  },
  Email: {
    screen: lazy(() => import('@/ui/Account/EmailRegistrationScreen')),
    in: {
      OnboardingSignUp: { params: { stepLabel: '5/5' } },
      Login: {},
      EditProfile: { screen: lazyProfile(() => import('@/ui/MyProfile/fields/ChangeEmailScreen')), presentation: 'modal' },
    },
  },

  LocPermissionChecking: { screen: lazy(() => import('@/ui/Onboarding/LocationPermissionCheckingScreen')), in: ['PermissionReminder'] },
  NotiPermissionChecking: { screen: lazy(() => import('@/ui/Onboarding/NotificationPermissionCheckingScreen')), in: ['PermissionReminder'] },
  Joining: { screen: lazy(() => import('@/ui/Onboarding/JoiningScreen')), in: ['OnboardingSignUp', 'Login', 'PermissionReminder'] },
};
