import type { Localised } from '@/i18n/ownText';

export type SortFilterOption = { readonly label: string; readonly value: string; readonly selected?: boolean };

/** A group of choices: any number of them, or at most one. */
export type SortFilterSection = {
  readonly label: string;
  readonly value: string;
  readonly multiple?: boolean;
  readonly data: readonly SortFilterOption[];
};

/** One pill of the filter bar: a switch of its own, or a list of groups. */
export type FilterEntry = {
  readonly label: string;
  readonly value?: string;
  readonly selected?: boolean;
  readonly data?: readonly SortFilterSection[];
};

export type SortingFilteringParams = {
  readonly sorts?: { readonly label: string; readonly multiple?: boolean; readonly data: readonly SortFilterSection[] };
  readonly filters?: { readonly label: string; readonly data: readonly FilterEntry[] };
};

/** Experiments, and the variant that this customer gets. */
export type ABTests = {
  readonly abTest_coupon_swim_enabled?: boolean;
  readonly abTest_onepay_gateway_disabled?: boolean;
  readonly abTest_onepay_whiteslist?: readonly string[];
  readonly abTest_recommend_merchant?: boolean;
  readonly abTest_recommend_merchant_whitelist?: readonly string[];
  readonly abTest_multi_baskets_enabled?: boolean;
};

/** Named values that can be changed from outside for all customers, or for some of them. */
export type RemoteConfigs = {
  readonly abTests?: ABTests;
  readonly homeName?: string;
  readonly nearDistanceMeters?: number | string;
  readonly sortingFilteringParams?: Readonly<Record<string, SortingFilteringParams>>;
  readonly referralFeature?: boolean;
  readonly cacheRecommendDishTimeout?: number;
  readonly isShowOpportunity?: boolean;
  readonly ncr_visible_threshold?: number;
  readonly ncr_impression_throttle_time_ms?: number;
  readonly brazeEventSearchPrefixs?: string | readonly string[];
  readonly groupOrderIntervalRefresh?: number;
  readonly groupOrderShowLoading?: boolean;
  readonly groupOrderIsNew?: boolean;
  readonly groupOrderUseOneLink?: boolean;
  readonly groupOrderDefaultThumbnail?: string;
  readonly groupOrderIsEnabled?: boolean;
  readonly loyaltyHowToEarnCoin?: Localised;
  readonly loyaltyChallanges?: { readonly challenges?: string; readonly 'challenge-detail'?: string };
  readonly applePayOrderWithEnText?: string;
  readonly applePayOrderWithViText?: string;
  readonly applePayAutoDirectTime?: number;
  readonly multiBasketsOnboardTooltip?: boolean;
  readonly multiBasketsOnboardTooltipCount?: number;
  readonly appotaStoreLink?: { readonly android?: string; readonly ios?: string };
};

/** Converts the values, which come as texts, most of them JSON. */
export function toRemoteConfigs(values: Readonly<Record<string, string>>): RemoteConfigs {
  const entries = Object.entries(values).map(([key, text]) => [key, parse(text)] as const);
  const tests = entries.filter(([key]) => key.startsWith('abTest'));
  const others = entries.filter(([key]) => !key.startsWith('abTest'));
  return { ...Object.fromEntries(others), ...(tests.length > 0 && { abTests: Object.fromEntries(tests) }) };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
