import type { SagaGenerator } from 'typed-redux-saga';
import { type Failure, isUnanswered, toFailure } from '@/model/errors';

type Claim<Granted> = {
  readonly post: () => SagaGenerator<Granted>;
  /** Asks the service whether the customer has it. */
  readonly look: () => SagaGenerator<Granted | undefined>;
  /** How the attempt before ended, if there was one. */
  readonly lastError?: Failure | null;
};

/** For what costs something and is had once. Where an answer was lost, the service is asked how it stands before it is asked for more. */
export function* claimOnce<Granted>({ post, look, lastError }: Claim<Granted>): SagaGenerator<Granted> {
  const had = yield* findLost(look, lastError);
  if (had) return had;
  try {
    return yield* post();
  } catch (error) {
    const found = yield* findLost(look, toFailure(error));
    if (found) return found;
    throw error;
  }
}

/** As long as nobody can say how it stands, the answer stays lost: the next attempt has to look again. */
function* findLost<Granted>(look: Claim<Granted>['look'], failure: Failure | null | undefined): SagaGenerator<Granted | undefined> {
  if (!isUnanswered(failure)) return undefined;
  try {
    return yield* look();
  } catch {
    throw failure;
  }
}
