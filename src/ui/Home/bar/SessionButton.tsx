import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { logout } from '@/store/account/actions';
import { selectIsLoggedIn } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';

/** The way in for a customer, and the way out, where no page of their own offers them. */
export function SessionButton() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  if (!isLoggedIn && !NavigationService.canOpen('Login')) return null;
  return (
    <Touchable MINT_50 hitSlop={6} style={styles.button} onPress={() => (isLoggedIn ? dispatch(logout()) : NavigationService.navigate('Login'))}>
      <Text title4Med MINT_800>
        {translate(isLoggedIn ? 'logout_button' : 'my_page.signin')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 18 },
});
