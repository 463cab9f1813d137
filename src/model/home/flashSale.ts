import type { Localised } from '@/i18n/ownText';
import { getCurrentTimeInMins, getDifference, inVietnam } from '@/utils/date';

/** Minutes of the day; `end` isn't part of the slot. */
export type FlashSaleTimeSlot = { readonly start: number; readonly end: number };

/** A sale at certain hours of certain days. */
export type FlashSaleData = {
  readonly id?: string;
  readonly name?: string;
  readonly link?: string;
  readonly description?: string;
  readonly longDescription?: string | Localised;
  readonly metadata?: {
    readonly promoTagUrl?: string;
    readonly time?: readonly FlashSaleTimeSlot[];
    /** The address that returns the section again, used when a slot begins or ends. */
    readonly reloadLink?: string;
    readonly reloadMethod?: string;
  };
  /** Whether the sale was running when the service answered. */
  readonly isInPromoTime?: boolean;
  readonly startedAt?: string;
  readonly expiredAt?: string;
};

/** The slots are hours in Vietnam, wherever the phone is. */
const getMinute = (now: Date) => getCurrentTimeInMins(inVietnam(now));

const getSlots = (sale: FlashSaleData) => sale.metadata?.time ?? [];

/** Whole days from now; a missing date counts as past. */
const getDaysUntil = (date: string | undefined, now: Date) => (date ? getDifference(now, date, 'day') : -1);

/** Whether to show the sale: today is one of its days, and one of today's slots is running or still to come. */
export const isFlashSaleValid = (sale: FlashSaleData, now = new Date()) =>
  getDaysUntil(sale.expiredAt, now) >= 0 && getDaysUntil(sale.startedAt, now) <= 0 && getSlots(sale).some(({ end }) => end > getMinute(now));

function getCurrentTimeRange(sale: FlashSaleData, now = new Date()) {
  const minute = getMinute(now);
  return getSlots(sale).find(({ start, end }) => start <= minute && end > minute);
}

/** The first slot that hasn't ended yet, in the service's order. */
export function getUpcomingTimeFrame(sale: FlashSaleData, now = new Date()) {
  const minute = getMinute(now);
  return getSlots(sale).find(({ start }) => start > minute);
}

/** Seconds until the running slot ends, or until the next one starts. Zero or less if there is none. */
export function getCountDownTime(isOn: boolean, sale: FlashSaleData, now = new Date()) {
  const boundary = isOn ? getCurrentTimeRange(sale, now)?.end : getUpcomingTimeFrame(sale, now)?.start;
  return ((boundary ?? 0) - getMinute(now)) * 60 - now.getSeconds();
}
