import { getFormattedDateString } from '@/utils/date';

/** How days are shown on the profile. */
export const DATE_FORMAT = 'DD/MM/YYYY';
export const MIN_BIRTHDAY = '1900-01-01';

/** The day of a moment where the phone is, in the form in which days are chosen: "1996-04-30". */
export const toDay = (moment?: string | Date) => getFormattedDateString(moment, 'YYYY-MM-DD');

/** Converts a chosen day to the service's form. Noon keeps it the same day in UTC. */
export const toBirthday = (day: string) => new Date(`${day}T12:00:00`).toISOString();
