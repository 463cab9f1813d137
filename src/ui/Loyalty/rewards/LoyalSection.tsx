import { useEffect } from 'react';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { fetchPicture } from '@/platform/device/memory';
import { PagedSection } from '@/ui/Loyalty/PagedSection';
import { REWARD_ROW_HEIGHT, RewardSection } from './RewardSection';

type Props = {
  readonly pages: readonly (readonly GiftHubReward[])[];
  readonly isLoading: boolean;
  /** The background of the gift shop, loaded in advance. */
  readonly background?: string;
  readonly onBrowseAll: () => void;
  readonly onOpenGift: (reward: GiftHubReward) => void;
};

/** A preview of the gifts that coins can buy. */
export function LoyalSection({ pages, isLoading, background, onBrowseAll, onOpenGift }: Props) {
  useEffect(() => {
    if (background?.startsWith('http')) void fetchPicture(background);
  }, [background]);

  return (
    <PagedSection
      titleKey="gifthub.loyal_section_title"
      descriptionKey="gifthub.loyal_section_description"
      onPressTitle={onBrowseAll}
      isLoading={isLoading}
      height={REWARD_ROW_HEIGHT * (pages[0]?.length ?? 2)}
      pages={pages.map((page) => ({ key: String(page[0]?.id), page: <RewardSection items={page} onPress={onOpenGift} /> }))}
    />
  );
}
