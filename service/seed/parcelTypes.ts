import type { Localised } from '../../src/i18n/ownText';
import { emoji } from '../pictures/pictures';

/** A delivery type for parcels, with its price in đồng. */
export type ParcelType = {
  readonly id: string;
  readonly name: Localised;
  readonly description: Localised;
  readonly weightDescription: Localised;
  readonly icon: string;
  /** The longest distance, in kilometres. */
  readonly reach: number;
  /** Ids of the weights that it carries. */
  readonly weights: readonly string[];
  /** The fee for the first kilometres, and for each further one. */
  readonly baseFee: number;
  readonly feePerKilometre: number;
};

export const parcelTypes: readonly ParcelType[] = [
  {
    id: 'INSTANT',
    name: { vi: 'Siêu tốc', en: 'Instant' },
    description: { vi: 'Lấy hàng ngay, giao trong 30 phút', en: 'Picked up now, there within 30 minutes' },
    weightDescription: { vi: 'Tối đa 5 kg', en: 'Up to 5 kg' },
    icon: emoji('🚀'),
    reach: 7,
    weights: ['UNDER_5'],
    baseFee: 24_000,
    feePerKilometre: 6000,
  },
  {
    id: 'FAST',
    name: { vi: 'Nhanh', en: 'Fast' },
    description: { vi: 'Giao trong 1 giờ', en: 'There within an hour' },
    weightDescription: { vi: 'Tối đa 15 kg', en: 'Up to 15 kg' },
    icon: emoji('🛵'),
    reach: 16,
    weights: ['UNDER_5', 'UNDER_15'],
    baseFee: 16_000,
    feePerKilometre: 4500,
  },
  {
    id: 'BULKY',
    name: { vi: 'Hàng cồng kềnh', en: 'Bulky' },
    description: { vi: 'Xe có thùng, giao trong 2 giờ', en: 'With a cargo box, there within 2 hours' },
    weightDescription: { vi: 'Tối đa 30 kg', en: 'Up to 30 kg' },
    icon: emoji('🛻'),
    reach: 12,
    weights: ['UNDER_5', 'UNDER_15', 'UNDER_30'],
    baseFee: 35_000,
    feePerKilometre: 7000,
  },
];

/** The additional fee for heavier parcels, in đồng. */
export const weightFees: Readonly<Record<string, number>> = { UNDER_15: 10_000, UNDER_30: 25_000 };
