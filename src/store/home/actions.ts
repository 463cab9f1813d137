import { createAction } from '@reduxjs/toolkit';
import type { TopBannerItem } from '@/model/app/contentCard';

/** Lays the marketing service's banners over those that home came with. */
export const updateTopBanners = createAction<readonly TopBannerItem[]>('[HOME] UPDATE_TOP_BANNERS');
