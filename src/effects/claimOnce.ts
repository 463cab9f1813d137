import { delay, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { CommonError, type Failure, isUnanswered, toFailure } from '@/model/errors';
import { unreadable } from '@/services/unreadable';
import { sessionEnds } from '@/store/account/actions';
import { selectIsNetworkConnected } from '@/store/app/appScreen';

type Claim<Granted> = {
  /** Requests the thing: an order, a booking, a gift. */
  readonly post: () => SagaGenerator<Granted | null | undefined>;
  /** Looks whether the customer has the thing already. */
  readonly look: () => SagaGenerator<Granted | null | undefined>;
  /** The failure of the attempt before, if there was one. */
  readonly lastError?: Failure | null;
};

/** How long to look for the thing after a lost answer, in milliseconds: the service may still be at work. */
const SEARCH_TIME = 8000;
const PAUSE = 2000;

/**
 * For all that costs something: a lost answer never makes the customer pay twice.
 *
 * A refusal, or a record with its id, settles whether the thing was made. Any other end leaves that open (see `isUnanswered`).
 * `claimOnce` then looks for the thing for some seconds, and returns it as if the answer had come. If there is none so far it throws
 * what `post` has thrown. Keep that failure, and hand it over as `lastError` with the next attempt: that one looks before it asks again.
 */
export function* claimOnce<Granted extends { readonly id: string }>({ post, look, lastError }: Claim<Granted>): SagaGenerator<Granted> {
  // Without a connection nothing is sent, so there is nothing to look for.
  if (!(yield* select(selectIsNetworkConnected))) throw CommonError.NETWORK_FAILED;
  if (isUnanswered(lastError)) {
    const had = yield* findBefore(look, lastError);
    if (had) return had;
  }
  try {
    const granted = yield* post();
    if (granted?.id) return granted;
    throw unreadable(granted, 'id');
  } catch (error) {
    const found = isUnanswered(toFailure(error)) && (yield* findSoon(look));
    if (found) return found;
    throw error;
  }
}

/** Throws when the service can't say whether an earlier attempt succeeded: then a new one would be too early. */
function* findBefore<Granted>(look: Claim<Granted>['look'], lastError: unknown) {
  try {
    return yield* look();
  } catch (error) {
    throw error === CommonError.SESSION_ENDED ? error : lastError;
  }
}

function* findSoon<Granted>(look: Claim<Granted>['look']) {
  const end = Date.now() + SEARCH_TIME;
  while (true) {
    try {
      const found = yield* look();
      if (found) return found;
    } catch (error) {
      if (error === CommonError.SESSION_ENDED) throw error;
    }
    if (Date.now() >= end) return undefined;
    const { hasLeft } = yield* race({ pause: delay(PAUSE), hasLeft: take(sessionEnds.map(({ type }) => type)) });
    if (hasLeft) throw CommonError.SESSION_ENDED;
  }
}
