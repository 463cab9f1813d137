import { createAction } from '@reduxjs/toolkit';
import type { ParcelAddressRequest, SectionAddress } from '@/model/address/address';
import type { Choice } from '@/model/app/serverConfigs';
import type { ExpressBooking, ExpressContact, ExpressDeliveryOption, ExpressEstimate } from '@/model/express/booking';
import type { ExpressBookingRequest, SentBooking } from '@/model/express/bookingRequest';
import type { Page } from '@/model/page';
import { asyncAction } from '@/store/asyncAction';

/** The customer wants to send a parcel. Only the service knows whether this account may. */
export const enterExpress = createAction('[EXPRESS] ENTER');

// The price. While the form is open, it is asked for after every change that affects it.

/** For a new route: the service proposes a delivery type. */
export const createEstimatedBooking = asyncAction<ExpressBookingRequest, ExpressEstimate>('[EXPRESS] CREATE_ESTIMATED_BOOKING');
/** For a route that is priced already: the chosen delivery type stays. */
export const updateEstimatedBooking = asyncAction<ExpressBookingRequest, ExpressEstimate>('[EXPRESS] UPDATE_ESTIMATED_BOOKING');
/** The customer tries again after the price couldn't be loaded. */
export const retryEstimatedBooking = createAction('[EXPRESS] RETRY_ESTIMATED_BOOKING');

/** Parcels have a coupon of their own, apart from the one for food. */
export const applyExpressCoupon = createAction<{ readonly code: string }>('[EXPRESS] APPLY_EXPRESS_COUPON');
export const resetExpressCoupon = createAction('[EXPRESS] RESET_EXPRESS_COUPON');

// The form

/** Uses the delivery address as the pickup address, if it is a saved one. */
export const populateFromAddress = createAction('[EXPRESS] POPULATE_FROM_ADDRESS');
/** The form opens with the signed-in customer as the sender. */
export const populateSenderInformation = createAction('[EXPRESS] POPULATE_SENDER_INFORMATION');
/** The form closes and is cleared. */
export const resetExpress = createAction('[EXPRESS] RESET');

/** The customer wants to choose where the parcel is fetched or brought to. */
export const chooseParcelPlace = createAction<ParcelAddressRequest['whose']>('[EXPRESS] CHOOSE_PARCEL_PLACE');
export const updateFromAddress = createAction<SectionAddress | null>('[EXPRESS] UPDATE_FROM_ADDRESS');
export const updateToAddress = createAction<SectionAddress | null>('[EXPRESS] UPDATE_TO_ADDRESS');
/** Swaps the two addresses; names and phone numbers stay where they are. */
export const swapAddress = createAction('[EXPRESS] SWAP_ADDRESS');
/** These two change the fields that they name. */
export const updateSenderInformation = createAction<ExpressContact>('[EXPRESS] UPDATE_SENDER_INFORMATION');
export const updateRecipientInformation = createAction<ExpressContact>('[EXPRESS] UPDATE_RECIPIENT_INFORMATION');
/** The amount that the rider collects, in đồng; undefined for none. */
export const updateCOD = createAction<number | undefined>('[EXPRESS] UPDATE_COD');
export const updateFragileGoods = createAction<boolean>('[EXPRESS] UPDATE_FRAGILE_GOODS');
export const updateInsurance = createAction<boolean>('[EXPRESS] UPDATE_INSURANCE');
export const updateDoorToDoor = createAction<boolean>('[EXPRESS] UPDATE_DOOR_TO_DOOR');
export const updateExpressPackageType = createAction<Choice | null>('[EXPRESS] UPDATE_SELECTED_PACKAGE_TYPE');
export const updateExpressPackageTypeNote = createAction<string>('[EXPRESS] UPDATE_SELECTED_PACKAGE_TYPE_NOTE');
export const updateExpressPackageWeight = createAction<Choice | null>('[EXPRESS] UPDATE_SELECTED_PACKAGE_WEIGHT');
export const updateServiceType = createAction<ExpressDeliveryOption>('[EXPRESS] UPDATE_SERVICE_TYPE');
/** Another checkout has replaced cash from the recipient by the customer's own: the parcel keeps it. */
export const keepCashByRecipient = createAction('[EXPRESS] KEEP_CASH_BY_RECIPIENT');
export const unshownDeliveryTypesPopup = createAction('[EXPRESS] UNSHOWN_DELIVERY_TYPES_POPUP');

// Bookings

/** Books the parcel in the form. Succeeds when the booking is made and needs no further step to be paid. */
export const createBooking = asyncAction<void, ExpressBooking>('[EXPRESS] CREATE_BOOKING');
/** Kept until the customer has seen the booking, so that the next press doesn't book the parcel a second time. */
export const rememberSentBooking = createAction<SentBooking>('[EXPRESS] REMEMBER_SENT_BOOKING');
export const forgetSentBooking = createAction<SentBooking>('[EXPRESS] FORGET_SENT_BOOKING');
/** The payment succeeded, or the booking needs none now. */
export const continueAfterPayment = createAction<{ readonly booking: ExpressBooking }>('[EXPRESS] CONTINUE_AFTER_PAYMENT');

type OneBooking = { readonly id: string };
export const getBooking = asyncAction<OneBooking, ExpressBooking>('[EXPRESS] GET_BOOKING');
/** `reason` is the id of a configured one, or the customer's own words. */
export const cancelBooking = asyncAction<OneBooking & { readonly reason: string }>('[EXPRESS] CANCEL_BOOKING');

export const getMyBookings = asyncAction<void, Page<ExpressBooking>>('[EXPRESS] GET_MY_BOOKINGS');
/** Null when there are no more. */
export const getMoreMyBookings = asyncAction<void, Page<ExpressBooking> | null>('[EXPRESS] GET_MORE_MY_BOOKINGS');
export const getOngoingBookings = asyncAction<void, Page<ExpressBooking>>('[EXPRESS] GET_ONGOING_BOOKINGS');
