/** Vietnamese thousands: 1234567 gives "1.234.567". Nothing for what is no number. */
export const numberWithDot = (number = Number.NaN) => (Number.isFinite(number) ? String(Math.round(number)).replace(/\B(?=(\d{3})+$)/g, '.') : '');

/** Thousands in short: 15000 gives "15K", 12345 gives "12.3K". */
export function kFormatter(amount: number) {
  const thousands = amount / 1000;
  return `${Number.isInteger(thousands) ? thousands : thousands.toFixed(1)}K`;
}

/** Rounded up, so that the price for a distance never seems too high: 1234 gives "1.24km". */
export const metersToKilometers = (meters: number) => `${Math.ceil(meters / 10) / 100}km`;

/** Rounded down to one decimal, but at least 0.1: 1299 gives "1.2km", 40 gives "0.1km". */
export const getDistanceText = (meters: number) => `${Math.floor(meters / 100) / 10 || 0.1}km`;
