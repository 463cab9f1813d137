import { CommonError } from '@/model/errors';

/** A list without pages: `this.get<readonly Tier[]>(path).then(asList)`. Any other answer is a failure, because screens couldn't draw it. */
export function asList<Entry>(answer: readonly Entry[] | null): readonly Entry[] {
  if (!Array.isArray(answer)) throw CommonError.UNREADABLE_ANSWER;
  return answer;
}
