import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { fetchPicture } from '@/platform/memory';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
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
    <View style={styles.section}>
      <Touchable onPress={onBrowseAll} style={styles.head}>
        <View style={styles.words}>
          <View style={styles.title}>
            <Text title2Bold GREY_950 role="heading">
              {translate('gifthub.loyal_section_title')}
            </Text>
            <Picture name="gifthub_heart" width={20} />
          </View>
          <Text title4Reg GREY_600>
            {translate('gifthub.loyal_section_description')}
          </Text>
        </View>
        <Icon name="ChevonRightLoyaltyWallet" width={24} height={24} />
      </Touchable>
      {isLoading ? (
        <ActivityIndicator color={ColorPalette.MINT_400} style={{ height: REWARD_ROW_HEIGHT * (pages[0]?.length ?? 0) }} />
      ) : (
        // Browsers snap to each page; phones need a fixed step.
        <ScrollView
          horizontal
          pagingEnabled
          snapToInterval={PAGE_WIDTH}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.pages}
        >
          {pages.map((page) => (
            <View key={page[0]?.id} style={styles.page}>
              <RewardSection items={page} onPress={onOpenGift} />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const PAGE_WIDTH = 0.85 * DeviceInitialWidth;

const styles = StyleSheet.create({
  section: { paddingBottom: 8 },
  head: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  words: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Lets the last page scroll to the left edge too.
  pages: { paddingRight: DeviceInitialWidth - PAGE_WIDTH },
  page: { width: PAGE_WIDTH },
});
