import { mayLeaveApp } from './addresses';

export const fake = {
  /** Starts the app, when there is one. */
  initialUrl: null as string | null,
  /** What has left the app. */
  opened: [] as string[],
  listeners: new Set<(url: string) => void>(),
  open(url: string) {
    for (const listener of fake.listeners) listener(url);
  },
};

export const getInitialUrl = async () => fake.initialUrl;

export function onUrl(listener: (url: string) => void) {
  fake.listeners.add(listener);
  return () => void fake.listeners.delete(listener);
}

export async function openOutside(url: string) {
  if (mayLeaveApp(url)) fake.opened.push(url);
}
