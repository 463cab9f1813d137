import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Opens the list of how much each member of the group order has to pay. */
export function SplitBillEntry({ bills }: { readonly bills: Order['groupUserDish'] }) {
  if (!bills?.length) return null;
  return (
    <View style={styles.area}>
      <Text title4Med GREY_950>
        {translate('group_order.your_group_order')}
      </Text>
      <Touchable onPress={() => NavigationService.navigate('GroupOrderSplitBill', { details: bills })} style={styles.box}>
        <Text title4Med PURPLE style={styles.text}>
          {translate('group_order.split_bill.action')}
        </Text>
        <Picture name="split_bill" width={119} height={54} />
        <Icon name="Arrow" fill={ColorPalette.PURPLE} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 8, padding: 16, paddingBottom: 0 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: ColorPalette.PURPLE,
    borderRadius: 8,
  },
  text: { flex: 1 },
});
