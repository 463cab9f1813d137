export const hasBackButton = true;

export const fake = {
  exits: 0,
  listeners: new Set<() => boolean>(),
  /** Returns whether a listener has handled the press. */
  press: () => [...fake.listeners].some((listener) => listener()),
};

export function onBackButton(listener: () => boolean) {
  fake.listeners.add(listener);
  return () => void fake.listeners.delete(listener);
}

export function exitApp() {
  fake.exits += 1;
}
