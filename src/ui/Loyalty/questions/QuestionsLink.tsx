import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';

/** Opens the answers about coins and tiers. */
export const QuestionsLink = () => (
  <DataTouchable onPress={() => NavigationService.navigate('LoyaltyFAQs')} style={styles.row}>
    <Text title3Reg GREY_950>
      {translate('loyalty.faq')}
    </Text>
    <Icon name="Arrow" width={24} height={24} fill={ColorPalette.GREY_300} />
  </DataTouchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16, backgroundColor: ColorPalette.WHITE },
});
