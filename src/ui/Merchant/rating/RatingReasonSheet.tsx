import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { RatingReason } from '@/model/merchant/merchant';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** A reason for a merchant's rating, and how many customers have chosen it. */
export const RatingReasonSheet = ({ reason: { imgUrl, message, count } }: { readonly reason: RatingReason }) => (
  <View WHITE style={styles.sheet}>
    {imgUrl ? <Image source={imgUrl} style={styles.picture} /> : null}
    <Text title2Bold GREY_950 style={styles.message}>
      {message}
    </Text>
    {count ? (
      <Text captionReg GREY_600 style={styles.count}>
        {translate('merchant_rating.some_people_said_that', { countText: count })}
      </Text>
    ) : null}
    <Text captionReg GREY_600 style={styles.hint}>
      {translate('merchant_rating.merchant_rating_hint')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 32 },
  picture: { width: 64, height: 64 },
  message: { marginTop: 8, textAlign: 'center' },
  count: { marginTop: 4 },
  hint: { marginTop: 16, textAlign: 'center' },
});
