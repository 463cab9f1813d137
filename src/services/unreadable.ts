import { CommonError } from '@/model/errors';
import { captureException } from '@/platform/vendors/crashReports';
import { type Path, withoutValues } from '@/services/path';

type Origin = { readonly method: string; readonly to: Path | URL; readonly status: number };

const isRecord = (answer: unknown): answer is object => typeof answer === 'object' && answer !== null;

const origins = new WeakMap<object, Origin>();
/** For empty answers and texts, which are checked as soon as they have come. */
let lastOrigin: Origin | undefined;

/** Remembers which request an answer belongs to, in case it is unreadable. */
export function readFrom<Answer>(origin: Origin, read: () => Answer): Answer {
  lastOrigin = origin;
  const answer = read();
  if (isRecord(answer)) origins.set(answer, origin);
  return answer;
}

const MOST_NAMES = 30;

/** Records can be keyed by ids or phone numbers, so only short words are names. */
function describe(answer: unknown) {
  if (Array.isArray(answer)) return 'a list';
  if (!isRecord(answer)) return answer == null ? 'nothing' : `a ${typeof answer}`;
  const names = Object.keys(answer).map((name) => (/^[a-z_]{1,30}$/i.test(name) ? name : '#'));
  return [...new Set(names)].slice(0, MOST_NAMES).join(', ') || 'no fields';
}

const reported = new Set<string>();

/**
 * The failure for an answer without what was asked for: `throw unreadable(answer, 'token')`.
 * The crash report names the request, what is missing and the fields that came, never a value.
 */
export function unreadable(answer: unknown, missing: string) {
  const origin = (isRecord(answer) && origins.get(answer)) || lastOrigin;
  const request = origin && `${origin.method} ${withoutValues(origin.to)} (${origin.status})`;
  const message = `${request} was answered without ${missing}. There came: ${describe(answer)}`;
  if (!reported.has(message)) captureException(new Error(message));
  reported.add(message);
  return CommonError.UNREADABLE_ANSWER;
}
