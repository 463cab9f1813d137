import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsKeyboardShown } from './useIsKeyboardShown';

/** The height of the phone's own bar at the lower edge of the screen, as long as the keyboard doesn't cover it. */
export function useBottomSpace() {
  const { bottom } = useSafeAreaInsets();
  return useIsKeyboardShown() ? 0 : bottom;
}
