import { IMerchantAvailableType, type MerchantDoc, type OpeningHours, type OpeningSlot } from '@/model/merchant/merchant';
import { getCurrentTimeInMins, getFormattedDateString, inVietnam } from '@/utils/date';
import { perRecord } from '@/utils/perRecord';

export const IMerchantOpenHourDisplayType = {
  /** Outside its hours, but the service takes orders: no status is shown. */
  UNKNOWN: 'UNKNOWN',
  OPEN: 'OPEN',
  OPENING_SOON: 'OPENING_SOON',
  CLOSED: 'CLOSED',
  CLOSING_SOON: 'CLOSING_SOON',
  /** Closed by a pause. */
  TEMPORARY: 'TEMPORARY',
} as const;
export type IMerchantOpenHourDisplayType = (typeof IMerchantOpenHourDisplayType)[keyof typeof IMerchantOpenHourDisplayType];

/** `hour`: the minute of the day at which it closes or opens next, if that should be shown. */
type OpeningStatus = { readonly type: IMerchantOpenHourDisplayType; readonly hour: number | null };

/** The fields that the opening status depends on; lists can lack any of them. */
type Facts = Partial<Pick<MerchantDoc, 'openingHours' | 'weeklySchedule' | 'checkAvailability' | 'isAvailable' | 'pauseCanOrderTime'>>;

const SOON = 30;
const END_OF_DAY = 24 * 60;

/** The slots of each weekday from Sunday on; none at all without a schedule. A slot without a beginning or an end is left out. */
export const getHoursByDay = perRecord((hours: OpeningHours): readonly (readonly OpeningSlot[])[] => {
  if (Object.keys(hours).length === 0) return [];
  const isWhole = ({ openAt, closeAt }: OpeningSlot) => !Number.isNaN(closeAt - openAt);
  return Array.from({ length: 7 }, (_, day) => (hours[day] ?? []).filter(isWhole).sort((one, other) => one.openAt - other.openAt));
});

/** Today's status for the merchant's own page, by this week's hours. */
export function getOpeningStatus({ weeklySchedule, ...merchant }: Facts, now: Date): OpeningStatus {
  return decide(getHoursByDay(weeklySchedule ?? {}), { ...merchant, isAvailable: false }, now);
}

/**
 * Today's status for cards in lists. The service has already said whether orders are taken,
 * so outside its hours a merchant counts as closed only if it isn't available.
 */
export function getMerchantOpeningHourInfo(merchant: Facts, now: Date): OpeningStatus {
  const { pauseCanOrderTime, weeklySchedule, openingHours, checkAvailability, isAvailable } = merchant;
  const hasSchedule = pauseCanOrderTime != null || weeklySchedule != null || openingHours != null;
  if (!hasSchedule && (isAvailable != null || checkAvailability !== IMerchantAvailableType.MERCHANT_CLOSED)) {
    return { type: IMerchantOpenHourDisplayType.OPEN, hour: null };
  }
  return decide(getHoursByDay((openingHours?.[inVietnam(now).getDay()] ? openingHours : weeklySchedule) ?? {}), merchant, now);
}

function decide(
  hoursByDay: readonly (readonly OpeningSlot[])[],
  { checkAvailability, isAvailable, pauseCanOrderTime }: Facts,
  now: Date,
): OpeningStatus {
  const type = IMerchantOpenHourDisplayType;
  const availability = checkAvailability ?? IMerchantAvailableType.AVAILABLE;
  const isPaused = availability === IMerchantAvailableType.MERCHANT_UNAVAILABLE;
  const time = inVietnam(now);
  const minute = getCurrentTimeInMins(time);
  const slots = getSlots(hoursByDay, time.getDay());
  const minutesUntil = (at: number | null) => (at === null ? Number.POSITIVE_INFINITY : at - minute);

  if (!isPaused && slots.some(({ openAt, closeAt }) => openAt <= minute && minute <= closeAt)) {
    const closeAt = getNext(slots, 'closeAt', minute);
    return minutesUntil(closeAt) < SOON ? { type: type.CLOSING_SOON, hour: closeAt } : { type: type.OPEN, hour: null };
  }
  if (isAvailable) return { type: type.UNKNOWN, hour: null };
  if (isPaused && !isEndOfDay(pauseCanOrderTime, now)) return { type: type.TEMPORARY, hour: null };
  if (isPaused || availability === IMerchantAvailableType.AVAILABLE || availability === IMerchantAvailableType.MERCHANT_INACTIVE) {
    return { type: type.CLOSED, hour: null };
  }
  const openAt = getNext(slots, 'openAt', minute);
  return { type: minutesUntil(openAt) < SOON ? type.OPENING_SOON : type.CLOSED, hour: openAt };
}

/** The slots of one day. A slot until midnight is joined with one that begins at midnight, because the merchant stays open then. */
function getSlots(hoursByDay: readonly (readonly OpeningSlot[])[], day: number) {
  const afterMidnight = hoursByDay[(day + 1) % 7]?.find(({ openAt }) => openAt === 0);
  return (hoursByDay[day] ?? []).map((slot) =>
    slot.closeAt >= END_OF_DAY - 1 && afterMidnight ? { ...slot, closeAt: END_OF_DAY + afterMidnight.closeAt } : slot,
  );
}

function getNext(slots: readonly OpeningSlot[], edge: keyof OpeningSlot, minute: number) {
  const ahead = slots.map((slot) => slot[edge]).filter((at) => at >= minute);
  return ahead.length > 0 ? Math.min(...ahead) : null;
}

/** The service sends a pause for the rest of the day as the last millisecond of the day in UTC. */
const isEndOfDay = (pauseEnd: number | null | undefined, now: Date) => pauseEnd === new Date(now).setUTCHours(23, 59, 59, 999);

/** When a pause ends: "9:05". */
export const getTodayPausingTime = (pauseEnd: number | null | undefined) =>
  pauseEnd ? getFormattedDateString(inVietnam(new Date(pauseEnd)), 'H:mm') : '';

/** This week, day by day from Sunday on. `isTemp` marks days with other hours than usual, `isUnknown` those whose hours can't be read. */
export function getOpeningHoursInfoForDisplay({ weeklySchedule, openingHours }: Facts, now: Date) {
  const usual = getHoursByDay(openingHours ?? {});
  return getHoursByDay(weeklySchedule ?? {}).map((hours, day) => ({
    hours,
    isUnknown: hours.length === 0 && Boolean(weeklySchedule?.[day]?.length),
    isToday: day === inVietnam(now).getDay(),
    isTemp: !isSame(hours, usual[day]),
  }));
}

const isSame = (one: readonly OpeningSlot[], other: readonly OpeningSlot[] = []) =>
  one.length === other.length && one.every(({ openAt, closeAt }, index) => openAt === other[index]?.openAt && closeAt === other[index].closeAt);
