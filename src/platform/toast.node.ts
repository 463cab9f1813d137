/** The messages that a customer would have seen, and the button of the last one. */
export const fake = { shown: [] as unknown[], press: undefined as (() => void) | undefined };

export function showToast(
  message: unknown,
  _duration?: number,
  { onPress }: { readonly onPress?: () => void; readonly toastContainer?: object } = {},
) {
  fake.shown.push(message);
  fake.press = onPress;
}
