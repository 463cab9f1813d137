import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type ToastOptions = {
  /** The box alone, placed by `toastContainer`, without the layer over the whole app. */
  readonly noOverlay?: boolean;
  /** Moves the box: the style of the layer around it. */
  readonly style?: StyleProp<ViewStyle>;
  readonly toastContainer?: StyleProp<ViewStyle>;
  readonly messageStyle?: StyleProp<TextStyle>;
  readonly animationName?: 'fade' | 'slideUp';
  /** A button beside the message, when both are given. */
  readonly onPress?: () => void;
  readonly rightButtonTitle?: string;
};

export type ToastContent = {
  readonly id: number;
  readonly message: ReactNode;
  readonly duration: number;
  readonly options: ToastOptions;
};

let show: ((toast: ToastContent) => void) | undefined;
let lastId = 0;

/** Shows a short message over every screen, in place of the one before. */
export function showToast(message: ReactNode, duration = 3000, options: ToastOptions = {}) {
  lastId += 1;
  show?.({ id: lastId, message, duration, options });
}

/** For the one view that draws toasts; what is shown before it stands is dropped. */
export function onToast(listener: (toast: ToastContent) => void) {
  show = listener;
  return () => {
    if (show === listener) show = undefined;
  };
}
