import type { Action, Dispatch, Middleware, MiddlewareAPI } from '@reduxjs/toolkit';
import { runSaga, stdChannel, type Task } from 'redux-saga';
import { rootSaga, type Watcher } from '@/effects/rootSaga';
import { yieldToUser } from '@/platform/yieldToUser';
import type { RootState } from '@/store';

/** An area that comes later than so many actions reads in the state what the older ones have led to. */
const KEPT_ACTIONS = 1000;

/** Runs the watchers of areas that come one after another. Each hears all actions in their order, also those from before it came. */
export function createWatchers() {
  let store: MiddlewareAPI<Dispatch, RootState> | undefined;
  const channels: ReturnType<typeof stdChannel<Action>>[] = [];
  const tasks: Task[] = [];
  const past: Action[] = [];

  const middleware: Middleware<object, RootState> = (api) => {
    store = api;
    return (next) => (action) => {
      past.push(action as Action);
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
    /** For areas that come with the program. */
    run(watchers: readonly Watcher[]) {
      const channel = stdChannel<Action>();
      channels.push(channel);
      start(channel, watchers);
    },
    /** They start one after another, so that the phone can answer its user in between, and hear of everything together. */
    async join(watchers: readonly Watcher[]) {
      const channel = stdChannel<Action>();
      for (const watcher of watchers) {
        start(channel, [watcher]);
        await yieldToUser();
      }
      const missed = [...past];
      channels.push(channel);
      for (const action of missed) channel.put(action);
    },
    stop() {
      for (const task of tasks) task.cancel();
    },
  };
}
