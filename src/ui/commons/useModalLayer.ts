import { use, useEffect, useRef } from 'react';
import { AccessibilityInfo, TextInput, type View } from 'react-native';
import { afterTransition } from '@/platform/screen/afterTransition';
import { CoverContext } from './CoverContext';

/**
 * For the outermost view of a dialog above a screen: `<View {...useModalLayer(title)} style={styles.layer}>`.
 * While it is open, screen readers stay inside it. If it isn't a screen of its own, draw it in the `above` of a `Layered`.
 */
export function useModalLayer(_label: string | undefined, isOpen = true) {
  const ref = useRef<View>(null);
  const setIsCovered = use(CoverContext);
  useEffect(() => {
    if (!isOpen) return;
    setIsCovered(true);
    const stop = leadReaderInto(ref);
    return () => {
      stop();
      setIsCovered(false);
    };
  }, [isOpen, setIsCovered]);
  // Without a name of its own, because the screen reader goes to the title. Android leads it only into what is marked as important.
  return { ref, accessibilityViewIsModal: isOpen, importantForAccessibility: 'yes' } as const;
}

/** Leads the screen reader to the first element of a layer that has just opened, unless a field in it has taken the keyboard. */
function leadReaderInto(layer: { readonly current: View | null }) {
  const field = TextInput.State.currentlyFocusedInput();
  return afterTransition(() => {
    if (layer.current && TextInput.State.currentlyFocusedInput() === field) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
  });
}
