import type { SagaGenerator } from 'typed-redux-saga';
import { CommonError, type Failure, toFailure } from '@/model/errors';

/** The service may have done what it was asked to: nobody has heard its answer. */
export const isUnanswered = (failure: Failure | null | undefined) =>
  failure === CommonError.REQUEST_TIMEOUT || failure === CommonError.NETWORK_FAILED;

type Claim<Granted> = {
  readonly post: () => SagaGenerator<Granted>;
  /** Asks the service whether the customer has it. */
  readonly look: () => SagaGenerator<Granted | undefined>;
  /** How the attempt before ended, if there was one. */
  readonly lastError?: Failure | null;
};

/** For what costs something and is had once. Where an answer was lost, the service is asked how it stands before it is asked for more. */
export function* claimOnce<Granted>({ post, look, lastError }: Claim<Granted>): SagaGenerator<Granted> {
  const had = isUnanswered(lastError) ? yield* look() : undefined;
  if (had) return had;
  try {
    return yield* post();
  } catch (error) {
    const found = isUnanswered(toFailure(error)) ? yield* look() : undefined;
    if (found) return found;
    throw error;
  }
}
