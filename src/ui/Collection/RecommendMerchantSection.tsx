import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DEFAULT_RECOMMEND_MERCHANT_DISPLAY_ITEMS, type MerchantDoc } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { ShowAfter } from '@/ui/commons/ShowAfter';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CollectionSection } from '@/ui/Home/collection/CollectionSection';

type Props = {
  /** The merchant to which they are similar. */
  readonly selectedMerchantId: string;
  readonly merchants: readonly MerchantDoc[];
};

/** The section appears a little after the customer has returned from a merchant, in milliseconds. */
const PAUSE = 1000;

/** Merchants similar to the one that the customer has just visited. */
export function RecommendMerchantSection({ selectedMerchantId, merchants }: Props) {
  const shown = merchants.slice(0, DEFAULT_RECOMMEND_MERCHANT_DISPLAY_ITEMS);
  const hasRating = useSelector(selectCanShowRatingFeature) && shown.some(({ rating }) => rating?.score);

  const report = useEffectEvent(() => {
    const recommendedMerchantIds = shown.map(({ id }) => id);
    sendEvent('Show MC Recommendation', { selectedMerchantId, recommendedMerchantIds, numberOfRecommendedMerchants: shown.length });
  });
  useEffect(() => report(), []);

  const openAll = () => NavigationService.navigate('SmallMerchantList', { merchants, hasFooter: true, isRecommendMerchant: true });
  return (
    <ShowAfter milliseconds={PAUSE}>
      <View GREY_100 testID="recommended_merchants" style={styles.band}>
        <Touchable WHITE onPress={openAll} style={styles.head}>
          <Text title3Med GREY_950 numberOfLines={2} style={styles.title}>
            {translate('merchant_recommended')}
          </Text>
          <Picture name="recommend_merchant" width={24} height={24} />
          <View style={styles.space} />
          <Icon name="ChevronRight" fill={ColorPalette.GREY_500} />
        </Touchable>
        <CollectionSection data={shown} id={selectedMerchantId} isCompactMerchant isRecommendMerchant hasRating={hasRating} onPressSeeAll={openAll} />
      </View>
    </ShowAfter>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16, paddingVertical: 12 },
  title: { flexShrink: 1 },
  space: { flex: 1 },
});
