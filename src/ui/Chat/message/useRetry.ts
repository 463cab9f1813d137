import { useEffect, useEffectEvent, useState } from 'react';

/** The first try starts at once. The pause before each further one is this much longer, in milliseconds. */
const STEP = 5000;
const MOST_TRIES = 5;

/** Loads something that may not be ready yet, until it succeeds or the tries are used up. */
export function useRetry<Result>(load: () => Promise<Result | undefined>) {
  const [{ result, tries }, setState] = useState<{ readonly result?: Result; readonly tries: number }>({ tries: 0 });
  const hasResult = result !== undefined;
  const run = useEffectEvent(load);
  useEffect(() => {
    if (hasResult || tries >= MOST_TRIES) return;
    let isWanted = true;
    const finish = (loaded?: Result) => isWanted && setState({ result: loaded, tries: tries + 1 });
    const timer = setTimeout(() => run().then(finish, () => finish()), tries * STEP);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [hasResult, tries]);
  return { result, hasFailed: !hasResult && tries > 0 };
}
