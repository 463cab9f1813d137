import { call } from 'typed-redux-saga';
import { afterTransition } from '@/platform/screen/afterTransition';

const transition = () => new Promise<void>((resolve) => void afterTransition(resolve));

/** Waits until the animation between two screens has ended. */
export function* waitForTransition() {
  yield* call(transition);
}
