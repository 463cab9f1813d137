import { call } from 'typed-redux-saga';
import { afterTransition } from '@/platform/afterTransition';

const transition = () => new Promise<void>((resolve) => void afterTransition(resolve));

/** Until the screen that was asked for stands, or the one that was left has gone. */
export function* waitForTransition() {
  yield* call(transition);
}
