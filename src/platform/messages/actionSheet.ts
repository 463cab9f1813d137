import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type SheetOptions = {
  /** In the bar, beside the button that closes the sheet. */
  readonly title?: string;
  readonly hiddenNavigationBar?: boolean;
  readonly navigationBarContainerStyle?: StyleProp<ViewStyle>;
  /** Leaves no room for the phone's own bar at the bottom. */
  readonly hiddenBottomSafeArea?: boolean;
  /** False: it can't be dragged away. */
  readonly gestureEnabled?: boolean;
  /** False: it stays where it is when the keyboard comes. */
  readonly keyboardHandlerEnabled?: boolean;
  /** For a list that scrolls by itself; anything else scrolls with the sheet when it is too long. */
  readonly scrollsItself?: boolean;
};

export type Sheet = { readonly content: ReactNode; readonly options: SheetOptions };
type Root = (sheet: Sheet | undefined) => void;

const roots: Root[] = [];
let shownBy: Root | undefined;

/**
 * Shows a view in the sheet that comes up from the bottom: `showModal(<FeeExplanation fee={fee} />, { title })`.
 * Every `Screen` has room for it; one with a frame of its own draws an `ActionSheetRoot` above it. A new sheet takes the place of the last.
 */
export function showModal(content: ReactNode, options: SheetOptions = {}) {
  shownBy = roots.at(-1);
  shownBy?.({ content, options });
}

export const hideModal = () => shownBy?.(undefined);

/** For the roots of the screens in front. */
export function onSheet(root: Root) {
  roots.push(root);
  return () => void roots.splice(roots.lastIndexOf(root), 1);
}
