import { createSelector } from '@reduxjs/toolkit';
import { AddressEventType, getAddressSummary, getAddressTitle, getCoordinates, NearByStatus, type SectionAddress } from '@/model/address/address';
import { PermissionStatus } from '@/model/app/permission';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { setIsUpdatedUserAddressNearby } from '@/store/address/actions';
import { updateAddress } from '@/store/app/actions';
import { createReducer, set } from '@/store/createReducer';
import { pick } from '@/utils/pick';

/** The current delivery address. */
type AddressState = Omit<SectionAddress, 'addressType'> & {
  readonly nearByStatus: NearByStatus;
  readonly eventType: AddressEventType;
  readonly isAutomatic: boolean;
};

const initialState: AddressState = {
  id: undefined,
  title: undefined,
  lat: undefined,
  lng: undefined,
  feature: '',
  address: '',
  addressDetail: undefined,
  remark: undefined,
  nearByStatus: NearByStatus.undefined,
  eventType: AddressEventType.unknown,
  isAutomatic: false,
};

export const addressReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(updateAddress, (state, { payload: { address, eventType, isAutomatic } }) => {
      const { id, title, lat, lng, feature, remark, addressDetail } = address;
      Object.assign(state, { id, title, lat, lng, feature, address: address.address, addressDetail, remark, eventType, isAutomatic });
    })
    .addCase(setIsUpdatedUserAddressNearby, set('nearByStatus'))
    .addCases(sessionEnds, (state) => {
      // After a sign-out only the place stays: name, floor and gate belong to the customer.
      Object.assign(state, { id: undefined, title: undefined, remark: undefined, addressDetail: undefined });
    });
});

/** What survives a restart. */
export const toPersist = (state: AddressState) => pick(state, ['id', 'title', 'lat', 'lng', 'feature', 'address', 'addressDetail', 'remark']);
export const fromPersist = (stored: Partial<ReturnType<typeof toPersist>>): AddressState => ({ ...initialState, ...stored });

export const selectAddress = (state: RootState) => state.address;
export const selectLatitude = (state: RootState) => state.address.lat;
export const selectLongitude = (state: RootState) => state.address.lng;
/** Where orders go, as requests name it; nothing while no address is chosen. */
export const selectPosition = createSelector([selectLatitude, selectLongitude], (lat, lng) => getCoordinates({ lat, lng }));
export const selectIsSetCoordinates = (state: RootState) => selectPosition(state) !== undefined;
export const selectNearByStatus = (state: RootState) => state.address.nearByStatus;
export const selectAddressText = (state: RootState) => getAddressTitle(state.address);
export const selectAddressDetail = (state: RootState) => state.address.addressDetail ?? '';
export const selectAddressRemark = (state: RootState) => state.address.remark ?? '';
export const selectOrderToAddress = (state: RootState) => getAddressSummary(state.address);

/** The line under the address's title. */
export function selectSubAddressText({ address: { title, feature, address = '' } }: RootState) {
  if (!title && !feature) return '';
  return title && feature ? `${feature}, ${address}` : address;
}

const LONGEST_ORDER_ADDRESS = 99;

/** An order may go to this address without asking. */
export const selectIsCorrectAddress = (state: RootState) =>
  state.address.nearByStatus === NearByStatus.near &&
  Boolean(state.address.feature) &&
  selectOrderToAddress(state).length <= LONGEST_ORDER_ADDRESS &&
  state.appScreen.locationPermission === PermissionStatus.AUTHORIZED;
