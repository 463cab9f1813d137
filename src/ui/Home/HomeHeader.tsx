import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { logout } from '@/store/account/actions';
import { useGetUser, useIsLoggedIn } from '@/store/account/auth';
import { useAddressText } from '@/store/address/address';
import { useDispatch } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Says hello, and where the food goes. */
export function HomeHeader() {
  const { top } = useSafeAreaInsets();
  const user = useGetUser();
  const isLoggedIn = useIsLoggedIn();
  return (
    <View MINT_50 style={{ paddingTop: top }}>
      <View style={styles.bar}>
        <AddressButton />
        <SessionButton />
      </View>
      <View style={styles.greeting}>
        <View style={styles.words}>
          {isLoggedIn && user?.name ? (
            <Text title3Med MINT_800 numberOfLines={2}>
              {translate('vip.vizarir_hi', { name: user.name })}
            </Text>
          ) : null}
          <Text tormaBold MINT_900 style={styles.welcome}>
            {translate('join_welcome')}
          </Text>
        </View>
        <Picture name="img_onboarding_0" height={112} width={150} />
      </View>
    </View>
  );
}

function AddressButton() {
  const address = useAddressText();
  const canChoose = NavigationService.canOpen('Address');
  return (
    <Touchable disabled={!canChoose} style={styles.address} onPress={() => NavigationService.navigate('Address')}>
      <Icon name="locationPin" width={24} height={24} fill={ColorPalette.ORANGE_900} />
      <View style={styles.words}>
        <Text captionReg MINT_800>
          {translate('deliver_to')}
        </Text>
        <Text title3Med GREY_950 numberOfLines={1}>
          {address}
        </Text>
      </View>
      {canChoose && <Icon name="ChevronDown" fill={ColorPalette.MINT_800} />}
    </Touchable>
  );
}

/** The way in for a customer, and the way out. */
function SessionButton() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  if (!isLoggedIn && !NavigationService.canOpen('Login')) return null;
  return (
    <Touchable WHITE hitSlop={6} style={styles.session} onPress={() => (isLoggedIn ? dispatch(logout()) : NavigationService.navigate('Login'))}>
      <Text title4Med MINT_800>
        {translate(isLoggedIn ? 'logout_button' : 'my_page.signin')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  session: { paddingHorizontal: 14, paddingVertical: 9, borderRadius: 18 },
  greeting: { flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 16 },
  words: { flex: 1 },
  welcome: { fontSize: 26, lineHeight: 34, paddingBottom: 16 },
});
