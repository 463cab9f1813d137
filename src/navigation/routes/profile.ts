import { route } from '@/navigation/route';

export const profileRoutes = {
  MyPage: route({ link: {}, leadsStack: true }),
  EditProfile: route({ outlastsReload: true }),
  Gender: route({ presentation: 'modal' }),
  Birthday: route({ presentation: 'modal' }),
  Occupation: route({ presentation: 'modal' }),
  ExperimentalFeatures: route({ link: {} }),
  NotificationScreen: route({ outlastsReload: true }),
  InfoSharingScreen: route({ link: {} }),
  DeleteAccountConfirmationScreen: route(),
  DeleteAccountCompleteScreen: route({ presentation: 'containedModal' }),
  Referral: route<{ readonly referralUserId?: string }>({ link: { referralUserId: 'may' }, hasLightStatusBar: true }),
};
