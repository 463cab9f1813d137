import { useRef } from 'react';
import type { View } from 'react-native';
import { useFocusInside } from './useFocusInside';

/** For the outermost view of a dialog above a screen: `<View {...useModalLayer(title)} style={styles.layer}>`. */
export function useModalLayer(label: string | undefined, isOpen = true) {
  const ref = useRef<View>(null);
  useFocusInside(ref, isOpen);
  return { ref, role: 'dialog', 'aria-modal': true, accessibilityLabel: label, tabIndex: -1 } as const;
}
