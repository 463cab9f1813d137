type Alert = { readonly texts: readonly string[]; readonly buttons: ReadonlyMap<string, () => void> };
type AndroidAlert = { readonly title: string; readonly message: string } & Partial<Record<Button, string>>;
type IosAlert = { readonly title: string; readonly message?: string; readonly buttons: readonly Readonly<Record<string, string>>[] };

const buttonKeys = ['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const;
type Button = (typeof buttonKeys)[number];

/** The phone's own alerts, which stay above the app until a button is pressed. */
export function createAlerts() {
  let alerts: readonly Alert[] = [];
  const show = (texts: readonly (string | undefined)[], buttons: readonly (readonly [string, () => void])[]) => {
    const alert: Alert = {
      texts: texts.filter((text) => text !== undefined),
      buttons: new Map(
        buttons.map(([label, answer]) => [
          label,
          () => {
            alerts = alerts.filter((other) => other !== alert);
            answer();
          },
        ]),
      ),
    };
    alerts = [...alerts, alert];
  };

  return {
    modules: {
      DialogManagerAndroid: {
        getConstants: () => ({ buttonClicked: 'buttonClicked', ...Object.fromEntries(buttonKeys.map((key) => [key, key])) }),
        showAlert: (alert: AndroidAlert, _: unknown, answer: (action: string, key: Button) => void) =>
          show(
            [alert.title, alert.message],
            buttonKeys.flatMap((key) => (alert[key] ? [[alert[key], () => answer('buttonClicked', key)] as const] : [])),
          ),
      },
      AlertManager: {
        alertWithArgs: ({ title, message, buttons }: IosAlert, answer: (key: string) => void) =>
          show(
            [title, message],
            buttons.flatMap((button) => Object.entries(button).map(([key, label]) => [label, () => answer(key)] as const)),
          ),
      },
    },
    getTexts: () => alerts.flatMap(({ texts, buttons }) => [...texts, ...buttons.keys()]),
    findButton: (label: string) => alerts.at(-1)?.buttons.get(label),
  };
}
