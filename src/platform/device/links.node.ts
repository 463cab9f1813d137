import { mayLeaveApp } from '@/platform/addresses';

export const fake = {
  /** The link that starts the app, if there is one. */
  initialUrl: null as string | null,
  /** The addresses that were opened outside the app. */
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
