import type { RootState } from '@/store';
import { clickAd, impressAd } from '@/store/app/actions';
import { createReducer } from '@/store/createReducer';
import { TIME_MIN_IN_MS } from '@/utils/time';

/** When each advertiser's address was last called, in milliseconds. */
type Calls = Readonly<Record<string, number>>;
/** Which addresses were called to count that an advertisement was seen or pressed. */
type AdManagementState = { readonly impressionUrls: Calls; readonly clickUrls: Calls };

const initialState: AdManagementState = { impressionUrls: {}, clickUrls: {} };

export const adManagementReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(impressAd.success, (state, { payload, meta }) => {
      state.impressionUrls = { ...state.impressionUrls, [meta.question]: payload };
    })
    .addCase(clickAd.success, (state, { payload, meta }) => {
      state.clickUrls = { ...state.clickUrls, [meta.question]: payload };
    });
});

/** Within this time an advertisement is counted once. */
const COUNTS_FOR = 15 * TIME_MIN_IN_MS;

const isCounted = (calls: Calls, address: string) => Date.now() - (calls[address] ?? 0) < COUNTS_FOR;
export const selectIsImpressionCounted = (state: RootState, address: string) => isCounted(state.adManagementState.impressionUrls, address);
export const selectIsClickCounted = (state: RootState, address: string) => isCounted(state.adManagementState.clickUrls, address);
