import { useEffect, useState } from 'react';
import type { AreaName } from '@/store';
import { BrokenScreen } from './BrokenScreen';
import { LoadingIndicator } from './LoadingIndicator';
import { lazyCode, type ViewModule } from './lazyCode';

/** A screen whose code is loaded separately. Its module exports only the screen. */
export function lazyScreen<Module extends ViewModule<Module>>(
  load: () => Promise<Module>,
  { area, canBeFirst }: { readonly area?: AreaName; readonly canBeFirst?: boolean } = {},
) {
  const code = lazyCode<object>(canBeFirst ? 'first' : 'screens', load, area);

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
