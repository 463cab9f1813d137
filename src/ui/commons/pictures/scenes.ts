import type { ReactElement } from 'react';
import { createDrawings } from '@/ui/commons/createDrawings';
import { home } from './home';
import type { lazyScenes } from './lazyScenes';
import { loading } from './loading';
import { states } from './states';
import { welcome } from './welcome';

type Scene = { readonly size: readonly [width: number, height: number]; readonly drawing: ReactElement };

const firstScenes = { ...states, ...welcome, ...loading, ...home };

export type PictureName = keyof typeof firstScenes | keyof typeof lazyScenes;

/** The pictures that ship with the app, by the names that views, the service and messages use. */
export const {
  all: scenes,
  loadLazy: loadLazyScenes,
  useDrawing: useScene,
} = createDrawings<PictureName, Scene>(firstScenes, async () => (await import('./lazyScenes')).lazyScenes);

export const isPictureName = (text: string): text is PictureName => text in scenes;
