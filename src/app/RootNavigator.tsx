import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/app/lazyScreen';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { onDialog } from '@/platform/dialog';
import { HomeScreen } from '@/ui/Home/HomeScreen';

const Stack = createNativeStackNavigator<RouteParams>();

NavigationService.register(['Home', 'ModalDialog']);

onDialog((params) => {
  NavigationService.navigate('ModalDialog', params);
  return NavigationService.getCurrentScreenName() === 'ModalDialog';
});

const ModalDialogScreen = lazyScreen(() => import('@/ui/ModalDialog/ModalDialogScreen'));
const dialogOptions = { presentation: 'transparentModal', animation: 'fade', gestureEnabled: false } as const;

/** In a browser `/?kit` opens the kit's catalogue in place of the app. */
const CatalogueScreen = globalThis.location?.search === '?kit' && lazyScreen(() => import('@/ui/commons/catalogue/CatalogueScreen'));

export function RootNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
      {CatalogueScreen && <Stack.Screen name="Catalogue" component={CatalogueScreen} />}
      <Stack.Screen name="Home" component={HomeScreen} />
      <Stack.Screen name="ModalDialog" component={ModalDialogScreen} options={dialogOptions} />
    </Stack.Navigator>
  );
}
