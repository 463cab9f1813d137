import { areas } from '@/app/areas';
import type { AreaName } from '@/store';

/** Loads all areas at once, because tests draw no screens that would load them. */
export const joinAllAreas = (store: { join(name: AreaName): Promise<void> }) =>
  Promise.all((Object.keys(areas) as AreaName[]).map((name) => store.join(name)));
