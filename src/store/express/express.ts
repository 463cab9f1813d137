import { createSelector } from '@reduxjs/toolkit';
import { followSaved, isSamePlace, type SectionAddress, type UsersAddress } from '@/model/address/address';
import type { Choice } from '@/model/app/serverConfigs';
import type { Failure } from '@/model/errors';
import type { ExpressContact, ExpressDeliveryOption, ExpressEstimate } from '@/model/express/booking';
import type { ExpressBookingRequest } from '@/model/express/bookingRequest';
import { OTHERS_PACKAGE_TYPE } from '@/model/express/surcharges';
import type { RootState } from '@/store';
import { getMe, sessionEnds } from '@/store/account/actions';
import { addUserAddress, updateUserAddress } from '@/store/address/actions';
import { updatePaymentMethod } from '@/store/app/actions';
import { createReducer, set, type Writable } from '@/store/createReducer';
import {
  applyExpressCoupon,
  createEstimatedBooking,
  keepCashByRecipient,
  resetExpress,
  resetExpressCoupon,
  retryEstimatedBooking,
  swapAddress,
  unshownDeliveryTypesPopup,
  updateCOD,
  updateDoorToDoor,
  updateEstimatedBooking,
  updateExpressPackageType,
  updateExpressPackageTypeNote,
  updateExpressPackageWeight,
  updateFragileGoods,
  updateFromAddress,
  updateInsurance,
  updateRecipientInformation,
  updateSenderInformation,
  updateServiceType,
  updateToAddress,
} from '@/store/express/actions';
import { isValidVNPhoneNumber } from '@/utils/phoneNumber';

/** The sender or the receiver, without their address. */
type Person = Pick<ExpressContact, 'name' | 'phone' | 'notes'>;

/** The parcel that is being filled in, and what it would cost. Bookings stand in `expressBookings`: reading one changes nothing here. */
type ExpressState = {
  readonly sender: Person;
  readonly recipient: Person;
  readonly fromAddress: SectionAddress | null;
  readonly toAddress: SectionAddress | null;
  readonly selectedPackageType: Choice | null;
  /** The customer's own words for the type "OTHERS". */
  readonly packageTypeNote: string;
  readonly selectedPackageWeight: Choice | null;
  readonly selectedServiceType: ExpressDeliveryOption | null;
  readonly cod: number | undefined;
  readonly isFragileGoods: boolean;
  readonly isInsurance: boolean;
  readonly isDoorToDoor: boolean;
  /** The applied coupon's code; "" for none. */
  readonly couponCode: string;
  /** Cash comes from the recipient, though the choice that parcels share with orders says just cash. */
  readonly isCashByRecipient: boolean;

  /** The last request for a price, to which `estimatedBooking` belongs once it is answered. */
  readonly asked: ExpressBookingRequest | null;
  readonly isLoading: boolean;
  readonly error: Failure | null;
  /** The last price for this route; it stays while a newer one is loading or can't be loaded. */
  readonly estimatedBooking: ExpressEstimate | null;
  /** When the parcel was last priced, in milliseconds since 1970. */
  readonly pricedAt: number;
  /** Opens the list of delivery types, also when it is empty. */
  readonly showServiceTypesPopup: boolean;
};

const initialState: ExpressState = {
  sender: {},
  recipient: {},
  fromAddress: null,
  toAddress: null,
  selectedPackageType: null,
  packageTypeNote: '',
  selectedPackageWeight: null,
  selectedServiceType: null,
  cod: undefined,
  isFragileGoods: false,
  isInsurance: false,
  isDoorToDoor: false,
  couponCode: '',
  isCashByRecipient: false,
  asked: null,
  isLoading: false,
  error: null,
  estimatedBooking: null,
  pricedAt: 0,
  showServiceTypesPopup: false,
};

export const expressReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(updateFromAddress, (state, { payload }) => moveTo(state, payload, state.toAddress))
    .addCase(updateToAddress, (state, { payload }) => moveTo(state, state.fromAddress, payload))
    .addCase(swapAddress, (state) => {
      const { sender, recipient } = state;
      state.sender = { ...sender, notes: recipient.notes };
      state.recipient = { ...recipient, notes: sender.notes };
      moveTo(state, state.toAddress, state.fromAddress);
    })
    // A new address can replace a saved one of the same name.
    .addCases([addUserAddress.success, updateUserAddress.success], (state, { payload }) => follow(state, payload))
    // Saved addresses can also change on another phone.
    .addCase(getMe.success, (state, { payload }) => follow(state, payload.savedAddresses))
    .addCase(updateSenderInformation, (state, { payload }) => {
      state.sender = { ...state.sender, ...payload };
    })
    .addCase(updateRecipientInformation, (state, { payload }) => {
      state.recipient = { ...state.recipient, ...payload };
    })
    .addCase(updateCOD, set('cod'))
    .addCase(updateFragileGoods, set('isFragileGoods'))
    .addCase(updateInsurance, set('isInsurance'))
    .addCase(updateDoorToDoor, set('isDoorToDoor'))
    .addCase(updateExpressPackageType, set('selectedPackageType'))
    .addCase(updateExpressPackageTypeNote, set('packageTypeNote'))
    .addCase(updateExpressPackageWeight, set('selectedPackageWeight'))
    .addCase(updateServiceType, set('selectedServiceType'))
    .addCase(keepCashByRecipient, (state) => {
      state.isCashByRecipient = true;
    })
    .addCase(updatePaymentMethod, (state) => {
      state.isCashByRecipient = false;
    })
    .addCase(unshownDeliveryTypesPopup, (state) => {
      state.showServiceTypesPopup = false;
    })
    .addCase(applyExpressCoupon, (state, { payload }) => {
      state.couponCode = payload.code;
    })
    .addCase(resetExpressCoupon, (state) => {
      state.couponCode = '';
    })

    .addCase(retryEstimatedBooking, (state) => {
      state.asked = null;
    })
    .addCases([createEstimatedBooking.request, updateEstimatedBooking.request], (state, { payload }) => {
      Object.assign(state, { asked: payload, isLoading: true, error: null });
    })
    // Only the answer to the last question counts.
    .addCase(createEstimatedBooking.success, (state, { payload, meta }) => {
      if (meta.question !== state.asked) return;
      takePrice(state, payload, meta.question);
      propose(state, payload);
    })
    .addCase(updateEstimatedBooking.success, (state, { payload, meta }) => {
      if (meta.question === state.asked) takePrice(state, payload, meta.question);
    })
    .addCases([createEstimatedBooking.failure, updateEstimatedBooking.failure], (state, { payload, meta }) => {
      if (meta.question === state.asked) Object.assign(state, { error: payload, isLoading: false });
    })
    .addCases([resetExpress, ...sessionEnds], () => initialState);
});

/** The price of one route is useless for another, so it is asked for again. */
function moveTo(state: Writable<ExpressState>, fromAddress: SectionAddress | null, toAddress: SectionAddress | null) {
  if (!isSamePlace(state.fromAddress, fromAddress) || !isSamePlace(state.toAddress, toAddress))
    Object.assign(state, { estimatedBooking: null, asked: null });
  Object.assign(state, { fromAddress, toAddress });
}

function follow(state: Writable<ExpressState>, saved: readonly UsersAddress[] = []) {
  const from = followSaved({ address: state.fromAddress, notes: state.sender.notes }, saved);
  const to = followSaved({ address: state.toAddress, notes: state.recipient.notes }, saved);
  // Another recipient object would count as another parcel.
  if (from.address !== state.fromAddress) state.sender = { ...state.sender, notes: from.notes };
  if (to.address !== state.toAddress) state.recipient = { ...state.recipient, notes: to.notes };
  moveTo(state, from.address, to.address);
}

/** The service may have applied a coupon by itself, or left one out. */
function takePrice(state: Writable<ExpressState>, estimatedBooking: ExpressEstimate, question: ExpressBookingRequest) {
  const [code = ''] = estimatedBooking.coupon?.code ?? [];
  if (state.couponCode === (question.coupon?.code[0] ?? '')) state.couponCode = code;
  const asked = { ...question, coupon: code ? { code: [code] } : undefined };
  Object.assign(state, { estimatedBooking, asked, pricedAt: Date.now(), isLoading: false });
}

/** Selects the delivery type that the service proposes and has priced. A weight that is too heavy for it has to be chosen again. */
function propose(state: Writable<ExpressState>, { deliveryOptions }: ExpressEstimate) {
  const options = deliveryOptions ?? [];
  const proposed = options.find(({ autoSelected }) => autoSelected) ?? null;
  const hasChoice = options.filter(({ available }) => available).length > 1;
  state.selectedServiceType = proposed;
  if (state.asked) state.asked = { ...state.asked, serviceType: proposed?.id };
  state.showServiceTypesPopup = !proposed || hasChoice;
  if (!canCarry(proposed, state.selectedPackageWeight)) state.selectedPackageWeight = null;
}

/** True also when no weight is chosen yet. */
export const canCarry = (option: ExpressDeliveryOption | null, weight: Choice | null) =>
  !weight || option?.supportedWeightOptions?.includes(weight.id) === true;

export const selectExpress = (state: RootState) => state.express;

export const selectAskedEstimate = (state: RootState) => state.express.asked;
export const selectEstimatePricedAt = (state: RootState) => state.express.pricedAt;
export const selectExpressIsLoading = (state: RootState) => state.express.isLoading;
export const selectExpressError = (state: RootState) => state.express.error;
export const selectExpressEstimatedBooking = (state: RootState) => state.express.estimatedBooking;
export const selectExpressAppliedCouponCode = (state: RootState) => state.express.couponCode;
export const selectExpressFromAddress = (state: RootState) => state.express.fromAddress;
export const selectExpressToAddress = (state: RootState) => state.express.toAddress;
export const selectSender = (state: RootState) => state.express.sender;
export const selectRecipient = (state: RootState) => state.express.recipient;
export const selectExpressPackageType = (state: RootState) => state.express.selectedPackageType;
/** What the parcel is, in words. */
export const selectPackageText = ({ express: { selectedPackageType: type, packageTypeNote } }: RootState) =>
  type?.id === OTHERS_PACKAGE_TYPE ? packageTypeNote : type?.message;
export const selectExpressPackageWeight = (state: RootState) => state.express.selectedPackageWeight;
export const selectDeliveryType = (state: RootState) => state.express.selectedServiceType;
export const selectShowDeliveryTypesPopup = (state: RootState) => state.express.showServiceTypesPopup;
export const selectExpressAddOns = createSelector([selectExpress], ({ cod, isDoorToDoor, isFragileGoods, isInsurance }) => ({
  cod,
  isDoorToDoor,
  isFragileGoods,
  isInsurance,
}));

/** The form is complete: both people have a phone number, and the parcel is described. */
export function selectIsExpressFormComplete({ express }: RootState) {
  const { sender, recipient, selectedServiceType, selectedPackageWeight, selectedPackageType, packageTypeNote } = express;
  const isDescribed = selectedPackageType !== null && (selectedPackageType.id !== OTHERS_PACKAGE_TYPE || packageTypeNote !== '');
  const canBeCalled = [sender, recipient].every(({ phone = '' }) => isValidVNPhoneNumber(phone));
  return canBeCalled && isDescribed && selectedServiceType !== null && selectedPackageWeight !== null;
}
