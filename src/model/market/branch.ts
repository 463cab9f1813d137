import type { MerchantDoc, OpeningSlot } from '@/model/merchant/merchant';
import { getHoursByDay, getOpeningStatus, IMerchantOpenHourDisplayType } from '@/model/merchant/openingHours';
import { getCurrentTimeInMins, inVietnam } from '@/utils/date';

/** A branch of the in-house store in a list of search results. */
export type Branch = MerchantDoc & { readonly state?: string };

const { OPEN, CLOSING_SOON, CLOSED } = IMerchantOpenHourDisplayType;

const getWeek = ({ weeklySchedule, openingHours }: Branch) => getHoursByDay(weeklySchedule ?? openingHours ?? {});

export function getBranchStatus(branch: Branch, now: Date) {
  if (branch.state !== undefined && branch.state !== 'ACTIVE') return CLOSED;
  return getOpeningStatus({ ...branch, weeklySchedule: branch.weeklySchedule ?? branch.openingHours }, now).type;
}

export function isBranchClosed(branch: Branch, now: Date) {
  const status = getBranchStatus(branch, now);
  return status !== OPEN && status !== CLOSING_SOON;
}

/** Today's current opening hours, else the next ones, else the last. */
export function getTodaySlot(branch: Branch, now: Date): OpeningSlot | undefined {
  const time = inVietnam(now);
  const slots = getWeek(branch)[time.getDay()] ?? [];
  return slots.find(({ closeAt }) => closeAt >= getCurrentTimeInMins(time)) ?? slots.at(-1);
}

/** The minute of the day at which it opens next, today or later. */
export function getNextOpening(branch: Branch, now: Date): number | undefined {
  const time = inVietnam(now);
  const week = getWeek(branch);
  const today = (week[time.getDay()] ?? []).filter(({ openAt }) => openAt > getCurrentTimeInMins(time));
  const comingDays = Array.from({ length: 7 }, (_, days) => week[(time.getDay() + days + 1) % 7] ?? []);
  return [today, ...comingDays].flat()[0]?.openAt;
}
