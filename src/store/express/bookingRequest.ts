import { createSelector } from '@reduxjs/toolkit';
import { getAddressSummary, type SectionAddress } from '@/model/address/address';
import type { ExpressContact } from '@/model/express/booking';
import { type ExpressBookingRequest, getParcelPriceKey, withoutEmptyFields } from '@/model/express/bookingRequest';
import { EXPRESS_SURCHARGES } from '@/model/express/surcharges';
import type { RootState } from '@/store';
import { selectUserId } from '@/store/account/auth';
import { createPaymentOptionSelector } from '@/store/checkout/paymentOption';
import {
  selectAskedEstimate,
  selectExpressAddOns,
  selectExpressFromAddress,
  selectExpressToAddress,
  selectRecipient,
  selectSender,
} from '@/store/express/express';
import { selectExpressPaymentCard, selectExpressPaymentMethod } from '@/store/payment/expressMethod';

/** The method that the checkout shows: parcels may not accept the one chosen for orders. */
const selectPayment = createPaymentOptionSelector({ selectMethod: selectExpressPaymentMethod, selectCard: selectExpressPaymentCard });

/** The contact for one end of the route, with the data that is known so far. */
function toContact({ name, phone, notes }: ExpressContact, address: SectionAddress | null) {
  const { lat, lng, title, feature } = address ?? {};
  const location = lat !== undefined && lng !== undefined ? ([lng, lat] as const) : undefined;
  const place = address && { address: getAddressSummary(address), addressName: title || feature, location };
  return withoutEmptyFields<ExpressContact>({ name, phone, notes, ...place });
}
export const selectSenderContact = createSelector([selectSender, selectExpressFromAddress], toContact);
export const selectRecipientContact = createSelector([selectRecipient, selectExpressToAddress], toContact);

const selectSurcharges = createSelector([selectExpressAddOns], ({ cod = 0, isFragileGoods, isDoorToDoor, isInsurance }) => {
  const { EXPRESS_COD, EXPRESS_FRAGILE, EXPRESS_DOOR_TO_DOOR, EXPRESS_INSURANCE } = EXPRESS_SURCHARGES;
  return [
    ...(cod > 0 ? [EXPRESS_COD] : []),
    ...(isFragileGoods ? [EXPRESS_FRAGILE] : []),
    ...(isDoorToDoor ? [EXPRESS_DOOR_TO_DOOR] : []),
    ...(isInsurance ? [EXPRESS_INSURANCE] : []),
  ];
});

/** The request that prices and books the parcel: the same object until the form or its price changes, null while there is nothing to price. */
export const selectBookingRequest = createSelector(
  [({ express }: RootState) => express, selectUserId, selectPayment, selectSurcharges, selectSenderContact, selectRecipientContact],
  (express, userId, payment, selectedSurcharges, sender, recipient): ExpressBookingRequest | null => {
    if (!userId || !sender.location || !recipient.location) return null;
    return withoutEmptyFields<ExpressBookingRequest>({
      userId,
      payment,
      codAmount: express.cod,
      packageTypeNote: express.packageTypeNote,
      selectedSurcharges,
      sender,
      recipient,
      serviceType: express.selectedServiceType?.id,
      packageType: express.selectedPackageType?.id,
      packageWeight: express.selectedPackageWeight?.id,
      coupon: express.couponCode ? { code: [express.couponCode] } : undefined,
    });
  },
);

/** The parcel in the form has changed since its price was last asked for. */
export function selectIsEstimateOutdated(state: RootState) {
  const request = selectBookingRequest(state);
  const asked = selectAskedEstimate(state);
  return request !== null && (asked === null || getParcelPriceKey(asked) !== getParcelPriceKey(request));
}
