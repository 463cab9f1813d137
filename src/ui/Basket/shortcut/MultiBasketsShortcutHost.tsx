import { useSyncExternalStore } from 'react';
import { PermissionStatus } from '@/model/app/permission';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPosition } from '@/store/address/address';
import { selectIsServiceAvailable, selectLocationPermission } from '@/store/app/appScreen';
import { selectShortcutScreens } from '@/store/basket/merchantBasket';
import { useSelector } from '@/store/hooks';
import { useIsKeyboardShown } from '@/ui/commons/useIsKeyboardShown';
import { OngoingOrderShortcut } from '@/ui/Home/shortcut/OngoingOrderShortcut';
import { useIsUnderWay } from '@/ui/Home/shortcut/useIsUnderWay';
import { MultiBasketsFloatingButton } from './MultiBasketsFloatingButton';
import { useAreShortcutsHidden } from './useHideShortcuts';

/** Floats the way to the baskets over the screens that the service names, whichever navigator shows them. */
export function MultiBasketsShortcutHost() {
  const route = useSyncExternalStore(NavigationService.onScreenChanged, NavigationService.getCurrentScreenName) ?? '';
  const { showBasketIconOnScreens, showOngoingOrdersOnScreens } = useSelector(selectShortcutScreens);
  const { showSubHomeBasket, showSubHomeOngoing } = useSelector((state) => state.newBaskets);
  const isServiceAvailable = useSelector(selectIsServiceAvailable);
  const isUnderWay = useIsUnderWay();
  // Above a keyboard, or the question for a location, they would lie over what one looks for.
  const isTyping = useIsKeyboardShown();
  const isHidden = useAreShortcutsHidden();
  const isAsked = useSelector((state) => !selectPosition(state) && selectLocationPermission(state) === PermissionStatus.DENIED) && route === 'Home';

  const isWanted = (screens: readonly string[], isWantedBySubHome: boolean) =>
    !isTyping && !isHidden && !isAsked && screens.includes(route) && (route !== 'SubHomeStack' || isWantedBySubHome);
  const showOngoing = isUnderWay && isWanted(showOngoingOrdersOnScreens, showSubHomeOngoing);
  // Where nobody delivers, home says so at its end.
  const hasBottomView = showOngoing || (!isServiceAvailable && route === 'Home');
  return (
    <>
      <MultiBasketsFloatingButton showBasket={isWanted(showBasketIconOnScreens, showSubHomeBasket)} hasBottomView={hasBottomView} from={route} />
      {showOngoing && <OngoingOrderShortcut />}
    </>
  );
}
