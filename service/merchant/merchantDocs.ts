import { IMerchantAvailableType, type MerchantDoc } from '../../src/model/merchant/merchant';
import { getDistance, type Place } from '../address/distance';
import { app } from '../app/app';
import type { ServiceMerchant } from '../seed/merchants/createMerchant';
import { getMomentHours, isOpen, readHours } from './openingHours';

/** What the answers about merchants depend on, besides the merchants. */
export type Asked = { readonly position: Place | undefined; readonly now: Date; readonly isOpenDayAndNight: boolean };

/** The longest delivery distance, in metres. */
const REACH = 12_000;
/** Each branch of the in-house store serves the area around it. */
const BRANCH_REACH = 7_000;
const PAUSE = 2 * 60 * 60 * 1000;

/** The fields that depend on the time and the customer's place. */
export function describe(merchant: ServiceMerchant, { position, now, isOpenDayAndNight }: Asked) {
  const { hours, moment } = merchant;
  const regularHours = isOpenDayAndNight ? '0-24' : hours;
  const isPaused = moment === 'paused';
  const weeklySchedule = moment && !isPaused && !isOpenDayAndNight ? getMomentHours(moment, now) : readHours(regularHours);
  const isInHours = isOpen(weeklySchedule, now);
  // The way by road is longer than the direct one.
  const distance = position && Math.round(getDistance(position, merchant) * 1300);
  const checkAvailability = getAvailability();
  return {
    openingHours: regularHours ? readHours(regularHours) : weeklySchedule,
    weeklySchedule,
    isOpeningHours: isInHours,
    isPauseCanOrder: isPaused,
    pauseCanOrderTime: isPaused ? now.getTime() + PAUSE : null,
    checkAvailability,
    isAvailable: checkAvailability === IMerchantAvailableType.AVAILABLE,
    distance,
    deliveryDistance: distance ?? 0,
  };

  function getAvailability() {
    if (app.state.isClosed) return IMerchantAvailableType.SERVICE_UNAVAILABLE;
    if (distance !== undefined && distance > (merchant.type === 'KVM' ? BRANCH_REACH : REACH)) return IMerchantAvailableType.MERCHANT_TOO_FAR;
    if (isPaused) return IMerchantAvailableType.MERCHANT_UNAVAILABLE;
    return isInHours ? IMerchantAvailableType.AVAILABLE : IMerchantAvailableType.MERCHANT_CLOSED;
  }
}

/** A merchant in the form for lists. */
export function toDoc(merchant: ServiceMerchant, asked: Asked): MerchantDoc {
  const { dishes, sections, coupons, location, hours, moment, orderCount, groupId, ...doc } = merchant;
  const [discount] = merchant.discounts?.items ?? [];
  return {
    ...doc,
    ...describe(merchant, asked),
    bestDeals: discount ? [{ refId: `${merchant.id}-deal`, label: discount.name }] : [],
    ...(merchant.id === 'tra-sua-may' && {
      isSponsored: true,
      impressionUrl: `/v3/advertisements/impression/${merchant.id}`,
      clickUrl: `/v3/advertisements/click/${merchant.id}`,
    }),
  };
}

/** The nearest first. */
export const toDocs = (merchants: readonly ServiceMerchant[], asked: Asked) =>
  merchants.map((merchant) => toDoc(merchant, asked)).sort((one, other) => (one.distance ?? 0) - (other.distance ?? 0));
