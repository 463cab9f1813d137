import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { isStepBack, NavigationService } from '@/navigation/NavigationService';
import { useBackPress } from './useBackPress';

/**
 * While active, each way back (button, swipe, Escape, the browser's button) first calls `takeStep`, for a step inside the screen.
 * If that returns false, the screen closes. What the app itself removes closes at once.
 */
export function useStepBack(isWanted: boolean, takeStep: () => boolean) {
  const navigation = useNavigation();
  const isActive = useIsFocused() && isWanted;
  useBackPress(() => {
    if (!takeStep()) NavigationService.back();
  }, isActive);
  usePreventRemove(isActive, ({ data: { action } }) => {
    if (!isStepBack(action) || !takeStep()) navigation.dispatch(action);
  });
}
