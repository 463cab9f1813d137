import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectReferralFeatureFlag } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

/** Invites the customer to recommend the app to friends. */
export function ReferralInviteRow() {
  if (!useSelector(selectReferralFeatureFlag)) return null;
  return (
    <Touchable onPress={() => NavigationService.navigate('Referral')} style={styles.row}>
      <Picture name="referral_reward_icon" width={36} height={36} />
      <Text title4Med GREY_900 numberOfLines={1} style={styles.text}>
        {translate('referral.invite_friend')}
      </Text>
      <Icon name="ChevronRight" fill={ColorPalette.MINT_500} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_200,
  },
  text: { flex: 1 },
});
