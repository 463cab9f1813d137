import type { ComponentType } from 'react';
import { createStack, lockedFadingModal } from '@/app/navigators/createStack';
import { HomeNavigator } from '@/app/navigators/HomeNavigator';
import { OnboardingNavigator } from '@/app/navigators/OnboardingNavigator';
import { PermissionReminderNavigator } from '@/app/navigators/PermissionReminderNavigator';
import { screens } from '@/app/screens';
import { isCatalogue } from '@/app/start';
import { NavigationService } from '@/navigation/NavigationService';
import { onDialog } from '@/platform/dialog';
import { lazyScreen } from '@/ui/commons/lazyScreen';

onDialog((params) => {
  NavigationService.navigate('ModalDialog', params);
  return NavigationService.getCurrentScreenName() === 'ModalDialog';
});

export const RootNavigator = createStack(
  {
    ...(isCatalogue && {
      Catalogue: lazyScreen(() => import('@/ui/commons/catalogue/CatalogueScreen')),
      ModalDialog: lockedFadingModal(screens.ModalDialogScreen),
      WebView: screens.WebView,
    }),
    Entry: screens.EntryScreen,
    Onboarding: OnboardingNavigator,
    PermissionReminder: PermissionReminderNavigator,
    Home: HomeNavigator,
  },
  { animation: 'fade' },
) as ComponentType;
