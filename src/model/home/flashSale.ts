import type { Localised } from '@/i18n/ownText';
import { getCurrentTimeInMins, getDifference, inVietnam } from '@/utils/date';

/** From one minute of the day up to another, which no longer belongs to it. */
export type FlashSaleTimeSlot = { readonly start: number; readonly end: number };

/** A sale that is on at some hours of some days. */
export type FlashSaleData = {
  readonly id?: string;
  readonly name?: string;
  readonly link?: string;
  readonly description?: string;
  readonly longDescription?: string | Localised;
  readonly metadata?: {
    readonly promoTagUrl?: string;
    readonly time?: readonly FlashSaleTimeSlot[];
    /** Where the section can be had anew once a slot begins or ends. */
    readonly reloadLink?: string;
    readonly reloadMethod?: string;
  };
  /** Whether the sale is on, as the service said it. */
  readonly isInPromoTime?: boolean;
  readonly startedAt?: string;
  readonly expiredAt?: string;
};

/** The slots are hours in Vietnam, wherever the phone is. */
const getMinute = (now: Date) => getCurrentTimeInMins(inVietnam(now));

const getSlots = (sale: FlashSaleData) => sale.metadata?.time ?? [];

/** Whole days from now; no date counts as past. */
const getDaysUntil = (date: string | undefined, now: Date) => (date ? getDifference(now, date, 'day') : -1);

/** Whether the sale may be shown: its days have begun and aren't over, and a slot of today is still to come or to end. */
export const isFlashSaleValid = (sale: FlashSaleData, now = new Date()) =>
  getDaysUntil(sale.expiredAt, now) >= 0 && getDaysUntil(sale.startedAt, now) <= 0 && getSlots(sale).some(({ end }) => end > getMinute(now));

export function getCurrentTimeRange(sale: FlashSaleData, now = new Date()) {
  const minute = getMinute(now);
  return getSlots(sale).find(({ start, end }) => start <= minute && end > minute);
}

/** The next slot in the service's order. */
export function getUpcomingTimeFrame(sale: FlashSaleData, now = new Date()) {
  const minute = getMinute(now);
  return getSlots(sale).find(({ start }) => start > minute);
}

/** Seconds until the running slot ends, or until the next one starts. Nought or less when there is nothing to wait for. */
export function getCountDownTime(isOn: boolean, sale: FlashSaleData, now = new Date()) {
  const boundary = isOn ? getCurrentTimeRange(sale, now)?.end : getUpcomingTimeFrame(sale, now)?.start;
  return ((boundary ?? 0) - getMinute(now)) * 60 - now.getSeconds();
}
