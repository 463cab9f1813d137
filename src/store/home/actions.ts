import { createAction } from '@reduxjs/toolkit';
import type { LanguageTag } from '@/i18n/translate';
import type { TopBannerItem } from '@/model/app/contentCard';
import type { Coordinates } from '@/model/coordinates';
import type { DynamicHomePage, DynamicSectionModel } from '@/model/home/dynamicSection';
import { asyncAction } from '@/store/asyncAction';

/** Home is shown for the first time, or again after the customer has allowed the position. */
export const handleHomeLanding = createAction('[HOME] HANDLE_HOME_LANDING');

/** `isFirst`: the service counts how often home is opened. `language` is that of the texts. */
export type HomeQuestion = { readonly position?: Coordinates; readonly isFirst: boolean; readonly language?: LanguageTag };
export const getHome = asyncAction<HomeQuestion, DynamicHomePage>('[HOME] GET_HOME');
/** Loads home again for the same place; `getHome` reports the result. */
export const refreshHome = createAction('[HOME] REFRESH_HOME');
/** Null when there is no further page. */
export const getMoreHome = asyncAction<void, DynamicHomePage | null>('[HOME] GET_MORE_HOME');

/** Loads a section again whose sale has just begun or ended. */
export type SectionLink = { readonly url?: string; readonly method?: string };
export const getFlashSaleSection = createAction<SectionLink>('[HOME] GET_FLASH_SALE');
/** Replaces the sections with the same ids, in home and in the home of one service. */
export const updateDynamicSections = createAction<readonly DynamicSectionModel[]>('[HOME] UPDATE_DYNAMIC_SECTIONS');
export const updateSubHomeSections = createAction<readonly DynamicSectionModel[]>('[SUBHOME] UPDATE_DYNAMIC_SECTIONS');

/** The marketing service's banners for the top of home. */
export const updateTopBanners = createAction<readonly TopBannerItem[]>('[HOME] UPDATE_TOP_BANNERS');

/** The address from which the home of one service is loaded. `isFirst`: the service counts how often it is opened. */
export type SubHomeQuestion = {
  readonly subHomeApiPath: string;
  readonly subHomeApiMethod?: string;
  readonly isFirst: boolean;
};
export const getSubHome = asyncAction<SubHomeQuestion, DynamicHomePage>('[SUBHOME] GET_SUB_HOME');
/** Null when there is no further page. */
export const getMoreSubHome = asyncAction<void, DynamicHomePage | null>('[SUBHOME] GET_MORE_SUB_HOME');
