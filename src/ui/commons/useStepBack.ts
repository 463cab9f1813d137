import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';
import { useBackPress } from './useBackPress';

/**
 * While active, every way back from the screen in front first takes a step within it: the phone's button and swipe, Escape, the browser's button.
 * `takeStep` tells whether there was one; else the screen closes.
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
