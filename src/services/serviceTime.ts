/** By how much the service's clock is ahead of the phone's, in milliseconds. */
let lead = 0;

/** The time at the service, for comparing with what its records say: a phone's clock can be hours off. */
export const getServiceTime = () => Date.now() + lead;

/** Takes the `Date` of an answer. Where a browser hides it, the phone's clock counts. */
export function setServiceTime(date: string | null) {
  const time = Date.parse(date ?? '');
  if (!Number.isNaN(time)) lead = time - Date.now();
}
