import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { hideModal, onSheet, type Sheet } from '@/platform/messages/actionSheet';
import { useStepBack } from '@/ui/commons/useStepBack';
import { ActionSheet } from './ActionSheet';

/** Shows the sheets of `showModal` above a screen. Draw it above the screen: `<Layered above={<ActionSheetRoot />}>`. */
export function ActionSheetRoot() {
  const isFocused = useIsFocused();
  const [sheet, setSheet] = useState<Sheet>();
  const [isOpen, setIsOpen] = useState(false);
  /** Unlike the state this changes at once, because the content can close the sheet and leave the screen in one go. */
  const isWanted = useRef(false);

  useEffect(() => {
    if (!isFocused) return;
    return onSheet((next) => {
      isWanted.current = Boolean(next);
      setIsOpen(isWanted.current);
      if (next) setSheet(next);
    });
  }, [isFocused]);

  useStepBack(isOpen, () => {
    const isStep = isWanted.current;
    hideModal();
    return isStep;
  });

  return sheet ? <ActionSheet {...sheet} isOpen={isOpen} onGone={() => setSheet(undefined)} /> : null;
}
