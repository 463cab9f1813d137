import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import { isCatalogue } from '@/app/start';
import type { appRoutes } from '@/navigation/routes/app';
import { EntryScreen } from '@/ui/Entry/EntryScreen';

const lazy = lazyScreenOf('ordering');

export const appScreens: ScreensOf<typeof appRoutes> = {
  Entry: { screen: EntryScreen, in: ['Root'] },
  ModalDialog: { screen: lazy(() => import('@/ui/ModalDialog/ModalDialogScreen')), in: ['Catalogue', 'Home', 'Merchant'] },
  DevConfigView: { screen: lazy(() => import('@/ui/DevConfig/DevConfigScreen')), in: ['MyPage'] },
  WebView: {
    screen: lazy(() => import('@/ui/WebView/WebViewScreen')),
    in: ['Catalogue', 'OnboardingSignUp', 'Login', 'Home', 'OrderStatus', 'MyPage', 'ExpressBookingStatusScreen'],
  },
  Catalogue: { screen: isCatalogue ? lazy(() => import('@/ui/commons/catalogue/CatalogueScreen')) : undefined, in: ['Catalogue'] },
};
