import { unreadable } from '@/services/unreadable';

/** A list without pages: `this.get<readonly Tier[]>(path).then(asList)`. Any other answer is a failure, because screens couldn't draw it. */
export function asList<Entry>(answer: readonly Entry[] | null): readonly Entry[] {
  if (!Array.isArray(answer)) throw unreadable(answer, 'a list');
  return answer;
}
