import type { TopBannerItem } from '@/model/app/contentCard';
import type { DynamicSectionItem, DynamicSectionModel } from '@/model/home/dynamicSection';
import { HomeItemDataType } from '@/model/home/serverView';

const toItem = ({ imageUrl, link, title }: TopBannerItem): DynamicSectionItem => ({
  itemType: 'image-banner',
  data: {
    imageUrl,
    link,
    title,
    ratio: 2,
    resizeMode: 'cover',
    borderHidden: true,
    marginHorizon: 4,
    imageStyle: { borderRadius: 12 },
    dataType: HomeItemDataType.LINK,
  },
});

/** Puts the marketing service's banners first among the large pictures at the top of home. */
export function withTopBanners(sections: readonly DynamicSectionModel[], banners: readonly TopBannerItem[]) {
  const top = sections.find(({ appearance }) => appearance === 'carousel');
  if (!top || banners.length === 0) return sections;
  return sections.map((section) => (section === top ? { ...top, items: [...banners.map(toItem), ...(top.items ?? [])] } : section));
}
