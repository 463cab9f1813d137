import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { MERCHANT_PAGE_URL, RIDER_PAGE_URL } from '@/platform/pages';
import { selectIsShowOpportunity } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { Group } from './Group';
import { ListCard } from './ListCard';

/** Links for people who want to work with the service. */
export function Opportunities() {
  if (!useSelector(selectIsShowOpportunity)) return null;
  return (
    <Group>
      <View style={styles.header}>
        <Picture name="opportunities" width={32} />
        <Text title2Bold GREY_950 role="heading">
          {translate('my_page.opportunities')}
        </Text>
      </View>
      <ListCard
        testID="drive_with_zorbin"
        icon="ScooterOutlined"
        title={translate('my_page.drive_with_zorbin')}
        onPress={() => NavigationService.navigate('WebView', { uri: RIDER_PAGE_URL })}
      />
      <ListCard
        testID="sell_with_zorbin"
        icon="StorefrontOutlined"
        title={translate('my_page.sell_with_zorbin')}
        hasDivider={false}
        onPress={() => NavigationService.navigate('WebView', { uri: MERCHANT_PAGE_URL })}
      />
    </Group>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 4 },
});
