import { createAction } from '@reduxjs/toolkit';
import type { NearByStatus, SectionAddress, UsersAddress } from '@/model/address/address';
import type { PlaceDetail, PlacePrediction } from '@/model/address/place';
import type { Coordinates } from '@/model/coordinates';
import { asyncAction } from '@/store/asyncAction';

export const setIsUpdatedUserAddressNearby = createAction<NearByStatus>('[ADDRESS] SET_IS_UPDATE_USER_ADDRESS_NEARBY');
/** Tells analytics where the customer orders to. */
export const setUserAddressProperties = createAction<SectionAddress>('[ADDRESS] ADD_USER_ADDRESS_PROPERTIES');

export type PlaceSearch = { readonly location: Coordinates; readonly keyword: string };
export type ChosenPrediction = { readonly placeId: string; readonly mainAddress: string; readonly secondaryAddress: string };

export const getPlaces = asyncAction<PlaceSearch, readonly PlacePrediction[]>('[ADDRESS] GET_PLACES');
export const getPlaceDetail = asyncAction<ChosenPrediction, PlaceDetail>('[ADDRESS] GET_PLACE_DETAIL');
export const resetAddressScreen = createAction('[ADDRESS] RESET_ADDRESS_SCREEN');

/** The recent addresses belong to the phone. */
export const addLocalStorageAddress = createAction<SectionAddress>('[ADDRESS] ADD_LOCAL_STORAGE_ADDRESS');
export const deleteLocalStorageAddress = createAction('[ADDRESS] DELETE_LOCAL_STORAGE_ADDRESS');

/** The saved addresses belong to the account; each answer is the whole list after the change. */
export const addUserAddress = asyncAction<SectionAddress, readonly UsersAddress[]>('[ADDRESS] ADD_USER_ADDRESS');
export const updateUserAddress = asyncAction<SectionAddress, readonly UsersAddress[]>('[ADDRESS] UPDATE_USER_ADDRESS');
export const deleteUserAddress = asyncAction<string, readonly UsersAddress[]>('[ADDRESS] DELETE_USER_ADDRESS');
/** As `updateUserAddress`, but asks first when another address would be replaced. */
export const updateUserExistedAddress = createAction<SectionAddress>('[ADDRESS] UPDATE_EXISTED_USER_ADDRESS');

export const setEditAddressScreen = createAction<SectionAddress>('[ADDRESS] SET_EDIT_ADDRESS_SCREEN');
/** Changes the fields that are given. */
export const updateEditAddressScreen = createAction<SectionAddress>('[ADDRESS] UPDATE_EDIT_ADDRESS_SCREEN');
export const resetEditAddressScreen = createAction('[ADDRESS] RESET_EDIT_ADDRESS_SCREEN');
