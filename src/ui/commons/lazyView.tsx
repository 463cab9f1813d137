import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import type { AreaName } from '@/store';
import { lazyCode, type ViewModule } from './lazyCode';

/** A part of the first screens that loads after them; until then its place is empty, or shows a placeholder. Its module exports only this view. */
export function lazyView<Props extends object, Module extends ViewModule<Module, Props>>(
  load: () => Promise<Module & Readonly<Record<string, ComponentType<Props>>>>,
  { area, standIn }: { readonly area?: AreaName; readonly standIn?: ReactNode } = {},
) {
  const code = lazyCode('parts', load, area);

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each view, when the module loads.
  return function LazyView(props: Props) {
    const [Ready, setReady] = useState(() => code.get());
    useEffect(() => void code.arrival.then(() => setReady(() => code.get())), []);
    return Ready ? <Ready {...props} /> : standIn;
  };
}
