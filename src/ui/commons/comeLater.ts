import type { ComponentType } from 'react';
import { afterTransition } from '@/platform/afterTransition';
import { afterFirstScreen } from '@/platform/firstScreen';
import { joinLaterIcons } from './icons/IconSet';
import { joinLaterScenes } from './pictures/scenes';

type Fetch = () => Promise<unknown>;

/** What comes without being asked for: where the app can begin, then what is missing there, then the screens behind it. */
const ahead = { first: [] as Fetch[], parts: [] as Fetch[], screens: [] as Fetch[] };
let joinSlices = async () => {};
/** Until whoever waits for a view has it. */
let isServed: Promise<unknown> = Promise.resolve();

/** Hands over how the slices come that the first screen doesn't need: later views read them. */
export function connectLaterSlices(join: () => Promise<void>) {
  joinSlices = join;
}

/** A view whose code comes after the first screen, or when it is wanted before that. */
export function comeLater<Props>(kind: keyof typeof ahead, load: () => Promise<Readonly<Record<string, ComponentType<Props>>>>) {
  let loaded: ComponentType<Props> | undefined;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  async function fetch() {
    // Where the app can begin nothing is needed that comes later.
    const [module] = await Promise.all([load(), ...(kind === 'first' ? [] : [joinSlices(), joinLaterScenes(), joinLaterIcons()])]);
    loaded ??= Object.values(module)[0];
    arrive();
  }
  ahead[kind].push(fetch);
  return {
    get: () => loaded,
    /** For somebody who waits. What comes ahead makes way. */
    fetch() {
      const fetching = fetch();
      isServed = Promise.allSettled([isServed, fetching]).then(() => pause(HEAD_START));
      return fetching;
    },
    /** Waits for whoever fetches it. */
    arrival,
  };
}

/** What a screen needs to show its own answers. */
const HEAD_START = 1000;
/** Until what didn't come is tried again. */
const NEXT_TRY = 5000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Fetches the screens at which the app can begin. */
export const fetchFirst = () => Promise.all(ahead.first.map((fetch) => fetch().catch(() => undefined)));

/** Fetches what isn't here yet, one after another, so that the screen in front stays quick. */
export async function fetchAhead() {
  await afterFirstScreen;
  await fetchFirst();
  await pause(HEAD_START);
  for (;;) {
    await new Promise<void>((resolve) => void afterTransition(resolve));
    await isServed;
    const queue = ahead.parts.length > 0 ? ahead.parts : ahead.screens;
    const fetch = queue.shift();
    if (!fetch) return;
    await fetch().catch(() => {
      queue.push(fetch);
      return pause(NEXT_TRY);
    });
  }
}
