import { getOwnText, type Localised } from '@/i18n/ownText';
import type { PointTransactionReason, PointTypes } from '@/model/loyalty/points';
import { numberWithDot } from '@/utils/number';

export type TierMetadata = {
  readonly name?: Localised;
  readonly iconUrl?: string;
  /** The picture of a coin. */
  readonly coinUrl?: string;
  readonly backgroundColor?: string;
  readonly backgroundImageUrl?: string;
  readonly myPageBackgroundUrl?: string;
  readonly walletBackgroundImageUrl?: string;
  readonly gifthubBackgroundImageUrl?: string;
};

/**
 * A customer's membership. It counts in two units: coins, which are spent,
 * and the đồng paid for orders, which decide the tier.
 */
export type LoyaltyProfile = {
  readonly customerId: string;
  readonly tierId: string | number;
  readonly tierName: string;
  readonly tierMetadata?: TierMetadata;
  /** Coins. */
  readonly totalActivePoints: number;
  /** Đồng paid since the tiers were last calculated. */
  readonly totalAcummulatedPoints: number;
  /** The đồng from which the tier begins. */
  readonly tierMinPoint: number;
  /** Undefined for the highest tier. */
  readonly nextTier?: { readonly minPoints: number; readonly metadata?: { readonly name?: Localised } };
  /** The day on which the counted đồng start again from 0. */
  readonly rerankedDate?: string;
};

/** One way of spending coins on an order. */
export type LoyaltyConversionOption = {
  /** Unique among the options. */
  readonly name: string;
  readonly points: number;
  readonly isAvailable: boolean;
  readonly needMorePoints: number;
};
export type LoyaltyConversion = { readonly options: readonly LoyaltyConversionOption[]; readonly currentBalance: number };

export type TierBenefit = { readonly text: Localised; readonly available: boolean };

/** A tier; lists of them begin with the lowest. */
export type LoyaltyTier = {
  readonly id: string | number;
  /** In đồng. */
  readonly minPoints: number;
  readonly metadata?: TierMetadata & { readonly benefits?: readonly TierBenefit[] };
};

/** An entry of the coin history. `amount` has no sign. */
export type PointTransaction = {
  readonly id: string;
  readonly type: PointTypes;
  readonly reason: PointTransactionReason;
  readonly amount: number;
  readonly createdAt: string;
  readonly metadata?: {
    readonly merchantName?: string;
    /** The number that customer service knows the order by. */
    readonly csId?: string;
    /** A reward's name. */
    readonly name?: string;
    /** An event's name. */
    readonly attributes?: { readonly name?: string };
    readonly challengeName?: string;
  };
};

/** The two halves of the history: earned and spent coins. */
export type PointDirection = 'add' | 'redeem';

export type LoyaltyChallenge = {
  readonly id: string;
  readonly name: string;
  readonly logoUrl?: string;
  readonly isFeatured: boolean;
  readonly isAccepted: boolean;
  readonly isRepeatable: boolean;
  readonly endDate?: string;
  readonly currentPoint: number;
  readonly targetPoint: number;
  readonly challengeProfileStatus: 'in_progress' | 'completed';
  readonly metadata: { readonly navigationUrl?: string; readonly fromSystem: 'campaign' | 'promotion' };
};

/** The message that the customer has reached a new tier. */
export type LoyaltyTierUpNotice = {
  readonly id: string;
  readonly metadata?: { readonly to?: { readonly metadata?: TierMetadata & { readonly popupDescription?: Localised } } };
};
export type TierUpAnswer = { readonly notification?: LoyaltyTierUpNotice | null };

/** The name of the customer's tier, in the app's language if there is one. */
export const getCustomerTier = (profile: LoyaltyProfile | null) => getOwnText(profile?.tierMetadata?.name) || getOwnText(profile?.tierName);

/** An amount of coins for display: 1500 gives "1.500". */
export const transformCoins = (coins?: number | null) => numberWithDot(coins || 0);

/** How much is left to pay for the next tier, or to keep the highest one, and the progress towards it. */
export function getTierProgress(profile: LoyaltyProfile | null) {
  const { totalAcummulatedPoints: paid = 0, tierMinPoint = 0, nextTier } = profile ?? {};
  const target = nextTier?.minPoints || tierMinPoint;
  const remaining = Math.max(0, target - paid);
  return { remaining, percent: remaining > 0 ? (paid / target) * 100 : 100 };
}
