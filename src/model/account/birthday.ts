import { getFormattedDateString, inVietnam } from '@/utils/date';

/** How days are shown on the profile. */
export const DATE_FORMAT = 'DD/MM/YYYY';
export const MIN_BIRTHDAY = '1900-01-01';

/** The day of a moment in Vietnam, in the form in which days are chosen: "1996-04-30". A birthday is the same day wherever the phone is. */
export const toDay = (moment?: string | Date) => getFormattedDateString(moment && inVietnam(new Date(moment)), 'YYYY-MM-DD');

/** Converts a chosen day to the service's form. Noon in Vietnam is the same day in UTC. */
export const toBirthday = (day: string) => new Date(`${day}T12:00:00+07:00`).toISOString();
