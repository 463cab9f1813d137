import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getAddressTitle, type SectionAddress } from '@/model/address/address';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { StatusBarHeight } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly address: SectionAddress; readonly inboxBadge: boolean; readonly hamburgerBadge: boolean };

/** The bar of home: the delivery address, the inbox and the customer's own page. */
export function HomeNavigation({ address, inboxBadge, hamburgerBadge }: Props) {
  return (
    <View WHITE style={styles.area}>
      <View style={styles.bar}>
        <Touchable onPress={() => NavigationService.navigate('Address')} style={styles.address}>
          <Icon name="locationPin" width={14} height={18} />
          <Text title2Bold GREY_950 numberOfLines={1} testID="nav_address" style={styles.title}>
            {getAddressTitle(address)}
          </Text>
          <Icon name="chevronRight" width={14} height={14} fill={ColorPalette.GREY_950} />
        </Touchable>
        <Icon
          name={inboxBadge ? 'inboxBadge' : 'inbox'}
          width={30}
          height={30}
          testID="nav_inbox"
          accessibilityLabel={translate('title.inbox')}
          onPress={() => NavigationService.navigate('Inbox')}
        />
        <Icon
          name={hamburgerBadge ? 'hamburgerBadge' : 'hamburger'}
          width={30}
          height={30}
          testID="nav_mypage"
          accessibilityLabel={translate('my_page.title')}
          onPress={() => NavigationService.navigate('MyPage')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingTop: StatusBarHeight, zIndex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 49, paddingLeft: 17, paddingRight: 12 },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 7, height: 49, marginRight: 9 },
  title: { flexShrink: 1 },
});
