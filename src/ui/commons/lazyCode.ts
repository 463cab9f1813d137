import type { ComponentType } from 'react';
import { afterTransition } from '@/platform/afterTransition';
import { afterFirstScreen } from '@/platform/firstScreen';
import { loadLazyIcons } from './icons/IconSet';
import { loadLazyScenes } from './pictures/scenes';

type Fetch = () => Promise<unknown>;

/** What is fetched without being asked for: where the app can begin, then what is missing there, then the screens behind it. */
const ahead = { first: [] as Fetch[], parts: [] as Fetch[], screens: [] as Fetch[] };
let joinArea: (name: string) => Promise<unknown> = async () => {};
/** Until the views that a customer waits for have come. */
let isServed: Promise<unknown> = Promise.resolve();

/** Hands over how the slices and watchers of an area come: its views read them. */
export function connectAreas(join: (name: never) => Promise<unknown>) {
  joinArea = join as typeof joinArea;
}

/** What every view after the first screen may count on. */
const basis = [() => joinArea('ordering'), loadLazyScenes, loadLazyIcons];

/** A view whose code comes after the first screen, or when it is wanted before that; those of an `area` bring its slices and watchers. */
export function lazyCode<Props>(
  kind: keyof typeof ahead,
  load: () => Promise<Readonly<Record<string, ComponentType<Props>>>>,
  area: string = 'ordering',
) {
  let loaded: ComponentType<Props> | undefined;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  async function fetch() {
    // Where the app can begin nothing is needed that comes later.
    const needed = kind === 'first' ? [] : [...basis.map((bring) => bring()), joinArea(area)];
    const [module] = await Promise.all([load(), ...needed]);
    loaded ??= Object.values(module)[0];
    arrive();
  }
  ahead[kind].push(fetch);
  return {
    get: () => loaded,
    /** For a customer who waits. What is fetched ahead makes way. */
    fetch() {
      const fetching = fetch();
      isServed = Promise.allSettled([isServed, fetching]).then(() => pause(HEAD_START));
      return fetching;
    },
    /** Comes true when the code has been fetched, by whichever way. */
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
