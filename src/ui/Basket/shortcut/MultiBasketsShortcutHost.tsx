import { useSyncExternalStore } from 'react';
import { PermissionStatus } from '@/model/app/permission';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsUnderWay } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { selectIsServiceAvailable, selectLocationPermission } from '@/store/app/appScreen';
import { selectShortcutScreens } from '@/store/basket/merchantBasket';
import { selectShowsSubHomeBasket, selectShowsSubHomeOngoing } from '@/store/basket/newBaskets';
import { useSelector } from '@/store/hooks';
import { useIsKeyboardShown } from '@/ui/commons/useIsKeyboardShown';
import { OngoingOrderShortcut } from '@/ui/Home/shortcut/OngoingOrderShortcut';
import { MultiBasketsFloatingButton } from './MultiBasketsFloatingButton';
import { useAreShortcutsHidden } from './useHideShortcuts';

/** Shows the shortcut to the baskets above all screens that the service has configured. */
export function MultiBasketsShortcutHost() {
  const route = useSyncExternalStore(NavigationService.onScreenChanged, NavigationService.getCurrentScreenName) ?? '';
  const { showBasketIconOnScreens, showOngoingOrdersOnScreens } = useSelector(selectShortcutScreens);
  const showSubHomeBasket = useSelector(selectShowsSubHomeBasket);
  const showSubHomeOngoing = useSelector(selectShowsSubHomeOngoing);
  const isServiceAvailable = useSelector(selectIsServiceAvailable);
  const isUnderWay = useSelector(selectIsUnderWay);
  // The shortcuts would cover the screen's content above a keyboard or the question for an address.
  const isTyping = useIsKeyboardShown();
  const isHidden = useAreShortcutsHidden();
  const isAsked = useSelector((state) => !selectPosition(state) && selectLocationPermission(state) === PermissionStatus.DENIED) && route === 'Home';

  const isWanted = (screens: readonly string[], isWantedBySubHome: boolean) =>
    !isTyping && !isHidden && !isAsked && screens.includes(route) && (route !== 'SubHomeStack' || isWantedBySubHome);
  const showOngoing = isUnderWay && isWanted(showOngoingOrdersOnScreens, showSubHomeOngoing);
  // Without delivery to the address, home shows a message at its lower edge.
  const hasBottomView = showOngoing || (!isServiceAvailable && route === 'Home');
  return (
    <>
      <MultiBasketsFloatingButton showBasket={isWanted(showBasketIconOnScreens, showSubHomeBasket)} hasBottomView={hasBottomView} from={route} />
      {showOngoing && <OngoingOrderShortcut />}
    </>
  );
}
