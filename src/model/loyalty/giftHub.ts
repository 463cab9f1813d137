import { getOwnText } from '@/i18n/ownText';
import type { TierMetadata } from '@/model/loyalty/loyalty';

/** Rewards from other companies. */
export const ThirdPartyRewardTypes = { GOTIT: 'THIRD_PARTY_GOTIT' } as const;

/** A gift that costs coins. */
export type GiftHubReward = {
  readonly id: string;
  readonly eventId: string;
  readonly name: string;
  /** Markdown. */
  readonly description?: string;
  readonly type: string;
  /** For analytics. */
  readonly campaign?: string;
  readonly tierId: string | number;
  readonly tier: { readonly name: string; readonly metadata?: TierMetadata };
  /** The price in coins, sometimes as a text. */
  readonly redemptionPoint: number | string;
  /** Whether it is offered to the customer's tier. */
  readonly redeemable: boolean;
  readonly claimed: boolean;
  readonly popular: boolean;
  readonly publishCount: number;
  /** Undefined for an unlimited number. */
  readonly publishLimit?: number;
  readonly expiredAt?: string;
  readonly asset?: { readonly imageUrl: string };
};

/** The tier's name in the app's language, if there is one. */
export const getTierName = ({ tier }: GiftHubReward) => getOwnText(tier?.metadata?.name) || getOwnText(tier?.name);

/** The caller chooses `requestId`, and finds the result by it. */
export type GiftHubClaimRequest = {
  readonly requestId: string;
  readonly rewardId: string;
  readonly eventId: string;
  readonly rewardType: string;
  readonly campaign?: string;
  readonly tierId: string | number;
};

type GiftHubCategory = { readonly vi?: string; readonly en?: string; readonly imageUrl?: string };
/** The categories in the order of their tabs. Rewards are requested with the keys. */
export type GiftHubCategories = Readonly<Record<string, GiftHubCategory>>;
