import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { showModal } from '@/platform/messages/actionSheet';
import { useSelector } from '@/store/hooks';
import { selectKessaMarketCurrentStore } from '@/store/market/kessaMarket';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { BranchSelectList } from './BranchSelectList';

/** The store's name, and the selected branch. */
export function BranchSelectHeader() {
  const branch = useSelector(selectKessaMarketCurrentStore);
  const choose = translate('kessa_market.branch_title');
  return (
    <CustomNavigationBar
      transparent
      leftButton={
        <>
          <LeaveButton />
          <Text title3Med GREY_950 numberOfLines={1} role="heading" style={styles.title}>
            {translate('kessa_market.title').toUpperCase()}
          </Text>
        </>
      }
      rightButton={
        <Touchable
          testID="branch_button"
          accessibilityLabel={branch ? `${choose}: ${branch.name}` : choose}
          hitSlop={6}
          onPress={() => showModal(<BranchSelectList />, { title: choose })}
          style={styles.button}
        >
          <Text title5Med MINT_500 numberOfLines={1} style={styles.name}>
            {branch?.name ?? choose}
          </Text>
          <Icon name="ArrowDown" width={12} height={12} fill={ColorPalette.MINT_500} noPadding />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    maxWidth: DeviceInitialWidth * 0.4,
    marginRight: 16,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: ColorPalette.MINT_500,
  },
  name: { flexShrink: 1 },
});
