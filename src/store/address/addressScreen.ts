import { createSelector } from '@reduxjs/toolkit';
import { getCurrentLocale, translate } from '@/i18n/translate';
import {
  type AddressEntry,
  type AddressSection,
  addRecentAddress,
  buildAddresses,
  getAddressSummary,
  getDisplayAddressDetail,
  getDisplayTitle,
  type SectionAddress,
  type UsersAddress,
} from '@/model/address/address';
import type { PlaceDetail, PlacePrediction } from '@/model/address/place';
import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { sessionEnds, setCredentials } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import {
  addLocalStorageAddress,
  type ChosenPrediction,
  deleteLocalStorageAddress,
  getPlaceDetail,
  getPlaces,
  type PlaceSearch,
  resetAddressScreen,
} from '@/store/address/actions';
import { selectAddress, selectAddressDetail, selectAddressRemark } from '@/store/address/address';
import { createReducer } from '@/store/createReducer';
import { pick } from '@/utils/pick';

type AddressScreenState = {
  /** The search under way: answers to any other are outdated. */
  readonly search: PlaceSearch | null;
  readonly isLoading: boolean;
  readonly places: readonly PlacePrediction[];
  readonly chosen: ChosenPrediction | null;
  readonly isLoadingDetail: boolean;
  readonly selectedPlace: PlaceDetail | null;
  readonly error: Failure | null;
  /** The recent addresses, newest first. */
  readonly localStorageAddresses: readonly SectionAddress[];
  /** The last customer, whose recent addresses these are. */
  readonly ownerId: string | null;
};

const initialState: AddressScreenState = {
  search: null,
  isLoading: false,
  places: [],
  chosen: null,
  isLoadingDetail: false,
  selectedPlace: null,
  error: null,
  localStorageAddresses: [],
  ownerId: null,
};

export const addressScreenReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getPlaces.request, (state, { payload }) => {
      state.search = payload;
      state.isLoading = true;
      if (!payload.keyword) state.places = [];
      state.error = null;
    })
    .addCase(getPlaces.success, (state, { payload, meta }) => {
      if (meta.question !== state.search) return;
      state.places = payload;
      state.isLoading = false;
    })
    .addCase(getPlaces.failure, (state, { payload, meta }) => {
      if (meta.question !== state.search) return;
      state.error = payload;
      state.isLoading = false;
    })
    .addCase(getPlaceDetail.request, (state, { payload }) => {
      state.chosen = payload;
      state.isLoadingDetail = true;
      state.error = null;
    })
    .addCase(getPlaceDetail.success, (state, { payload, meta }) => {
      if (meta.question !== state.chosen) return;
      state.selectedPlace = payload;
      state.isLoadingDetail = false;
    })
    .addCase(getPlaceDetail.failure, (state, { payload, meta }) => {
      if (meta.question !== state.chosen) return;
      state.error = payload;
      state.isLoadingDetail = false;
    })
    .addCase(resetAddressScreen, ({ localStorageAddresses, ownerId }) => ({ ...initialState, localStorageAddresses, ownerId }))
    .addCase(addLocalStorageAddress, (state, { payload }) => {
      state.localStorageAddresses = addRecentAddress(state.localStorageAddresses, payload);
    })
    .addCase(deleteLocalStorageAddress, (state) => {
      state.localStorageAddresses = [];
    })
    .addCase(setCredentials, (state, { payload: { user } }) => {
      if (state.ownerId && state.ownerId !== user.id) state.localStorageAddresses = [];
      state.ownerId = user.id;
    })
    .addCases(sessionEnds, (state) => {
      // After a sign-out the phone keeps the places, without the floors, gates and names that the customer has typed.
      state.localStorageAddresses = state.localStorageAddresses.reduceRight<readonly SectionAddress[]>(
        (recent, { lat, lng, feature, address }) => addRecentAddress(recent, { lat, lng, feature, address }),
        [],
      );
    });
});

/** What survives a restart. */
export const toPersist = (state: AddressScreenState) => pick(state, ['localStorageAddresses', 'ownerId']);
export const fromPersist = (stored: Partial<ReturnType<typeof toPersist>>): AddressScreenState => ({ ...initialState, ...stored });

const selectPlaces = (state: RootState) => state.addressScreen.places;
const none: readonly UsersAddress[] = [];
/** As the service keeps them. The customer's record is stored, so an odd entry would spoil every start. */
export const selectSavedAddresses = createSelector([(state: RootState) => state.auth.user?.savedAddresses ?? none], (addresses) =>
  addresses.filter(({ id }) => id),
);
export const selectAddressScreenLocalStorage = (state: RootState) => state.addressScreen.localStorageAddresses;

/** The search results, nearest first. */
export const selectAddressScreenPlaces = createSelector([selectPlaces], (places) => [...places].sort((one, other) => one.distance - other.distance));

/** The saved addresses of the customer who is signed in. */
export const selectAddressScreenUsersAddresses = createSelector([selectSavedAddresses, getCurrentLocale], buildAddresses);

/** The recent addresses: one section, even when it is empty. */
export const selectLocalAddressSectionData = createSelector(
  [selectAddressScreenLocalStorage, getCurrentLocale],
  (addresses): readonly AddressSection[] => [
    {
      title: translate('address.recent'),
      type: 'recent',
      data: addresses.map((address) => ({
        ...address,
        sectionType: 'recent',
        displayTitle: getDisplayTitle(address),
        displayDetail: getDisplayAddressDetail(address),
        displayIcon: 'Clock',
        displayRightIcon: 'Trash',
      })),
    },
  ],
);

/** The saved addresses, home and work first, each with a row even if it isn't saved. Nothing for a guest. */
export const selectUsersAddressSectionData = createSelector(
  [selectAddressScreenUsersAddresses, selectIsLoggedIn, getCurrentLocale],
  (addresses, isLoggedIn): readonly AddressSection[] => {
    if (!isLoggedIn) return [];
    const home = addresses.find(({ addressType }) => addressType === 'home');
    const work = addresses.find(({ addressType }) => addressType === 'work');
    const others = addresses.filter(({ addressType }) => addressType !== 'home' && addressType !== 'work');
    const data = [home ? toSavedEntry(home) : toEmptyEntry('home'), work ? toSavedEntry(work) : toEmptyEntry('work'), ...others.map(toSavedEntry)];
    return [{ title: translate('address.my'), type: 'my', data }];
  },
);

/** The delivery address, with the name of the saved address at the same place. */
export function selectNamedAddress(state: RootState): SectionAddress {
  const address = selectAddress(state);
  const [saved] = selectUsersAddressSectionData(state);
  return saved?.data.find(({ lat, lng }) => lat !== undefined && lat === address.lat && lng === address.lng) ?? address;
}

/** The saved address behind the delivery address. After a sign-out only the place is left: then it is the one whose name the customer sees. */
export const selectSavedId = (state: RootState) => selectAddress(state).id ?? selectNamedAddress(state).id;

/** Floor, gate or other details for the rider: what was typed for this place, or else saved with it. */
export function selectRiderNote(state: RootState) {
  const isUntouched = selectAddress(state).remark === undefined;
  return selectAddressRemark(state) || selectAddressDetail(state) || (isUntouched && selectNamedAddress(state).remark) || '';
}

const icons = { home: 'Home', work: 'Work', etc: 'Flag' } as const;

const toSavedEntry = (address: SectionAddress): AddressEntry => ({
  ...address,
  sectionType: 'my',
  displayTitle: address.title || getDisplayTitle(address),
  displayDetail: getAddressSummary(address),
  displayIcon: icons[address.addressType ?? 'etc'],
  displayRightIcon: 'Pencil',
});

const toEmptyEntry = (addressType: 'home' | 'work'): AddressEntry => ({
  title: icons[addressType],
  addressType,
  sectionType: 'my',
  displayTitle: translate(`address_type.${addressType}`),
  displayDetail: translate('add_address_placeholder'),
  displayIcon: icons[addressType],
  displayRightIcon: 'Arrow',
});

/** What the address screen lists. */
export const selectLocationSectionData = createSelector(
  [selectUsersAddressSectionData, selectLocalAddressSectionData],
  (saved, recent): readonly AddressSection[] => [...saved, ...recent.filter(({ data }) => data.length > 0)],
);

export const selectAddressScreenIsLoading = (state: RootState) => state.addressScreen.isLoading;
export const selectAddressScreenIsLoadingDetail = (state: RootState) => state.addressScreen.isLoadingDetail;
export const selectAddressScreenSelectedPlace = (state: RootState) => state.addressScreen.selectedPlace;
export const selectAddressScreenError = (state: RootState) => state.addressScreen.error;
