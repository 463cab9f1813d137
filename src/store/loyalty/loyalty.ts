import type { Failure } from '@/model/errors';
import type {
  LoyaltyChallenge,
  LoyaltyConversion,
  LoyaltyConversionOption,
  LoyaltyProfile,
  LoyaltyTier,
  LoyaltyTierUpNotice,
  TierMetadata,
} from '@/model/loyalty/loyalty';
import type { RootState } from '@/store';
import { isSessionEnd } from '@/store/account/actions';
import type { AsyncAction } from '@/store/asyncAction';
import { type Builder, createReducer } from '@/store/createReducer';
import { useSelector } from '@/store/hooks';
import {
  getFeatureLoyaltyChallenges,
  getLoyaltyChallenges,
  getLoyaltyConversion,
  getLoyaltyNotification,
  getLoyaltyProfiles,
  getLoyaltyTiers,
  selectLoyaltyOption,
  updateLoyaltyNotification,
} from '@/store/loyalty/actions';

/** What was loaded last stays while it is loaded anew, and when that fails. */
type Loaded<Data> = { readonly data: Data; readonly isLoading: boolean; readonly error: Failure | null };

type LoyaltyState = {
  /** The coins of the moment, and the ways of spending them on the order that is being prepared. */
  readonly loyaltyConversion: Loaded<LoyaltyConversion | null>;
  readonly selectedLoyaltyOption: LoyaltyConversionOption | null;
  readonly loyaltyProfiles: Loaded<LoyaltyProfile | null>;
  readonly tiers: Loaded<readonly LoyaltyTier[]>;
  /** Null once the customer has read it. */
  readonly notification: LoyaltyTierUpNotice | null;
  readonly challenge: Loaded<readonly LoyaltyChallenge[]>;
  readonly featureChallenge: Loaded<readonly LoyaltyChallenge[]>;
};

const notLoaded = <Data>(data: Data): Loaded<Data> => ({ data, isLoading: false, error: null });

const initialState: LoyaltyState = {
  loyaltyConversion: notLoaded(null),
  selectedLoyaltyOption: null,
  loyaltyProfiles: notLoaded(null),
  tiers: notLoaded([]),
  notification: null,
  challenge: notLoaded([]),
  featureChallenge: notLoaded([]),
};

type LoadedField = { [Field in keyof LoyaltyState]: LoyaltyState[Field] extends Loaded<unknown> ? Field : never }[keyof LoyaltyState];

function addLoaded<Field extends LoadedField>(
  builder: Builder<LoyaltyState>,
  field: Field,
  action: AsyncAction<void, NonNullable<LoyaltyState[Field]['data']>>,
) {
  builder
    .addCase(action.request, (state) => ({ ...state, [field]: { ...state[field], isLoading: true, error: null } }))
    .addCase(action.success, (state, { payload }) => ({ ...state, [field]: notLoaded(payload) }))
    .addCase(action.failure, (state, { payload }) => ({ ...state, [field]: { ...state[field], isLoading: false, error: payload } }));
}

export const loyaltyReducer = createReducer(initialState, (builder) => {
  addLoaded(builder, 'loyaltyConversion', getLoyaltyConversion);
  addLoaded(builder, 'loyaltyProfiles', getLoyaltyProfiles);
  addLoaded(builder, 'tiers', getLoyaltyTiers);
  addLoaded(builder, 'challenge', getLoyaltyChallenges);
  addLoaded(builder, 'featureChallenge', getFeatureLoyaltyChallenges);
  builder
    .addCase(selectLoyaltyOption, (state, { payload }) => {
      state.selectedLoyaltyOption = payload;
    })
    .addCase(getLoyaltyNotification.success, (state, { payload }) => {
      state.notification = payload.notification ?? null;
    })
    .addCase(updateLoyaltyNotification.request, (state) => {
      state.notification = null;
    })
    .addMatcher(isSessionEnd, ({ tiers }) => ({ ...initialState, tiers }));
});

type Stored = { readonly [Field in LoadedField]?: LoyaltyState[Field]['data'] } & Partial<
  Pick<LoyaltyState, 'selectedLoyaltyOption' | 'notification'>
>;

export const toPersist = ({ selectedLoyaltyOption, notification, ...loaded }: LoyaltyState): Stored => ({
  selectedLoyaltyOption,
  notification,
  ...Object.fromEntries(Object.entries(loaded).map(([field, { data }]) => [field, data])),
});

export const fromPersist = ({ selectedLoyaltyOption = null, notification = null, ...stored }: Stored): LoyaltyState => ({
  ...initialState,
  selectedLoyaltyOption,
  notification,
  ...Object.fromEntries(Object.entries(stored).map(([field, data]) => [field, notLoaded(data)])),
});

const noMetadata: TierMetadata = {};

/** Null before the first load. */
export const selectLoyaltyProfile = (state: RootState) => state.loyalty.loyaltyProfiles.data;
export const selectLoyaltyTierMetadata = (state: RootState) => selectLoyaltyProfile(state)?.tierMetadata ?? noMetadata;
export const selectLoyaltyCurrentTierName = (state: RootState) => selectLoyaltyProfile(state)?.tierName ?? 'Normal';
export const selectLoyaltyTotalPointActive = (state: RootState) => selectLoyaltyProfile(state)?.totalActivePoints;
export const selectLoyaltyTiers = (state: RootState) => state.loyalty.tiers.data;
export const selectCurrentTierInfo = (state: RootState) =>
  selectLoyaltyTiers(state).find(({ id }) => String(id) === String(selectLoyaltyProfile(state)?.tierId));
export const selectLoyaltyNotification = (state: RootState) => state.loyalty.notification;
/** Its `points` go with the order as `pointAmount`. */
export const selectedLoyaltyOption = (state: RootState) => state.loyalty.selectedLoyaltyOption;

/** What the checkout's coin chooser shows. */
export function useForLoyaltyContainer() {
  const { data, isLoading, error } = useSelector((state) => state.loyalty.loyaltyConversion);
  return {
    isLoading,
    error,
    loyaltyOptions: data?.options,
    currentBalance: data?.currentBalance,
    currentTierName: useSelector(selectLoyaltyCurrentTierName),
    tierMetadata: useSelector(selectLoyaltyTierMetadata),
  };
}
