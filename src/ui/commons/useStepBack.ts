import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';
import { useBackPress } from './useBackPress';

/**
 * While active, each way back (button, swipe, Escape, the browser's button) first calls `takeStep`, for a step inside the screen.
 * If that returns false, the screen closes.
 */
export function useStepBack(isWanted: boolean, takeStep: () => boolean) {
  const navigation = useNavigation();
  const isActive = useIsFocused() && isWanted;
  useBackPress(() => {
    if (!takeStep()) NavigationService.back();
  }, isActive);
  usePreventRemove(isActive, ({ data: { action } }) => {
    const isWayBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (!isWayBack || !takeStep()) navigation.dispatch(action);
  });
}
