export const TIME_SEC_IN_MS = 1000;
export const TIME_MIN_IN_MS = 60 * TIME_SEC_IN_MS;
export const TIME_HOUR_IN_MS = 60 * TIME_MIN_IN_MS;
const TIME_DAY_IN_MS = 24 * TIME_HOUR_IN_MS;
export const TIME_WEEK_IN_MS = 7 * TIME_DAY_IN_MS;
