import type { ComponentType } from 'react';
import { afterTransition } from '@/platform/afterTransition';
import { joinLaterIcons } from './icons/IconSet';
import { joinLaterScenes } from './pictures/scenes';

const fetches: (() => Promise<unknown>)[] = [];
let joinSlices = async () => {};

/** Hands over how the slices come that the first screen doesn't need: later views read them. */
export function connectLaterSlices(join: () => Promise<void>) {
  joinSlices = join;
}

/** A view whose code comes after the first screen, or when it is wanted before that. */
export function comeLater<Props>(load: () => Promise<Readonly<Record<string, ComponentType<Props>>>>) {
  let loaded: ComponentType<Props> | undefined;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  async function fetch() {
    const [module] = await Promise.all([load(), joinSlices(), joinLaterScenes(), joinLaterIcons()]);
    loaded ??= Object.values(module)[0];
    arrive();
  }
  fetches.push(fetch);
  /** `arrival` waits for whoever fetches it. */
  return { get: () => loaded, fetch, arrival };
}

/** What the first screen needs to show its own answers. */
const HEAD_START = 1000;

/** Fetches what isn't here yet, one after another, so that the screen in front stays quick. */
export async function fetchAhead() {
  await new Promise((resolve) => setTimeout(resolve, HEAD_START));
  for (const fetch of fetches) {
    await new Promise<void>((resolve) => void afterTransition(resolve));
    await fetch().catch(() => undefined);
  }
}
