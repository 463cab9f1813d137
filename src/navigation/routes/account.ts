import type { VerificationType } from '@/model/account/verification';
import { route } from '@/navigation/route';

/** A step of signing in or up. `stepLabel` is its number at the very first start. */
type Step = { readonly stepLabel?: string };

export const accountRoutes = {
  Onboarding: route(),
  WelcomeScreen: route(),
  PhoneInputScreen: route<Step & { readonly verificationType?: VerificationType }>(),
  NameRegistrationScreen: route<Step>(),
  LoginPassword: route(),
  ResetPassword: route(),

  Login: route({ link: {} }),
  LoginMethodSelector: route<{ readonly isAfterOnboarding?: boolean }>(),
  PhoneNumber: route<{ readonly verificationType?: VerificationType }>(),
  Verification: route<Step>(),
  Password: route(),
  RecoverPassword: route(),
  PasswordRenew: route(),
  Name: route(),
  SignupPassword: route<Step>(),
  Email: route<Step>(),

  PermissionReminder: route(),
  LocPermissionChecking: route(),
  NotiPermissionChecking: route(),
  Joining: route(),
};
