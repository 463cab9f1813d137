import type { ExpressContact } from '../../src/model/express/booking';
import type { ExpressSurchargeId } from '../../src/model/express/surcharges';
import type { Payment } from '../../src/model/payment/method';
import { reduceNationalCode } from '../../src/utils/phoneNumber';
import { account } from '../account/account';
import { describeArea, findSpot } from '../address/city';
import { getDistance, placeOf } from '../address/distance';
import { priceParcel } from '../express/expressPricing';
import { createBooking, type NewBooking, type ServiceBooking } from '../express/expressRecord';
import { changeBooking, isUnderWay, takeStep } from '../express/expressSteps';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** The receivers of parcels, by the sight at which they are. */
const people: Readonly<Record<string, Pick<ExpressContact, 'name' | 'phone' | 'notes'>>> = {
  bitexco: { name: 'Chị Hạnh', phone: '0912345001', notes: 'Quầy lễ tân, tầng 1' },
  'landmark-81': { name: 'Anh Khánh', phone: '0912345002', notes: 'Gọi trước 5 phút' },
  'cho-tan-dinh': { name: 'Cô Bảy', phone: '0912345003' },
  'estella-place': { name: 'Hoàng Yến', phone: '0912345004', notes: 'Cổng bên hông' },
  'dai-hoc-hutech': { name: 'Bé Na', phone: '0912345005', notes: 'Ký túc xá, phòng 302' },
  'vinhomes-ba-son': { name: 'Anh Long', phone: '0912345006' },
  'cho-xom-chieu': { name: 'Dì Tư', phone: '0912345007', notes: 'Sạp 12' },
};

function findContact(id: string): ExpressContact {
  const { name = id, place } = findSpot(id, 'vi') ?? {};
  if (!place) throw new Error(`${id}: no such place`);
  return { ...people[id], addressName: name, address: `${name}, ${describeArea(place, 'vi').text}`, location: [place.longitude, place.latitude] };
}

type ParcelSketch = Pick<NewBooking, 'serviceType' | 'packageType' | 'packageTypeNote' | 'packageWeight' | 'codAmount' | 'payment'> & {
  readonly to: string;
  readonly selectedSurcharges?: readonly ExpressSurchargeId[];
  /** The discount. */
  readonly coupon?: number;
};

type PastSketch = ParcelSketch & { readonly end?: Partial<ServiceBooking> };

const documents: PastSketch = { to: 'bitexco', packageType: 'DOCUMENTS', selectedSurcharges: ['DOOR_TO_DOOR'] };

const card: Payment = { method: 'ONEPAY_CC', cardNo: '**** **** **** 4321', transaction: { payType: 'IC' } };

const parcels: readonly PastSketch[] = [
  documents,
  { to: 'landmark-81', packageType: 'FLOWERS', serviceType: 'INSTANT', payment: card, selectedSurcharges: ['EXPRESS_FRAGILE'] },
  { to: 'cho-tan-dinh', packageType: 'CLOTHES', selectedSurcharges: ['EXPRESS_COD'], codAmount: 350_000, payment: { method: 'CASH_BY_RECIPIENT' } },
  { to: 'estella-place', packageType: 'ELECTRONICS', selectedSurcharges: ['EXPRESS_FRAGILE', 'EXPRESS_INSURANCE'], payment: { method: 'MOMO' } },
  { to: 'dai-hoc-hutech', packageType: 'FOOD', coupon: 10_000 },
  { to: 'vinhomes-ba-son', packageType: 'OTHERS', packageTypeNote: 'Đàn ghi-ta trong bao cứng', serviceType: 'BULKY', packageWeight: 'UNDER_15' },
  { to: 'cho-xom-chieu', packageType: 'CLOTHES', end: { status: 'CANCELED', cancelReason: 'UCR_WRONG_ADDRESS' } },
  { to: 'bitexco', packageType: 'FOOD', serviceType: 'INSTANT', payment: card },
  { to: 'landmark-81', packageType: 'DOCUMENTS', end: { status: 'FAILED', failedReason: 'FBR_NO_RECIPIENT' } },
  { to: 'cho-tan-dinh', packageType: 'ELECTRONICS', packageWeight: 'UNDER_15', selectedSurcharges: ['EXPRESS_INSURANCE'] },
  { to: 'dai-hoc-hutech', packageType: 'FLOWERS', payment: { method: 'ZALO' }, end: { status: 'DELETED' } },
  { to: 'estella-place', packageType: 'CLOTHES', selectedSurcharges: ['EXPRESS_COD'], codAmount: 1_200_000 },
  { to: 'vinhomes-ba-son', packageType: 'FOOD', end: { status: 'CANCELED', cancelReason: 'RCR_VEHICLE' } },
];

const PAST = 45;

/** Two customers with parcels of several weeks, and a third one with a parcel in each status. */
export function seedBookings() {
  const bookings: ServiceBooking[] = [];
  const add = (userId: string, sketch: ParcelSketch, at: number) => {
    const booking = createBooking(sketchBooking(userId, sketch), bookings.length + 1, at);
    bookings.push(booking);
    return booking;
  };
  for (const userId of ['minh', 'lan']) {
    for (let days = PAST; days > 0; days -= 1) {
      const { end, ...sketch } = parcels[days % parcels.length] ?? documents;
      const booking = add(userId, sketch, Date.now() - days * DAY - ((days * 37) % 300) * MINUTE);
      if (end) changeBooking(booking, end, booking.lastStepAt + 9 * MINUTE);
      else while (isUnderWay(booking)) takeStep(booking, booking.lastStepAt + 8 * MINUTE);
    }
  }
  for (const status of ['PROCESSING', 'READY', 'ASSIGNED', 'PICKED'] as const) {
    const booking = add('thao', { ...documents, payment: { method: status === 'PICKED' ? 'CASH' : 'MOMO' } }, Date.now() - 6 * MINUTE);
    while (booking.status !== status) takeStep(booking, booking.lastStepAt + MINUTE);
    booking.isAsleep = true;
  }
  return bookings;
}

/** A booking as the app would send it, from the customer's home to a receiver in the city. */
export function sketchBooking(userId: string, sketch: ParcelSketch = documents): NewBooking {
  const { to, coupon = 0, payment = { method: 'CASH' }, ...own } = sketch;
  const { name, phone, savedAddresses } = account.state.users.get(userId) ?? {};
  const {
    addressDetail = '167 Bắc Nam',
    address = 'Phường An Lợi Đông, Thành phố Thủ Đức, Hồ Chí Minh',
    coordinates,
    remark,
  } = savedAddresses?.[0] ?? {};
  const location = coordinates ?? [106.7255514, 10.7668822];
  const recipient = findContact(to);
  const parcel = { serviceType: 'FAST', packageWeight: 'UNDER_5', ...own };
  const distance = Math.round(getDistance(placeOf(location), placeOf(recipient.location)) * 1300);
  const { deliveryOptions, ...prices } = priceParcel({ ...parcel, distance, getCouponAmount: () => coupon });
  return {
    ...prices,
    ...parcel,
    userId,
    payment,
    sender: { name, phone: reduceNationalCode(phone), notes: remark, addressName: addressDetail, address: `${addressDetail}, ${address}`, location },
    recipient,
  };
}
