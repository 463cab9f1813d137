import { screens } from '@/app/screens';
import { createStack } from './createStack';

/** Asks for what makes the app useful, between the onboarding and home. */
export const PermissionReminderNavigator = createStack(
  {
    LocPermissionChecking: screens.LocationPermissionCheckingScreen,
    NotiPermissionChecking: screens.NotificationPermissionCheckingScreen,
    Joining: screens.JoiningScreen,
  },
  { gestureEnabled: false },
);
