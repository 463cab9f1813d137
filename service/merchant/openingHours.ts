import type { OpeningHours, OpeningSlot } from '../../src/model/merchant/merchant';
import { getCurrentTimeInMins } from '../../src/utils/date';

const END_OF_DAY = 24 * 60;
const days = [0, 1, 2, 3, 4, 5, 6];

/** Parses hours such as "6-14", "10-14 17-22", "17-2", "0-24"; "-1" removes Monday. */
export function readHours(text: string): OpeningHours {
  const closedDay = /(?:^| )-(\d)/.exec(text)?.[1];
  const slots = [...text.matchAll(/(\d+)-(\d+)/g)].map(([, open, close]) => ({ openAt: Number(open) * 60, closeAt: Number(close) * 60 }));
  const lateSlots = slots.filter(({ openAt, closeAt }) => closeAt < openAt).map(({ closeAt }) => ({ openAt: 0, closeAt }));
  const daySlots = [...lateSlots, ...slots.map((slot) => (slot.closeAt < slot.openAt ? { ...slot, closeAt: END_OF_DAY } : slot))];
  return everyDay((day) => (String(day) === closedDay ? [] : daySlots));
}

/** The hours of merchants that are always in the same state, for example "closing soon". */
export function getMomentHours(moment: string, now: Date): OpeningHours {
  const minute = getCurrentTimeInMins(now);
  const [start = 0, end = 0] = { closingSoon: [-180, 20], openingSoon: [20, 320], openingLater: [45, 345] }[moment] ?? [];
  return everyDay(() => [{ openAt: Math.max(0, minute + start), closeAt: Math.min(END_OF_DAY - 1, minute + end) }]);
}

export const isOpen = (hours: OpeningHours, now: Date) =>
  (hours[now.getDay()] ?? []).some(({ openAt, closeAt }) => openAt <= getCurrentTimeInMins(now) && getCurrentTimeInMins(now) <= closeAt);

const everyDay = (getSlots: (day: number) => readonly OpeningSlot[]): OpeningHours => Object.fromEntries(days.map((day) => [day, getSlots(day)]));
