import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { hideModal, onSheet, type Sheet } from '@/platform/actionSheet';
import { useBackPress } from '@/ui/commons/useBackPress';
import { ActionSheet } from './ActionSheet';

/** Draws what `showModal` asks for over a screen: the last child of the screen's outermost view. */
export function ActionSheetRoot() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [sheet, setSheet] = useState<Sheet>();
  const [isOpen, setIsOpen] = useState(false);
  const isWanted = useRef(false);

  useEffect(() => {
    if (!isFocused) return;
    return onSheet((next) => {
      isWanted.current = Boolean(next);
      setIsOpen(isWanted.current);
      if (next) setSheet(next);
    });
  }, [isFocused]);

  useBackPress(hideModal, isOpen && isFocused);
  // The browser's back button and a phone's swipe close the sheet before the screen.
  usePreventRemove(isOpen && isFocused, ({ data: { action } }) => {
    if (isWanted.current && (action.type === 'GO_BACK' || action.type === 'POP')) hideModal();
    else navigation.dispatch(action);
  });

  return sheet ? <ActionSheet {...sheet} isOpen={isOpen} onGone={() => setSheet(undefined)} /> : null;
}
