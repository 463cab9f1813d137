import type { TopBannerItem } from '@/model/app/contentCard';

type Banner = Omit<TopBannerItem, 'score'> & { readonly score?: number };

/** A banner that is there already is replaced where it stands. The lowest score comes first; those without one keep their order. */
export function mergeTopBanners(banners: readonly Banner[], incoming: readonly Banner[]): readonly TopBannerItem[] {
  const merged = [...new Map([...banners, ...incoming].map((banner) => [banner.id, banner])).values()];
  return merged.map((banner, index) => ({ ...banner, score: banner.score ?? index / merged.length })).sort((one, other) => one.score - other.score);
}
