import { type ComponentType, useEffect, useState } from 'react';
import type { AreaName } from '@/store';
import { BrokenScreen } from './BrokenScreen';
import { LoadingIndicator } from './LoadingIndicator';
import { lazyCode } from './lazyCode';

type Screen = ComponentType;
type ScreenModule = Readonly<Record<string, Screen>>;

/** A screen whose code is loaded separately. Its module exports only the screen. */
export function lazyScreen(
  load: () => Promise<ScreenModule>,
  { area, canBeFirst }: { readonly area?: AreaName; readonly canBeFirst?: boolean } = {},
) {
  const code = lazyCode(canBeFirst ? 'first' : 'screens', load, area);

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, when the module loads.
  return function LazyScreen() {
    const [Ready, setReady] = useState(() => code.get());
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Ready || hasFailed) return;
      code.fetch().then(
        () => setReady(() => code.get()),
        () => setHasFailed(true),
      );
    }, [Ready, hasFailed]);

    if (Ready) return <Ready />;
    return hasFailed ? <BrokenScreen onRetry={() => setHasFailed(false)} /> : <LoadingIndicator />;
  };
}
