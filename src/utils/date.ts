import dayjs from 'dayjs';
import { TIME_MIN_IN_MS } from '@/utils/time';

type DateLike = string | number | Date | null | undefined;

/** Written by a pattern: "DD" day, "MMM" month's name, "MM" month, "YYYY" year, "HH" hour, "mm" minutes. Nothing for what is no date. */
export function getFormattedDateString(date: DateLike, pattern: string) {
  const moment = dayjs(date || null);
  return moment.isValid() ? moment.format(pattern) : '';
}

/** Whole units from one moment to another; NaN if one of them is no date. */
export const getDifference = (from: DateLike, to: DateLike, unit: 'day' | 'hour' | 'minute' | 'second' | 'millisecond' = 'day') =>
  dayjs(to).diff(dayjs(from), unit);

const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0');

/** Formats a minute of the day with AM or PM: 510 is "08:30 AM". */
export function toHourText(minutes: number) {
  const hour = Math.floor(minutes / 60) % 24;
  return `${twoDigits(hour % 12 || 12)}:${twoDigits(minutes % 60)} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** Formats a minute of the day: 570 and "[hh]h[mm]" give "09h30". */
export function timestampToTime(minutes = 0, pattern = '[hh]:[mm]') {
  const held = Math.max(0, minutes);
  return pattern.replace('[hh]', twoDigits(held / 60)).replace('[mm]', twoDigits(held % 60));
}

/** Minutes since local midnight. */
export const getCurrentTimeInMins = (now = new Date()) => now.getHours() * 60 + now.getMinutes();

/** Vietnam is seven hours ahead, all year. */
const VIETNAM = 7 * 60;

/** Shifts a date so that its local hours and weekday are those in Vietnam, wherever the phone is. */
export const inVietnam = (time: Date) => new Date(time.getTime() + (VIETNAM + time.getTimezoneOffset()) * TIME_MIN_IN_MS);

/** Formats the position in a recording, at most its duration: 75 gives "01:15". */
export function formatTime(seconds = 0, duration = 0) {
  const held = Math.min(Math.max(0, seconds), duration);
  return `${twoDigits(held / 60)}:${twoDigits(held % 60)}`;
}
