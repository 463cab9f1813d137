import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { RatingStar } from './RatingStar';

export const RatingExplanationSheet = () => (
  <View WHITE style={styles.sheet}>
    <View style={styles.stars}>
      <RatingStar size={22} style={styles.outer} />
      <RatingStar size={33} style={styles.inner} />
      <RatingStar size={59} />
      <RatingStar size={33} style={styles.inner} />
      <RatingStar size={22} style={styles.outer} />
    </View>
    <Text body1Reg GREY_800>
      {translate('merchant_rating.rating_explanation')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 30, paddingTop: 36, paddingHorizontal: 24, paddingBottom: 32 },
  stars: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  outer: { opacity: 0.6 },
  inner: { opacity: 0.8 },
});
