import type { Action, Dispatch, Middleware, MiddlewareAPI } from '@reduxjs/toolkit';
import { runSaga, stdChannel, type Task } from 'redux-saga';
import { rootSaga, type Watcher } from '@/effects/rootSaga';
import { yieldToUser } from '@/platform/screen/yieldToUser';
import type { RootState } from '@/store';

/** An area that loads later receives this many of the latest actions. For older ones it has to rely on the state. */
const KEPT_ACTIONS = 1000;

/**
 * Runs the watchers of areas that load one after another. Each area receives all actions in order, also those from before it loaded.
 * They are kept until all `missingAreas` have joined, and no longer, because there are passwords, tokens and cards among them.
 */
export function createWatchers(missingAreas: number) {
  let store: MiddlewareAPI<Dispatch, RootState> | undefined;
  const channels: ReturnType<typeof stdChannel<Action>>[] = [];
  const tasks: Task[] = [];
  const past: Action[] = [];
  let missing = missingAreas;

  const middleware: Middleware<object, RootState> = (api) => {
    store = api;
    return (next) => (action) => {
      if (missing > 0) past.push(action as Action);
      if (past.length > KEPT_ACTIONS) past.shift();
      const result = next(action);
      for (const channel of channels) channel.put(action as Action);
      return result;
    };
  };

  function start(channel: (typeof channels)[number], watchers: readonly Watcher[]) {
    tasks.push(runSaga({ channel, dispatch: store?.dispatch, getState: store?.getState }, rootSaga, watchers));
  }

  return {
    middleware,
    getPast: (): readonly Action[] => past,
    /** For areas that are part of the first download. */
    run(watchers: readonly Watcher[]) {
      const channel = stdChannel<Action>();
      channels.push(channel);
      start(channel, watchers);
    },
    /** Starts the watchers one by one, so that the phone stays responsive, and then passes them all actions so far. */
    async join(watchers: readonly Watcher[]) {
      const channel = stdChannel<Action>();
      for (const watcher of watchers) {
        start(channel, [watcher]);
        await yieldToUser();
      }
      const actionsSoFar = [...past];
      channels.push(channel);
      for (const action of actionsSoFar) channel.put(action);
      missing -= 1;
      if (missing === 0) past.length = 0;
    },
    stop() {
      for (const task of tasks) task.cancel();
    },
  };
}
