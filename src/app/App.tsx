import { type LinkingOptions, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { fetchScreensAhead } from '@/app/lazyScreen';
import { RootNavigator } from '@/app/RootNavigator';
import { createStore } from '@/app/store';
import { setLanguage } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { getLanguages } from '@/platform/locale';
import { AlertHost } from '@/ui/commons/AlertHost';
import { useAppFonts } from '@/ui/commons/fonts';
import { NetworkStatusBanner } from '@/ui/commons/NetworkStatusBanner';
import { Toast } from '@/ui/commons/Toast';

const starting = createStore();

/** Keeps the address at "/", so that the browser's back button goes back screen by screen. */
const linking: LinkingOptions<RouteParams> = {
  prefixes: [],
  getInitialURL: () => null,
  getPathFromState: () => '/',
  getStateFromPath: () => undefined,
};

export function App() {
  const hasFonts = useAppFonts();
  const [hasTexts, setHasTexts] = useState(false);
  const [store, setStore] = useState<Awaited<typeof starting>>();

  useEffect(() => {
    starting.then(setStore);
    setLanguage(getLanguages().find((tag) => tag === 'vi' || tag === 'en') === 'vi' ? 'vi' : 'en').then(() => setHasTexts(true));
  }, []);

  if (!hasFonts || !hasTexts || !store) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer
          ref={NavigationService.setTopLevelNavigator}
          linking={linking}
          onReady={fetchScreensAhead}
          documentTitle={{ enabled: false }}
        >
          <RootNavigator />
        </NavigationContainer>
        <NetworkStatusBanner />
        <Toast />
        <AlertHost />
      </SafeAreaProvider>
    </Provider>
  );
}
