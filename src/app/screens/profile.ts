import type { ScreensOf } from '@/app/screensOf';
import type { profileRoutes } from '@/navigation/routes/profile';

export const profileScreens: ScreensOf<typeof profileRoutes> = {
  MyPage: { screen: undefined, in: ['MyPage'] },
  EditProfile: { screen: undefined, in: ['EditProfile'] },
  Gender: { screen: undefined, in: ['EditProfile'] },
  Birthday: { screen: undefined, in: ['EditProfile'] },
  Occupation: { screen: undefined, in: ['EditProfile'] },
  ExperimentalFeatures: { screen: undefined, in: ['MyPage'] },
  InfoSharingScreen: { screen: undefined, in: ['MyPage'] },
  DeleteAccountConfirmationScreen: { screen: undefined, in: ['MyPage'] },
  DeleteAccountCompleteScreen: { screen: undefined, in: ['MyPage'] },
  NotificationScreen: { screen: undefined, in: ['MyPage'] },
  Referral: { screen: undefined, in: ['Home', 'MyPage'] },
};
