import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { profileRoutes } from '@/navigation/routes/profile';

const lazy = lazyScreenOf('profile');

export const profileScreens: ScreensOf<typeof profileRoutes> = {
  MyPage: { screen: lazy(() => import('@/ui/MyProfile/MyPageScreen')), in: ['MyPage'] },
  EditProfile: { screen: lazy(() => import('@/ui/MyProfile/EditProfileScreen')), in: ['EditProfile'] },
  Gender: { screen: lazy(() => import('@/ui/MyProfile/fields/ChangeGenderScreen')), in: ['EditProfile'] },
  Birthday: { screen: lazy(() => import('@/ui/MyProfile/fields/ChangeBirthdayScreen')), in: ['EditProfile'] },
  Occupation: { screen: lazy(() => import('@/ui/MyProfile/fields/ChangeOccupationScreen')), in: ['EditProfile'] },
  ExperimentalFeatures: { screen: lazy(() => import('@/ui/MyProfile/ExperimentalFeaturesScreen')), in: ['Home', 'MyPage'] },
  InfoSharingScreen: { screen: lazy(() => import('@/ui/MyProfile/InformationSharingScreen')), in: ['Home', 'MyPage'] },
  DeleteAccountConfirmationScreen: { screen: lazy(() => import('@/ui/MyProfile/deletion/DeleteAccountConfirmationScreen')), in: ['Home', 'MyPage'] },
  DeleteAccountCompleteScreen: { screen: lazy(() => import('@/ui/MyProfile/deletion/DeleteAccountCompleteScreen')), in: ['MyPage'] },
  NotificationScreen: { screen: lazy(() => import('@/ui/MyProfile/NotificationScreen')), in: ['Home', 'MyPage'] },
  Referral: { screen: lazy(() => import('@/ui/MyProfile/referral/ReferralScreen')), in: ['Home', 'MyPage'] },
};
