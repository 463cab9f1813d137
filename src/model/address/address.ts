import { translate } from '@/i18n/translate';
import type { Coordinates } from '@/model/coordinates';
import { getDistanceFromLatLonInKm } from '@/model/map';

/** A saved address as the service keeps it. */
export type UsersAddress = {
  readonly id?: string;
  /** "Home", "Work", or what the customer calls it. */
  readonly name?: string;
  readonly address?: string;
  /** The place: a building, a café. */
  readonly addressDetail?: string;
  /** Longitude, then latitude. */
  readonly coordinates?: readonly [number, number];
  /** For example the floor or gate. */
  readonly remark?: string;
};

const AddressType = { home: 'home', work: 'work', etc: 'etc' } as const;
type AddressType = (typeof AddressType)[keyof typeof AddressType];

/** An address as the app uses it: the current one, recent ones, and saved ones. */
export type SectionAddress = {
  /** Saved addresses have one. */
  readonly id?: string;
  readonly addressType?: AddressType;
  readonly title?: string;
  /** The place: a building, a café. */
  readonly feature?: string;
  readonly address?: string;
  /** For example the floor or gate, typed for one delivery. */
  readonly addressDetail?: string;
  /** For example the floor or gate, saved with the address. */
  readonly remark?: string;
  readonly lat?: number;
  readonly lng?: number;
};

const AddressSectionType = { recent: 'recent', my: 'my' } as const;
type AddressSectionType = (typeof AddressSectionType)[keyof typeof AddressSectionType];

/** An address as a row of a list. */
export type AddressEntry = SectionAddress & {
  readonly sectionType: AddressSectionType;
  readonly displayTitle: string;
  readonly displayDetail: string;
  readonly displayIcon: 'Clock' | 'Home' | 'Work' | 'Flag';
  readonly displayRightIcon: 'Trash' | 'Pencil' | 'Arrow';
};

export type AddressSection = { readonly title: string; readonly type: AddressSectionType; readonly data: readonly AddressEntry[] };

/** Opens the choice of a parcel's pickup or delivery address. */
export type ParcelAddressRequest = {
  readonly fromScreen: 'ExpressScreen' | 'InputExpressDeliveryInfo';
  readonly whose: 'sender' | 'recipient';
  /** Which of the two are set already: if both are, the booking continues. */
  readonly locations?: { readonly fromAddress: boolean; readonly toAddress: boolean };
};

/** How the current delivery address was chosen. */
export const AddressEventType = {
  unknown: 'unknown',
  default: 'default',
  last: 'last',
  currentLocation: 'currentLocation',
  user: 'user',
  recent: 'recent',
  search: 'search',
} as const;
export type AddressEventType = (typeof AddressEventType)[keyof typeof AddressEventType];

/** Whether the delivery address is near the phone. */
export const NearByStatus = { nearest: 'Nearest', near: 'Near', far: 'Far', unknown: 'Unknown', undefined: 'undefined' } as const;
export type NearByStatus = (typeof NearByStatus)[keyof typeof NearByStatus];

const homeNames = ['Home', 'Nhà'];
const workNames = ['Work', 'Công Ty'];

const isUsersAddress = (address: UsersAddress | SectionAddress): address is UsersAddress =>
  ('name' in address || 'coordinates' in address) && !('title' in address);
const getName = (address: UsersAddress | SectionAddress) => (isUsersAddress(address) ? address.name : address.title) ?? '';
export const isHomeAddress = (address: UsersAddress | SectionAddress) => homeNames.includes(getName(address));
export const isWorkAddress = (address: UsersAddress | SectionAddress) => workNames.includes(getName(address));

/** Whether two saved addresses have the same name. "Home" and "work" are compared in both languages. */
export function isNamedAlike(one: UsersAddress | SectionAddress, other: UsersAddress | SectionAddress) {
  if (isHomeAddress(one)) return isHomeAddress(other);
  if (isWorkAddress(one)) return isWorkAddress(other);
  return getName(one) === getName(other);
}

/** The position of an address, if it is known. */
export function getCoordinates({ lat, lng }: SectionAddress): Coordinates | undefined {
  return typeof lat === 'number' && typeof lng === 'number' ? { latitude: lat, longitude: lng } : undefined;
}

/** Whether two addresses lie at the same point. */
export const isSamePlace = (one: SectionAddress | null, other: SectionAddress | null) => one?.lat === other?.lat && one?.lng === other?.lng;

export const getDisplayTitle = ({ feature, address = '' }: SectionAddress) => feature || (address.split(',')[0] ?? '');

export const getDisplayAddressDetail = ({ addressDetail, address = '' }: SectionAddress) => (addressDetail ? `${addressDetail},${address}` : address);

/** The short name of an address. Home and work are named in the app's language. */
export function getAddressTitle(address: UsersAddress | SectionAddress) {
  if (isHomeAddress(address)) return translate('address_type.home');
  if (isWorkAddress(address)) return translate('address_type.work');
  const { title, feature, address: street } = buildAddress(address);
  return title || feature || street || translate('title.address');
}

/** Place and street in one line, without saying the place twice. */
export function getAddressSummary({ feature = '', address = '' }: SectionAddress = {}) {
  const startsWithPlace = address !== '' && address.startsWith(feature);
  return feature === '' || startsWithPlace ? address : `${feature}, ${address}`;
}

/** What the customer calls a place, and its address, unless that begins with the name. */
export const getAddressWithName = (name = '', address = '') => (address.startsWith(name) ? address : [name, address].filter(Boolean).join(' • '));

/** Removes the place's name from the start of a geocoder's street. */
export const withoutPlaceName = (street: string, place: string) => (place && street.startsWith(place) ? street.replace(`${place}, `, '') : street);

const serverNames = { home: 'Home', work: 'Work' };

export function sectionAddressToUsersAddress({ addressType, title, address, feature, lat, lng, remark }: SectionAddress): UsersAddress {
  return {
    name: addressType === 'home' || addressType === 'work' ? serverNames[addressType] : title,
    address,
    addressDetail: feature,
    coordinates: lat === undefined || lng === undefined ? undefined : [lng, lat],
    remark,
  };
}

/** Converts a saved address, or one in the app's form, to the app's form. */
export function buildAddress(address: UsersAddress | SectionAddress): SectionAddress {
  if (!isUsersAddress(address)) return address;
  const { id, name, addressDetail: feature, coordinates: [lng, lat] = [], remark } = address;
  const place = { id, feature, address: address.address, remark, lat, lng };
  if (isHomeAddress(address)) return { ...place, addressType: 'home', title: translate('address_type.home') };
  if (isWorkAddress(address)) return { ...place, addressType: 'work', title: translate('address_type.work') };
  return { ...place, addressType: 'etc', title: name };
}

export const buildAddresses = (addresses: readonly (UsersAddress | SectionAddress)[] = []) => addresses.map(buildAddress);

type Stop = {
  readonly address: SectionAddress | null;
  readonly notes?: string;
  /** The app has chosen this place because the phone is there. A saved address that moves farther than this, in metres, leaves it. */
  readonly reach?: number;
};

/**
 * Where food or a parcel goes: the saved address with this id as it is saved now. What was typed for this delivery stays as long as the place does.
 * The same object if nothing has changed.
 */
export function followSaved<Followed extends Stop>(stop: Followed, saved: readonly UsersAddress[], id = stop.address?.id): Followed {
  const { address, notes = '', reach = Number.POSITIVE_INFINITY } = stop;
  const found = saved.find((one) => id && one.id === id);
  const current = found && buildAddress(found);
  const position = current && getCoordinates(current);
  if (!address || !current || !position) return stop;
  const { remark, addressDetail } = address;
  const staysHere = getDistanceFromLatLonInKm(getCoordinates(address) ?? position, position) * 1000 > reach;
  // A saved address that has left the phone's place takes its name along. The floor that it has now is in another house.
  if (staysHere && getAddressSummary(address) !== getAddressSummary(current))
    return { ...stop, address: { ...address, id: undefined, title: undefined } };
  const place = staysHere ? { ...address, remark: current.remark } : current;
  // What is typed stands in both fields.
  const isTyped = remark !== undefined && remark === addressDetail && isSamePlace(address, place);
  const followed: SectionAddress = { ...place, ...(isTyped && { remark, addressDetail }) };
  // The delivery address has no type, and a text can be missing or empty.
  const { addressType, ...fields } = followed;
  if (Object.entries(fields).every(([field, value]) => (address[field as keyof SectionAddress] ?? '') === (value ?? ''))) return stop;
  return { ...stop, address: followed, notes: notes === (remark ?? '') ? (followed.remark ?? '') : notes };
}

/** How many recent addresses are kept. */
const recentLocationMaxCount = 8;

/** Puts an address first in the list of recent ones, without the name under which it is saved in the account. */
export function addRecentAddress(recent: readonly SectionAddress[], { lat, lng, feature, address, addressDetail, remark }: SectionAddress) {
  const others = recent.filter((one) => one.lat !== lat || one.lng !== lng || one.addressDetail !== addressDetail);
  return [{ lat, lng, feature, address, addressDetail, remark }, ...others].slice(0, recentLocationMaxCount);
}
