import { call } from 'typed-redux-saga';
import { CommonError } from '@/model/errors';

/** The one way for a watcher to reach the service. */
export function* apiCall<Arguments extends unknown[], Answer>(endpoint: (...args: Arguments) => Promise<Answer>, ...args: Arguments) {
  try {
    return yield* call(endpoint, ...args);
  } catch (error) {
    // Browsers, phones and Node word this differently, but all throw a TypeError when nothing answers.
    if (error instanceof TypeError) throw CommonError.NETWORK_FAILED;
    throw error;
  }
}
