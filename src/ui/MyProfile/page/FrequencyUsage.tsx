import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn, selectOngoingOrderCount } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { CountBadge } from '@/ui/commons/CountBadge';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

const tiles = [
  { name: 'my_orders', route: 'OrderHistory', label: 'my_page.my_orders' },
  { name: 'favorite_stores', route: 'FavoriteMerchant', label: 'my_page.favorite_stores' },
  { name: 'saved_place', route: 'MyAddressScreen', label: 'my_page.saved_places' },
] as const;

/** The links that customers use most. */
export function FrequencyUsage() {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const orderCount = useSelector(selectOngoingOrderCount);
  return (
    <View WHITE style={styles.row}>
      {tiles.map(({ name, route, label }, index) => (
        <DataTouchable
          key={name}
          testID={name}
          onPress={() => NavigationService.navigate(isLoggedIn ? route : 'Login')}
          style={[styles.tile, index > 0 && styles.divided]}
        >
          <Picture name={name} width={56} />
          <Text title4Reg GREY_950 style={styles.label}>
            {translate(label)}
          </Text>
          {name === 'my_orders' && <CountBadge count={orderCount} style={styles.badge} />}
        </DataTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tile: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 16, paddingBottom: 14, paddingHorizontal: 4 },
  divided: { borderLeftWidth: 1, borderLeftColor: ColorPalette.GREY_100 },
  label: { textAlign: 'center' },
  badge: { top: 10, right: 10 },
});
