import { getOwnText } from '@/i18n/ownText';
import type { TierMetadata } from '@/model/loyalty/loyalty';

/** Kinds of rewards that come from outside. */
export const ThirdPartyRewardTypes = { GOTIT: 'THIRD_PARTY_GOTIT' } as const;

/** What coins buy. */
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
  /** The price in coins; some come as text. */
  readonly redemptionPoint: number | string;
  /** The customer's tier may have it. */
  readonly redeemable: boolean;
  readonly claimed: boolean;
  readonly popular: boolean;
  readonly publishCount: number;
  /** None means that it never runs out. */
  readonly publishLimit?: number;
  readonly expiredAt?: string;
  readonly asset: { readonly imageUrl: string };
};

/** In the language of the app, where the service has it. */
export const getTierName = ({ tier }: GiftHubReward) => getOwnText(tier?.metadata?.name) || tier?.name || '';

/** `requestId` is the caller's own: it finds the outcome by it. */
export type GiftHubClaimRequest = {
  readonly requestId: string;
  readonly rewardId: string;
  readonly eventId: string;
  readonly rewardType: string;
  readonly campaign?: string;
  readonly tierId: string | number;
};

type GiftHubCategory = { readonly vi?: string; readonly en?: string; readonly imageUrl?: string };
/** The categories in the order of their tabs, by the key that rewards are asked for with. */
export type GiftHubCategories = Readonly<Record<string, GiftHubCategory>>;
