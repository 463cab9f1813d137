import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { InfoLine } from '@/ui/Merchant/header/InfoLine';

type Props = { readonly isCreating: boolean; readonly isNew: boolean; readonly onCreateGroupOrder: () => void };

/** The button that starts a group order at a merchant. */
export const GroupOrderAction = ({ isCreating, isNew, onCreateGroupOrder }: Props) => (
  <>
    <View style={styles.row}>
      <Icon name="GroupOrder" width={24} height={24} />
      <Text title4Reg GREY_800>
        {translate('group_order.title')}
      </Text>
      {isNew && (
        <View PURPLE style={styles.tag}>
          <Text overline1Med WHITE>
            {translate('rider_tip.new')}
          </Text>
        </View>
      )}
      <View style={styles.space} />
      {isCreating ? (
        <ActivityIndicator size="small" color={ColorPalette.MINT_400} />
      ) : (
        <Touchable hitSlop={16} onPress={onCreateGroupOrder}>
          <Text title4Med MINT_400>
            {translate('group_order.button_create')}
          </Text>
        </Touchable>
      )}
    </View>
    <InfoLine />
  </>
);

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  tag: { paddingHorizontal: 4, paddingVertical: 1, borderRadius: 2 },
  space: { flex: 1 },
});
