/**
 * Stands in for the native alert modules of Android and iOS, so that code without a phone can read
 * alerts and press their buttons. Both modules turn their own format into an `Alert` and add it
 * through `show` to one shared list, with the newest last. A pressed button takes its alert off
 * the list and then calls the app's callback.
 */
type Alert = { readonly texts: readonly string[]; readonly buttons: ReadonlyMap<string, () => void>; readonly dismiss?: () => void };
type AndroidAlert = { readonly title: string; readonly message: string } & Partial<Record<Button, string>>;
type IosAlert = { readonly title: string; readonly message?: string; readonly buttons: readonly Readonly<Record<string, string>>[] };

/**
 * This order is also the order in which an Android alert lists its buttons.
 */
const buttonKeys = ['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const;
type Button = (typeof buttonKeys)[number];

/** The phone's own alerts, which stay above the app until a button is pressed. */
export function createAlerts() {
  let alerts: readonly Alert[] = [];
  let isInFront = true;
  const show = (texts: readonly (string | undefined)[], buttons: readonly (readonly [string, () => void])[], dismiss?: () => void) => {
    const alert: Alert = {
      dismiss,
      texts: texts.filter((text) => text !== undefined),
      buttons: new Map(
        buttons.map(([label, answer]) => [
          label,
          () => {
            // The alert goes before its answer is given, so code that the answer runs no longer
            // finds it on the list.
            alerts = alerts.filter((other) => other !== alert);
            answer();
          },
        ]),
      ),
    };
    alerts = [...alerts, alert];
  };

  /** Android closes its alert without an answer. */
  function dismiss() {
    const closed = alerts;
    // Emptied before the callbacks run, so an alert that one of them opens stays.
    alerts = [];
    for (const alert of closed) alert.dismiss?.();
  }

  return {
    modules: {
      DialogManagerAndroid: {
        getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...Object.fromEntries(buttonKeys.map((key) => [key, key])) }),
        showAlert: (alert: AndroidAlert, _: unknown, answer: (action: string, key?: Button) => void) => {
          // In the background it is dropped without a word.
          if (!isInFront) return;
          // A new Android alert replaces those still open, and they answer `dismissed`. On iOS
          // alerts pile up instead.
          dismiss();
          show(
            [alert.title, alert.message],
            buttonKeys.flatMap((key) => (alert[key] ? [[alert[key], () => answer('buttonClicked', key)] as const] : [])),
            () => answer('dismissed'),
          );
        },
      },
      AlertManager: {
        // Each button maps a key to its label: with `{ '1': 'OK' }`, pressing OK answers `'1'`.
        alertWithArgs: ({ title, message, buttons }: IosAlert, answer: (key: string) => void) =>
          show(
            [title, message],
            buttons.flatMap((button) => Object.entries(button).map(([key, label]) => [label, () => answer(key)] as const)),
          ),
      },
    },
    dismiss,
    move(toFront: boolean) {
      isInFront = toFront;
    },
    getTexts: () => alerts.flatMap(({ texts, buttons }) => [...texts, ...buttons.keys()]),
    // Only the newest alert can be pressed. Without an alert or a matching label this is
    // undefined.
    findButton: (label: string) => alerts.at(-1)?.buttons.get(label),
  };
}
