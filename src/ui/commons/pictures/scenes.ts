import type { ReactElement } from 'react';
import { home } from './home';
import { journeys } from './journeys';
import type { laterScenes } from './laterScenes';
import { loading } from './loading';
import { small } from './small';
import { states } from './states';

type Scene = { readonly size: readonly [width: number, height: number]; readonly drawing: ReactElement };

const firstScenes = { ...states, ...journeys, ...small, ...loading, ...home };

export type PictureName = keyof typeof firstScenes | keyof typeof laterScenes;

/** The pictures that ship with the app, by the names that views, the service and messages use. Most come with `joinLaterScenes`. */
export const scenes: { [Name in PictureName]?: Scene } = firstScenes;

/** Brings the pictures that the first screens don't need. Whoever comes after those has them. */
export async function joinLaterScenes() {
  Object.assign(scenes, (await import('./laterScenes')).laterScenes);
}

export const isPictureName = (text: string): text is PictureName => text in scenes;
