import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { toHourText } from '@/utils/date';

/** Says below the search field that the branch is closed, and when it opens next. */
export const ClosedStoreNotice = ({ openAt }: { readonly openAt?: number }) => (
  <View BLACK_BACKGROUND_TRANSPARENT_90 style={styles.strip}>
    <Text captionMed WHITE numberOfLines={1}>
      {openAt === undefined ? translate('merchant_closed') : `${translate('merchant_closed_with_time')} ${toHourText(openAt)}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // Extends to the lower edge of the bar.
  strip: { height: 30, marginTop: 8, marginBottom: -8, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});
