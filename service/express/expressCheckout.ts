/*
 * Prices parcels and turns requests into bookings. Both routes first check the sender and cut the
 * body down to known fields. An estimate keeps its price in `quotes` under a key made from the
 * parcel, and `book` looks there under the key of its own request, so the price that was told is
 * the one that is charged; without a quote the current price counts. Refusals come before the
 * booking is added, after which its coupon is spent and its payment started.
 */
import type { FastifyRequest } from 'fastify';
import { ExpressStatus } from '../../src/model/account/user';
import { isPlace } from '../../src/model/coordinates';
import type { ExpressContact } from '../../src/model/express/booking';
import { type ExpressBookingRequest, getParcelPriceKey } from '../../src/model/express/bookingRequest';
import { DEFAULT_MAX_COD, DEFAULT_MIN_COD } from '../../src/model/express/surcharges';
import { isValidVNPhoneNumber } from '../../src/utils/phoneNumber';
import { account, requireCaller } from '../account/account';
import { placeOf } from '../address/distance';
import { getLength } from '../address/polyline';
import { getConfigs } from '../app/app';
import { getCustomer } from '../app/phone';
import { type Area, defineArea } from '../area';
import { getCouponWorth, spendCoupon } from '../coupon/coupon';
import { pickTexts } from '../fields';
import { inLanguage } from '../language';
import { findWay } from '../order/rides/streets';
import { requirePossiblePayment, startPayment } from '../payment/payment';
import { createQuotes, type Quotes } from '../quotes';
import { refuse } from '../refuse';
import { findMadeId } from '../repeats';
import type { ServiceUser } from '../seed/users';
import { addBooking, getOngoingBookings, toParcelSale } from './express';
import { priceParcel } from './expressPricing';
import { toBookingRecord } from './expressRecord';

type ExpressCheckoutState = {
  readonly quotes: Quotes<ReturnType<typeof priceWhole>>;
  kind: string;
  isBusyHour: boolean;
};

type ExpressAccount = NonNullable<NonNullable<ServiceUser['supportedServices']>['express']>;

/** The kinds of accounts, by what they may do with parcels. */
const kinds: Readonly<Record<string, ExpressAccount>> = {
  enabled: { enabled: true, status: ExpressStatus.ACTIVE },
  'pays later': { enabled: true, allowedPostPaid: true, status: ExpressStatus.ACTIVE },
  blocked: { enabled: true, status: ExpressStatus.BLOCK },
  'not enabled': { enabled: false },
  individual: { enabled: false, formRequestType: 'INDIVIDUAL' },
  business: { enabled: false, formRequestType: 'BUSINESS' },
};

/** Prices parcels, and creates bookings. */
export const expressCheckout: Area<ExpressCheckoutState> = defineArea({
  name: 'expressCheckout',
  seed: () => ({ quotes: createQuotes(), kind: 'enabled', isBusyHour: false }),

  routes(api) {
    api.post<{ Body: ExpressBookingRequest }>('/bookings/estimate', (request) => {
      // An estimate doesn't pass `requireBookable`, so a price can be had before names and phone
      // numbers are filled in.
      requireSender(request);
      const parcel = readParcel(request.body);
      // If this request has led to a booking before, that booking's id goes along, so that its own
      // use of the coupon can be told from someone else's.
      const priced = priceWhole(parcel, findMadeId(request));
      const serviceType = priced.deliveryOptions?.find(({ autoSelected }) => autoSelected)?.id;
      // The key takes the delivery type that the prices selected, not the one that was sent, which
      // may be missing. A booking finds the quote only if it asks for this type and the rest of
      // its key is the same.
      expressCheckout.state.quotes.keep(getParcelPriceKey({ ...parcel, serviceType }), priced);
      return priced;
    });

    api.post<{ Body: ExpressBookingRequest }>('/bookings', { config: { costs: true } }, (request) => {
      requireSender(request);
      const parcel = readParcel(request.body);
      // Runs before `book`, so a refused parcel leaves no booking, no spent coupon and no payment
      // behind.
      requireBookable(parcel);
      return toBookingRecord(book(parcel));
    });
  },

  desk: {
    parcels: [
      { kind: 'choice', field: 'kind', label: 'Whether the customer may send parcels', options: Object.keys(kinds) },
      { kind: 'toggle', field: 'isBusyHour', label: 'Busy hour: parcels cost more' },
    ],
  },

  onDeskChange(field) {
    const user = account.state.users.get(getCustomer());
    // Reaches just the customer who is on the phone at this moment, and replaces the whole of
    // `supportedServices`.
    if (field === 'kind' && user) user.supportedServices = { express: kinds[expressCheckout.state.kind] };
  },
});

/**
 * The tests look for parts of the English texts, such as “riders can collect”, so a new wording
 * has to be changed there too.
 */
const reasons = {
  blocked: inLanguage('Tài khoản của bạn đang bị khóa dịch vụ gửi hàng.', 'Your account can’t send parcels for now.'),
  notEnabled: inLanguage('Tài khoản của bạn chưa dùng được dịch vụ gửi hàng.', 'Parcels aren’t open to your account yet.'),
  place: inLanguage('Bạn chọn đủ hai địa chỉ nhé.', 'Please choose both addresses.'),
  people: inLanguage('Bạn kiểm tra lại tên và số điện thoại nhé.', 'Please check the names and phone numbers.'),
  item: inLanguage('Bạn cho biết món hàng là gì và nặng bao nhiêu nhé.', 'Please say what the parcel is and how heavy.'),
  type: inLanguage('Loại giao hàng này không nhận đơn của bạn.', 'This delivery type doesn’t take your parcel.'),
  addOn: inLanguage('Dịch vụ thêm này chưa có.', 'This add-on isn’t offered.'),
  cod: inLanguage('Số tiền thu hộ nằm ngoài mức cho phép.', 'This isn’t an amount that our riders can collect.'),
  method: inLanguage('Gửi hàng chưa nhận cách thanh toán này.', 'Parcels can’t be paid like this.'),
};

/** The customer who sends the request. Refused if they can't send parcels. */
function requireSender(request: FastifyRequest<{ Body: ExpressBookingRequest }>) {
  const caller = requireCaller(request);
  // Price, coupon and payment later go by the `userId` in the body, so it has to be the caller's
  // own.
  if (request.body.userId !== caller.id) refuse(403, 'This is another customer’s parcel.', 'FORBIDDEN');
  // An account without a status counts as active, but one without any `express` entry has no
  // `enabled` and is refused on the next line.
  const { enabled, status = ExpressStatus.ACTIVE } = caller.supportedServices?.express ?? {};
  if (!enabled) refuse(403, reasons.notEnabled, 'EXPRESS_NOT_ENABLED');
  if (status !== ExpressStatus.ACTIVE) refuse(400, reasons.blocked, 'EXPRESS_USER_BLOCKED');
  return caller;
}

/** The known fields of a request: prices, for instance, are the service's own. */
function readParcel(sent: ExpressBookingRequest): ExpressBookingRequest {
  const { userId, payment, codAmount, selectedSurcharges, coupon } = sent;
  // Needed this early because `priceWhole` reads the payment method for the coupon.
  if (!payment) refuse(400, reasons.method);
  const texts = pickTexts(sent, ['packageType', 'packageTypeNote', 'packageWeight', 'serviceType']);
  return {
    userId,
    payment,
    codAmount,
    selectedSurcharges,
    coupon,
    ...texts,
    sender: readContact(sent.sender),
    recipient: readContact(sent.recipient),
  };
}

function readContact(contact: ExpressContact = {}): ExpressContact {
  // Longitude comes first, as in [106.7044, 10.7716]. A missing contact or location ends in the
  // same refusal as one off the map, such as [1067, 10]. The comparison with undefined lets a
  // coordinate of 0 through to `isPlace`.
  const [longitude, latitude] = contact.location ?? [];
  if (longitude === undefined || latitude === undefined || !isPlace({ latitude, longitude })) refuse(400, reasons.place);
  return { ...pickTexts(contact, ['name', 'phone', 'notes', 'address', 'addressName']), location: [longitude, latitude] };
}

/** The price of a parcel, with the distance by road and the coupon. The coupon can be the one of a booking that was already made of this parcel. */
function priceWhole({ userId, sender, recipient, payment, coupon, ...parcel }: ExpressBookingRequest, repeatedId?: string) {
  const distance = Math.round(getLength(findWay(placeOf(sender.location), placeOf(recipient.location))));
  const [code] = coupon?.code ?? [];
  // Passed as a function, because the subtotal is known only once `priceParcel` has worked it out.
  // If the coupon can't be used, `getCouponWorth` throws and there is no price at all.
  const getCouponAmount = code
    ? (subtotal: number) => getCouponWorth(code, { userId, repeatedId, method: payment.method, subtotal }).amount
    : undefined;
  return {
    ...priceParcel({ ...parcel, distance, isBusyHour: expressCheckout.state.isBusyHour, getCouponAmount }),
    ...(code && { coupon: { code: [code] } }),
  };
}

/** Refuses parcels that riders can't deliver. */
function requireBookable(parcel: ExpressBookingRequest) {
  const { userId, sender, recipient, packageType, packageTypeNote, packageWeight, codAmount, selectedSurcharges = [], payment } = parcel;
  // Without a configuration there are no package types, so no parcel can be booked, while the
  // number of parcels under way is unlimited.
  const { surcharges = [], packageTypes = [], onGoingLimit = Number.POSITIVE_INFINITY, payment: payments } = getConfigs().express ?? {};
  const { minAmount = DEFAULT_MIN_COD, maxAmount = DEFAULT_MAX_COD } = surcharges.find(({ id }) => id === 'EXPRESS_COD') ?? {};
  if ([sender, recipient].some(({ name, phone: number = '' }) => !name || !isValidVNPhoneNumber(number))) refuse(400, reasons.people);
  if (!packageTypes.some(({ id }) => id === packageType) || !packageWeight || (packageType === 'OTHERS' && !packageTypeNote))
    refuse(400, reasons.item);
  if (!selectedSurcharges.every((id) => surcharges.some((one) => one.id === id))) refuse(400, reasons.addOn);
  const canBeCollected = Number.isInteger(codAmount) && selectedSurcharges.includes('EXPRESS_COD');
  // No amount, or 0, needs no check. Otherwise it has to be a whole number within the limits and
  // come with EXPRESS_COD: 500,000 without the add-on is refused, and so is 500,000.5 with it.
  if (codAmount && !(canBeCollected && codAmount >= minAmount && codAmount <= maxAmount)) refuse(400, reasons.cod);
  const isMethodOffered = payments?.method?.some(({ name, isActive }) => name === payment.method && isActive);
  const paysLater = account.state.users.get(userId)?.supportedServices?.express?.allowedPostPaid === true;
  // Paying later depends on the customer's account alone; other methods have to be active in the
  // configuration.
  if (payment.method === 'POSTPAID' ? !paysLater : !isMethodOffered) refuse(400, reasons.method);
  // The new parcel isn't in the list yet, hence “at least”: with a limit of 3, two under way leave
  // room for one more, and three don't.
  if (getOngoingBookings(userId).length >= onGoingLimit)
    refuse(
      400,
      inLanguage(`Bạn chỉ gửi được ${onGoingLimit} đơn cùng lúc.`, `You can only send ${onGoingLimit} parcels at a time.`),
      'EXPRESS_LIMIT',
    );
}

function book(request: ExpressBookingRequest) {
  const { userId, serviceType, packageWeight = '' } = request;
  // Worked out even if there is a quote, so that a coupon that has been used up since the estimate
  // is refused here; the kept price alone wouldn't show it.
  const current = priceWhole(request);
  const { deliveryOptions, coupon, ...prices } = expressCheckout.state.quotes.find(getParcelPriceKey(request)) ?? current;
  const type = deliveryOptions?.find(({ id }) => id === serviceType);
  // Also refuses a type that the prices don't list. The weight has to be among those of this very
  // type, which is how a parcel that is too heavy for it gets stopped.
  if (!type?.available || !type.supportedWeightOptions?.includes(packageWeight)) refuse(400, reasons.type);

  // Takes the add-ons and the coupon as they were sent out of what goes into the booking; the
  // coupon to spend comes from the price below.
  const { selectedSurcharges, coupon: wanted, ...parcel } = request;
  // Has to stand before `addBooking`, so that a customer who can't pay like this leaves no booking
  // behind.
  requirePossiblePayment(userId, request.payment, prices.grandTotalPrice);
  const booking = addBooking({ ...prices, ...parcel });
  const [code] = coupon?.code ?? [];
  // Spent under the booking's id, which exists only now, and `end` gives it back by the same id.
  if (code) spendCoupon(code, userId, booking.id);
  // Comes last, since the sale finds its booking by id in the list, and a wallet can be charged
  // right away: the balance is already lower when the booking is answered.
  booking.paymentParams = startPayment(toParcelSale(booking));
  return booking;
}
