import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { build } from '@/platform/build';
import { selectReferralFeatureFlag } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { Group } from './Group';
import { ListCard } from './ListCard';

/** The link to inviting friends, while the referral programme is on. Staging builds always have it. */
export function ReferralMenu() {
  const isOn = useSelector(selectReferralFeatureFlag);
  if (!isOn && !build.isStaging) return null;
  return (
    <Group>
      <ListCard
        testID="menu_referral"
        icon="PeopleOutlined"
        title={translate('menu_referral')}
        suffixTitle={
          <View ORANGE_900 style={styles.badge}>
            <Text overline1Med WHITE>
              {translate('common.new')}
            </Text>
          </View>
        }
        hasDivider={false}
        onPress={() => NavigationService.navigate('Referral')}
      />
    </Group>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: 9, paddingHorizontal: 8, paddingVertical: 1 },
});
