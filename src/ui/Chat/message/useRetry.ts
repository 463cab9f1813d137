import { useEffect, useEffectEvent, useState } from 'react';

/** The first tries come at once and after 5 seconds, each further one 5 seconds later than the one before. */
const STEP = 5000;

/** Loads something that may not be ready yet, until it succeeds or the tries are used up. */
export function useRetry<Result>(load: () => Promise<Result | undefined>, mostTries = 5) {
  const [{ result, tries }, setState] = useState<{ readonly result?: Result; readonly tries: number }>({ tries: 0 });
  const hasResult = result !== undefined;
  const run = useEffectEvent(load);
  useEffect(() => {
    if (hasResult || tries >= mostTries) return;
    let isWanted = true;
    const finish = (loaded?: Result) => isWanted && setState({ result: loaded, tries: tries + 1 });
    const timer = setTimeout(() => run().then(finish, () => finish()), tries * STEP);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [hasResult, tries, mostTries]);
  return { result, isLoading: tries === 0 };
}
