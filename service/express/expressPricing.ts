import type { ExpressDeliveryOption, ExpressEstimate } from '../../src/model/express/booking';
import type { ExpressBookingRequest } from '../../src/model/express/bookingRequest';
import { DEFAULT_EXPRESS_SURCHARGE_FEE, EXPRESS_SURCHARGES, type ExpressSurchargeId, getCODFee } from '../../src/model/express/surcharges';
import { getConfigs } from '../app/app';
import { type ParcelType, parcelTypes, weightFees } from '../seed/parcelTypes';

const BASE_KILOMETRES = 2;
const BUSY_HOUR_FEE = 8000;

/** What a parcel's price depends on. */
export type ParcelTerms = Pick<ExpressBookingRequest, 'serviceType' | 'packageWeight' | 'codAmount' | 'selectedSurcharges'> & {
  /** By road, in metres. */
  readonly distance: number;
  readonly isBusyHour?: boolean;
  /** Calculates the coupon's discount from the delivery fee. */
  readonly getCouponAmount?: (deliveryFee: number) => number;
};

function getDeliveryFee({ weights, baseFee, feePerKilometre }: ParcelType, { distance, packageWeight = '', isBusyHour }: ParcelTerms) {
  const furtherKilometres = Math.max(0, Math.ceil(distance / 1000 - BASE_KILOMETRES));
  const weightFee = weights.includes(packageWeight) ? (weightFees[packageWeight] ?? 0) : 0;
  return baseFee + furtherKilometres * feePerKilometre + weightFee + (isBusyHour ? BUSY_HOUR_FEE : 0);
}

/** The requested delivery type, or else the cheapest one that can carry the parcel. */
function findType(terms: ParcelTerms) {
  const { distance, serviceType, packageWeight } = terms;
  const reaching = parcelTypes.filter(({ reach }) => distance <= reach * 1000);
  const asked = reaching.find(({ id }) => id === serviceType);
  const fitting = reaching.filter(({ weights }) => !packageWeight || weights.includes(packageWeight));
  return asked ?? fitting.sort((one, other) => getDeliveryFee(one, terms) - getDeliveryFee(other, terms))[0];
}

/** Calculates all prices of parcels, for estimates and for bookings. */
export function priceParcel(terms: ParcelTerms): ExpressEstimate & { readonly totalPrice: number; readonly grandTotalPrice: number } {
  const { distance, codAmount, selectedSurcharges = [], getCouponAmount } = terms;
  const type = findType(terms);
  const originalDeliveryFee = type ? getDeliveryFee(type, terms) : 0;
  const surcharges = selectedSurcharges.map((id) => ({ type: id, amount: getSurcharge(id, codAmount) }));
  const totalPrice = surcharges.reduce((sum, { amount }) => sum + amount, originalDeliveryFee);
  const couponAmount = Math.min(getCouponAmount?.(originalDeliveryFee) ?? 0, originalDeliveryFee);
  return {
    deliveryOptions: listOptions(terms, type),
    deliveryDistance: distance,
    originalDeliveryFee,
    deliveryFee: originalDeliveryFee - couponAmount,
    surcharges,
    discounts: { items: couponAmount > 0 ? [{ name: null, targetValues: [{ discountedAmount: couponAmount }] }] : [] },
    totalPrice,
    grandTotalPrice: totalPrice - couponAmount,
  };
}

/** Empty if the distance is too long for all types. */
function listOptions(terms: ParcelTerms, proposed?: ParcelType): readonly ExpressDeliveryOption[] {
  const options = parcelTypes.map((type) => {
    const { reach, weights, baseFee, feePerKilometre, ...shown } = type;
    const available = terms.distance <= reach * 1000;
    return { ...shown, deliveryFee: getDeliveryFee(type, terms), available, autoSelected: type === proposed, supportedWeightOptions: weights };
  });
  return options.some(({ available }) => available) ? options : [];
}

function getSurcharge(id: ExpressSurchargeId, codAmount?: number) {
  const surcharge = getConfigs().express?.surcharges?.find((one) => one.id === id);
  return id === EXPRESS_SURCHARGES.EXPRESS_COD
    ? Math.round(getCODFee(surcharge, codAmount) ?? 0)
    : (surcharge?.amount ?? DEFAULT_EXPRESS_SURCHARGE_FEE);
}
