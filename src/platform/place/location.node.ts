import { type Coordinates, DEFAULT_LOCATION, type PhonePosition } from '@/model/coordinates';

type Watcher = (position: PhonePosition) => void;

/** Steers the phone's position in a test. */
export const fake = {
  /** Null: the phone can't find its position. */
  position: DEFAULT_LOCATION as Coordinates | null,
  /** In metres. Phones that tell only roughly where they are say 2,000 and more. */
  accuracy: 5,
  /** The phone never answers, like a browser whose permission question stays open. */
  isSearching: false,
  watchers: new Set<Watcher>(),
  move(position: Coordinates) {
    fake.position = position;
    for (const watcher of fake.watchers) watcher({ ...position, accuracy: fake.accuracy });
  },
};

export async function getCurrentPosition(): Promise<PhonePosition> {
  if (fake.isSearching) return new Promise<never>(() => undefined);
  if (!fake.position) throw new Error('No position');
  return { ...fake.position, accuracy: fake.accuracy };
}

export function watchPosition(onMove: Watcher) {
  fake.watchers.add(onMove);
  return () => void fake.watchers.delete(onMove);
}
