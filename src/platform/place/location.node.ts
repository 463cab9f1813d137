import { type Coordinates, DEFAULT_LOCATION } from '@/model/coordinates';

type Watcher = (position: Coordinates) => void;

/** Steers the phone's position in a test. */
export const fake = {
  /** Null: the phone can't find its position. */
  position: DEFAULT_LOCATION as Coordinates | null,
  /** The phone never answers, like a browser whose permission question stays open. */
  isSearching: false,
  watchers: new Set<Watcher>(),
  move(position: Coordinates) {
    fake.position = position;
    for (const watcher of fake.watchers) watcher(position);
  },
};

export async function getCurrentPosition() {
  if (fake.isSearching) return new Promise<never>(() => undefined);
  if (!fake.position) throw new Error('No position');
  return fake.position;
}

export function watchPosition(onMove: Watcher) {
  fake.watchers.add(onMove);
  return () => void fake.watchers.delete(onMove);
}
