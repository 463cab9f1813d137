import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { TEXT_LEFT } from './layout';

type Props = RouteParams['AllBranchesModal'] & { readonly count?: number };

/** Opens the list of the brand's other branches. */
export const AllOutletView = ({ count = 0, ...brand }: Props) => (
  <Touchable onPress={() => NavigationService.navigate('AllBranchesModal', brand)} style={styles.row}>
    <Text title4Med MINT_500>
      {getText(count)}
    </Text>
    <Icon name="Arrow" width={18} height={18} fill={ColorPalette.MINT_500} />
  </Touchable>
);

function getText(count: number) {
  if (count > 1) return translate('view_many_outlets', { count });
  return translate(count === 1 ? 'view_an_outlet' : 'view_all_outlets');
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    marginLeft: TEXT_LEFT,
    marginRight: 16,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.GREY_200,
  },
});
