import { StyleSheet, useWindowDimensions } from 'react-native';
import { translate } from '@/i18n/translate';
import { MerchantRateType } from '@/model/review/rating';
import type { MerchantReviewData } from '@/model/review/reviewRequest';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { ThumbTile } from './ThumbTile';

type Props = {
  readonly merchant: MerchantReviewData['merchant'];
  readonly rate: MerchantRateType | null;
  readonly onChange: (rate: MerchantRateType) => void;
};

const LARGEST_THUMB = 160;

/** The merchant and the two thumbs. All get smaller once one is chosen. */
export function MerchantRatingTopView({ merchant: { name, imageUrl, dishes }, rate, onChange }: Props) {
  const side = Math.min(LARGEST_THUMB, useWindowDimensions().width / 2 - 24);
  const choose = (next: MerchantRateType) => next !== rate && onChange(next);
  const { LIKE, DISLIKE } = MerchantRateType;
  return (
    <View style={styles.top}>
      <CollapsibleView collapsed={rate !== null} style={styles.merchant}>
        {imageUrl ? <Image source={imageUrl} style={styles.picture} /> : null}
        <Text title2Reg GREY_700>
          {translate('merchant_rating.name_placeholder.0')}
        </Text>
        <Text title1Bold GREY_950 numberOfLines={3} style={styles.name}>
          {translate('merchant_rating.name_placeholder.1', { name })}
        </Text>
        {dishes?.length ? (
          <Text title4Reg GREY_500 numberOfLines={1} style={styles.dishes}>
            {dishes.map((dish) => dish.name).join(', ')}
          </Text>
        ) : null}
      </CollapsibleView>
      <View role="radiogroup" style={styles.thumbs}>
        <ThumbTile kind="down" side={side} isChosen={rate === DISLIKE} isRated={rate !== null} onPress={() => choose(DISLIKE)} />
        <ThumbTile kind="up" side={side} isChosen={rate === LIKE} isRated={rate !== null} onPress={() => choose(LIKE)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { paddingBottom: 24 },
  merchant: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 24, paddingBottom: 40 },
  picture: { width: 96, height: 96, marginBottom: 24, borderRadius: 48 },
  name: { marginTop: 4, textAlign: 'center' },
  dishes: { marginTop: 8 },
  thumbs: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
