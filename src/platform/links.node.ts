import { mayLeaveApp } from './addresses';

const listeners = new Set<(url: string) => void>();

export const fake = {
  /** Starts the app, when there is one. */
  initialUrl: null as string | null,
  /** What has left the app. */
  opened: [] as string[],
  open(url: string) {
    for (const listener of listeners) listener(url);
  },
};

export const getInitialUrl = async () => fake.initialUrl;

export function onUrl(listener: (url: string) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export async function openOutside(url: string) {
  if (mayLeaveApp(url)) fake.opened.push(url);
}
