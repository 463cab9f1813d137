/*
 * Keeps track of which tooltips and hints the customer has already seen. Two actions each write
 * one flag into the `guideStatus` state, and the tooltip selector and its hook read a flag back
 * inverted. A pair of functions turns the state into its stored form and back.
 */
import { HintFlagEnum, TooltipFlagsType } from '@/model/app/guideFlags';
import type { RootState } from '@/store';
import { setHintStatus, setTooltipStatus } from '@/store/app/actions';
import { createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';

/** True for what the customer has seen. It belongs to the phone: signing out changes nothing. */
type GuideStatusState = {
  readonly tooltipFlags: Readonly<Record<TooltipFlagsType, boolean>>;
  /**
   * Partial, because `fromPersist` fills in defaults for tooltips but not for single hints. After
   * restoring a state without hints, even `SAVED_CART` is undefined, which has to be read as not
   * seen.
   */
  readonly hintFlags: Readonly<Partial<Record<HintFlagEnum, boolean>>>;
};

const initialState: GuideStatusState = {
  tooltipFlags: {
    [TooltipFlagsType.favoriteMerchant]: false,
    [TooltipFlagsType.trackingRiderLocation]: false,
    [TooltipFlagsType.subHomeSearch]: false,
    [TooltipFlagsType.selfPickup]: false,
  },
  hintFlags: { [HintFlagEnum.SAVED_CART]: false },
};

export const guideStatusReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setTooltipStatus, (state, { payload }) => {
      state.tooltipFlags = { ...state.tooltipFlags, [payload.key]: payload.status };
    })
    .addCase(setHintStatus, (state, { payload }) => {
      state.hintFlags = { ...state.hintFlags, [payload.key]: payload.status };
    });
});

/**
 * A field added to the state is left out of storage until it is named here.
 */
export const toPersist = ({ tooltipFlags, hintFlags }: GuideStatusState) => ({ tooltipFlags, hintFlags });

/** A guide that came with a newer version of the app counts as not yet seen. */
export const fromPersist = ({ tooltipFlags, hintFlags = {} }: Partial<GuideStatusState>): GuideStatusState => ({
  tooltipFlags: { ...initialState.tooltipFlags, ...tooltipFlags },
  hintFlags,
});

/**
 * A key without a flag gives undefined, which the negation also turns into true, so the tooltip is
 * shown.
 */
export const selectNeedShowTooltip = (state: RootState, key: TooltipFlagsType) => !state.guideStatus.tooltipFlags[key];

export const useNeedShowTooltip = (key: TooltipFlagsType) => useSelector((state) => selectNeedShowTooltip(state, key));
