import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

const details = ['rider_tip.info_modal.details_1', 'rider_tip.info_modal.details_2'] as const;

export const RiderTipInfoSheet = () => (
  <View WHITE style={styles.sheet}>
    <Picture name="rider_tip_modal" width={174} height={132} style={styles.picture} />
    <Text body1Reg GREY_800>
      {translate('rider_tip.info_modal.desc')}
    </Text>
    <View style={styles.details}>
      {details.map((key) => (
        <View key={key} style={styles.detail}>
          <Text body1Reg GREY_800>
            •
          </Text>
          <Text body1Reg GREY_800 style={styles.text}>
            {translate(key)}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: { gap: 16, minHeight: 220, paddingHorizontal: 16, paddingBottom: 32 },
  picture: { position: 'absolute', right: 0, bottom: 8 },
  details: { gap: 8, paddingRight: 150 },
  detail: { flexDirection: 'row', gap: 8 },
  text: { flexShrink: 1 },
});
