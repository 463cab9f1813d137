/** The times of recent tries, in milliseconds, by name. */
export type Turns = Map<string, readonly number[]>;

const getRecent = (turns: Turns, name: string, within: number) => (turns.get(name) ?? []).filter((at) => at > Date.now() - within);

export const hasTurn = (turns: Turns, name: string, most: number, within: number) => getRecent(turns, name, within).length < most;

/** Counts a try, unless there were too many within this time. Returns whether it is allowed. */
export function takeTurn(turns: Turns, name: string, most: number, within: number) {
  const recent = getRecent(turns, name, within);
  const isFree = recent.length < most;
  turns.set(name, isFree ? [...recent, Date.now()] : recent);
  return isFree;
}
