import { test } from 'vitest';
import { joinAllAreas } from '@/app/joinAllAreas';
import { createStore } from '@/app/store';
import { report } from './report';

const ACTIONS = 50_000;

test('one dispatched action, with every slice and watcher', async () => {
  const store = await createStore();
  await joinAllAreas(store);
  const dispatch = () => {
    const start = performance.now();
    for (let count = 0; count < ACTIONS; count += 1) store.dispatch({ type: '[BENCH] NOTHING' });
    return ((performance.now() - start) * 1000) / ACTIONS;
  };
  dispatch();
  report('one dispatched action', dispatch(), 'µs', 50);
  store.stop();
});
