/** The toasts that were shown, and the button of the last one. */
export const fake = { shown: [] as unknown[], press: undefined as (() => void) | undefined };

export function showToast(
  message: unknown,
  _duration?: number,
  options: { readonly onPress?: () => void; readonly rightButtonTitle?: string; readonly toastContainer?: unknown } = {},
) {
  fake.shown.push(message);
  fake.press = options.onPress;
}
