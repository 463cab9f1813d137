import { createAction } from '@reduxjs/toolkit';
import type { TopBannerItem } from '@/model/app/contentCard';
import { asyncAction } from '@/store/asyncAction';

/** Home stands for the first time, or anew after the customer has let the app know the position. */
export const handleHomeLanding = createAction('[HOME] HANDLE_HOME_LANDING');
/** Takes whether home asks for the first time. */
export const getHome = asyncAction<boolean, unknown>('[HOME] GET_HOME');

/** Lays the marketing service's banners over those that home came with. */
export const updateTopBanners = createAction<readonly TopBannerItem[]>('[HOME] UPDATE_TOP_BANNERS');

type SubHome = { readonly config?: { readonly showBasketIcon?: boolean; readonly showOngoingOrders?: boolean } };
/** Takes the type of the sub-home. */
export const getSubHome = asyncAction<string, SubHome>('[SUBHOME] GET_SUB_HOME');
