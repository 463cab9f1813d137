import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones `aria-modal` does this. */
export function useFocusInside(_view: RefObject<View | null>, _isOpen = true) {}
