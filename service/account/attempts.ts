/** The times of recent tries, in milliseconds, by name. */
export type Attempts = Map<string, readonly number[]>;

const getRecent = (attempts: Attempts, name: string, within: number) => (attempts.get(name) ?? []).filter((at) => at > Date.now() - within);

export const canAttempt = (attempts: Attempts, name: string, most: number, within: number) => getRecent(attempts, name, within).length < most;

/** Counts a try, unless there were too many within this time. Returns whether it is allowed. */
export function countAttempt(attempts: Attempts, name: string, most: number, within: number) {
  const recent = getRecent(attempts, name, within);
  const isFree = recent.length < most;
  attempts.set(name, isFree ? [...recent, Date.now()] : recent);
  return isFree;
}
