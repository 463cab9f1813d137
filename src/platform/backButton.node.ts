export const hasBackButton = true;

const listeners = new Set<() => boolean>();

export const fake = {
  exits: 0,
  /** Whether somebody takes the press. */
  press: () => [...listeners].some((listener) => listener()),
};

export function onBackButton(listener: () => boolean) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function exitApp() {
  fake.exits += 1;
}
