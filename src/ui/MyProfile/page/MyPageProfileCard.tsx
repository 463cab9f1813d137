import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn, selectUser } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { reduceNationalCode } from '@/utils/phoneNumber';

/** The customer's name, or their number while there is none; a link to the login for guests. */
export function MyPageProfileCard() {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { name, phone } = useSelector(selectUser) ?? {};
  return (
    <DataTouchable testID="profile_card" onPress={() => NavigationService.navigate(isLoggedIn ? 'EditProfile' : 'Login')} style={styles.card}>
      <Picture name="avatar_none" width={64} />
      <View style={styles.words}>
        {isLoggedIn ? (
          <Text title2Bold GREY_900 numberOfLines={2}>
            {name || reduceNationalCode(phone)}
          </Text>
        ) : (
          <>
            <Text title2Bold MINT_500>
              {translate('my_page.signin')}
            </Text>
            <Text caption1Reg GREY_600>
              {translate('my_page.signin_description')}
            </Text>
          </>
        )}
      </View>
      <Icon name="Arrow" width={24} height={24} fill={ColorPalette.GREY_600} />
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorPalette.GREY_200,
    backgroundColor: ColorPalette.WHITE,
  },
  words: { flex: 1, gap: 4 },
});
