import type { ComponentType } from 'react';
import { afterTransition } from '@/platform/screen/afterTransition';
import { afterFirstScreen } from '@/platform/screen/firstScreen';
import type { AreaName } from '@/store';
import { loadLazyIcons } from './icons/IconSet';
import { loadLazyScenes } from './pictures/scenes';

type Fetch = () => Promise<unknown>;

/** The code that loads in advance, in this order: the screens with which the app can begin, missing parts of those, and all other screens. */
const ahead = { first: [] as Fetch[], parts: [] as Fetch[], screens: [] as Fetch[] };
let joinArea: (name: AreaName) => Promise<unknown> = async () => {};
/** Resolves when no customer is waiting for a view, so that loading in advance can go on. */
let isServed: Promise<unknown> = Promise.resolve();
/** Lets loading in advance go on, after it has loaded all that there was. */
let goOn = () => {};

/** Sets the function that loads the slices and watchers of an area, which its views need. */
export function connectAreas(join: typeof joinArea) {
  joinArea = join;
}

/** What all views after the first screen need. */
const basis = [() => joinArea('ordering'), loadLazyScenes, loadLazyIcons];

/** A module that exports only the view: of several exports, the first by name would be shown. */
export type ViewModule<Module, Props = object> = {
  readonly [Name in keyof Module]: Exclude<keyof Module, Name> extends never ? ComponentType<Props> : never;
};

/** A view whose code loads after the first screen, or as soon as it is opened. The slices and watchers of its `area` load with it. */
export function lazyCode<Props>(
  kind: keyof typeof ahead,
  load: () => Promise<Readonly<Record<string, ComponentType<Props>>>>,
  area: AreaName = 'ordering',
) {
  let loaded: ComponentType<Props> | undefined;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  async function fetch() {
    // The first screens need nothing that loads later.
    const needed = kind === 'first' ? [] : [...basis.map((bring) => bring()), joinArea(area)];
    const [module] = await Promise.all([load(), ...needed]);
    loaded ??= Object.values(module)[0];
    arrive();
  }
  ahead[kind].push(fetch);
  goOn();
  return {
    get: () => loaded,
    /** For a view that the customer has opened. Loading in advance waits for it. */
    fetch() {
      const fetching = fetch();
      isServed = Promise.allSettled([isServed, fetching]).then(() => pause(HEAD_START));
      return fetching;
    },
    /** Resolves when the code has loaded, in advance or for the customer. */
    arrival,
  };
}

/** Time for a screen to load its own data first, in milliseconds. */
const HEAD_START = 1000;
/** The pause before a failed download is tried again, in milliseconds. */
const NEXT_TRY = 5000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Loads the screens with which the app can begin. */
export const fetchFirst = () => Promise.all(ahead.first.map((fetch) => fetch().catch(() => undefined)));

/** Loads all other code one by one, so that the current screen stays responsive. Loaded code can define further views, which follow. */
export async function fetchAhead() {
  await afterFirstScreen;
  await fetchFirst();
  await pause(HEAD_START);
  for (;;) {
    await new Promise<void>((resolve) => void afterTransition(resolve));
    await isServed;
    const queue = ahead.parts.length > 0 ? ahead.parts : ahead.screens;
    const fetch = queue.shift();
    if (!fetch) {
      await new Promise<void>((resolve) => {
        goOn = resolve;
      });
      continue;
    }
    await fetch().catch(() => {
      queue.push(fetch);
      return pause(NEXT_TRY);
    });
  }
}
