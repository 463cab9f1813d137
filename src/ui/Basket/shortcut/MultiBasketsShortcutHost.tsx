import { useSyncExternalStore } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteName } from '@/navigation/routes';
import { useIsServiceAvailable } from '@/store/app/appScreen';
import { useMultiBasketsConfigsForNewHome } from '@/store/app/configs';
import { useIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import { MultiBasketsFloatingButton } from './MultiBasketsFloatingButton';

/** Floats the way to the baskets over the screens that the service names, whichever navigator shows them. */
export function MultiBasketsShortcutHost() {
  const route = useSyncExternalStore(NavigationService.onScreenChanged, NavigationService.getCurrentScreenName) ?? '';
  const { showBasketIconOnScreens } = useMultiBasketsConfigsForNewHome();
  const isWantedBySubHome = useSelector((state) => state.newBaskets.showSubHomeBasket);
  const isServiceAvailable = useIsServiceAvailable();
  if (!useIsMultiBasketsEnabled()) return null;

  const showBasket = showBasketIconOnScreens.includes(route) && (route !== RouteName.SubHomeStack || isWantedBySubHome);
  // There home says at its end that nobody delivers.
  const hasBottomView = !isServiceAvailable && route === RouteName.Home;
  return <MultiBasketsFloatingButton showBasket={showBasket} hasBottomView={hasBottomView} from={route} />;
}
