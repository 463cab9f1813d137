import { type ComponentType, useEffect, useState } from 'react';
import { BrokenScreen } from './BrokenScreen';
import { comeLater } from './comeLater';
import { LoadingIndicator } from './LoadingIndicator';

type Screen = ComponentType;
type ScreenModule = Readonly<Record<string, Screen>>;

/** A screen whose code comes in a file of its own; the module exports just that screen. */
export function lazyScreen(load: () => Promise<ScreenModule>, { canBeFirst = false } = {}) {
  const code = comeLater(canBeFirst ? 'first' : 'screens', load);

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
