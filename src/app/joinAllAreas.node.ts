/// <reference types="vite/types/importMeta.d.ts" />
import { type Area, areas } from '@/app/areas';

for (const [file, bring] of Object.entries(import.meta.glob<Area>(['./areas/*.ts', '!./areas/home.ts']))) {
  areas.set(file.replace(/^.*\/|\.ts$/g, ''), bring);
}

/** Loads all areas at once, because tests draw no screens that would load them. */
export const joinAllAreas = (store: { join(name: string): Promise<void> }) => Promise.all([...areas.keys()].map((name) => store.join(name)));
