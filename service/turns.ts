/** When each of them last had a turn, in milliseconds. */
export type Turns = Map<string, readonly number[]>;

/** Takes one more turn, unless that would be too many within so many milliseconds. */
export function takeTurn(turns: Turns, name: string, most: number, within: number) {
  const recent = (turns.get(name) ?? []).filter((at) => at > Date.now() - within);
  const isFree = recent.length < most;
  turns.set(name, isFree ? [...recent, Date.now()] : recent);
  return isFree;
}
