import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { lazyCode } from './lazyCode';

/** A part of the first screens that can come after them; until then nothing, or a stand-in, is in its place. The module exports just that view. */
export function lazyView<Props extends object>(
  load: () => Promise<Readonly<Record<string, ComponentType<Props>>>>,
  { area, standIn }: { readonly area?: string; readonly standIn?: ReactNode } = {},
) {
  const code = lazyCode('parts', load, area);

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each view, when the module loads.
  return function LazyView(props: Props) {
    const [Ready, setReady] = useState(() => code.get());
    useEffect(() => void code.arrival.then(() => setReady(() => code.get())), []);
    return Ready ? <Ready {...props} /> : standIn;
  };
}
