import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type ToastOptions = {
  /** Shows only the box, placed by `toastContainer`, without the layer over the whole app. */
  readonly noOverlay?: boolean;
  /** The style of the layer around the box, to move it. */
  readonly style?: StyleProp<ViewStyle>;
  readonly toastContainer?: StyleProp<ViewStyle>;
  readonly messageStyle?: StyleProp<TextStyle>;
  readonly animationName?: 'fade' | 'slideUp';
  /** A button beside the message, if both are given. */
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

/** Shows a short message above all screens. It replaces the last one. */
export function showToast(message: ReactNode, duration = 3000, options: ToastOptions = {}) {
  lastId += 1;
  show?.({ id: lastId, message, duration, options });
}

/** Set by the view that draws toasts; earlier ones are dropped. */
export function onToast(listener: (toast: ToastContent) => void) {
  show = listener;
  return () => {
    if (show === listener) show = undefined;
  };
}
