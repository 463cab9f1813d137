import { createAction } from '@reduxjs/toolkit';
import type { LanguageTag } from '@/i18n/translate';
import type { TopBannerItem } from '@/model/app/contentCard';
import type { Coordinates } from '@/model/coordinates';
import type { DynamicHomePage, DynamicSectionModel } from '@/model/home/dynamicSection';
import { asyncAction } from '@/store/asyncAction';

/** Home stands for the first time, or anew after the customer has let the app know the position. */
export const handleHomeLanding = createAction('[HOME] HANDLE_HOME_LANDING');

/** `isFirst`: the service wants to be told that home was opened. `language` is that of the texts. */
export type HomeQuestion = { readonly position?: Coordinates; readonly isFirst: boolean; readonly language?: LanguageTag };
export const getHome = asyncAction<HomeQuestion, DynamicHomePage>('[HOME] GET_HOME');
/** Asks anew for the same place; `getHome` tells how it ends. */
export const refreshHome = createAction('[HOME] REFRESH_HOME');
/** Null when there is no further page. */
export const getMoreHome = asyncAction<void, DynamicHomePage | null>('[HOME] GET_MORE_HOME');

/** Asks for a section anew whose sale has just begun or ended. */
export type SectionLink = { readonly url?: string; readonly method?: string };
export const getFlashSaleSection = createAction<SectionLink>('[HOME] GET_FLASH_SALE');
/** Puts sections in the place of those with the same ids: in home, and in the home of one service. */
export const updateDynamicSections = createAction<readonly DynamicSectionModel[]>('[HOME] UPDATE_DYNAMIC_SECTIONS');
export const updateSubHomeSections = createAction<readonly DynamicSectionModel[]>('[SUBHOME] UPDATE_DYNAMIC_SECTIONS');

/** What the marketing service has for the top of home now. */
export const updateTopBanners = createAction<readonly TopBannerItem[]>('[HOME] UPDATE_TOP_BANNERS');

/** Where the home of one service is, as whoever opens it has it. `isFirst`: the service wants to be told that it was opened. */
export type SubHomeQuestion = {
  readonly subHomeApiPath: string;
  readonly subHomeApiMethod?: string;
  readonly isFirst: boolean;
};
export const getSubHome = asyncAction<SubHomeQuestion, DynamicHomePage>('[SUBHOME] GET_SUB_HOME');
/** Null when there is no further page. */
export const getMoreSubHome = asyncAction<void, DynamicHomePage | null>('[SUBHOME] GET_MORE_SUB_HOME');
