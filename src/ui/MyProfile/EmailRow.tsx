import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { verifyEmail } from '@/store/account/actions';
import { selectUser, selectUserEmailVerified } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { MovingLetter } from './MovingLetter';
import { ProfileRow } from './ProfileRow';

/** The customer's e-mail address, and whether it is verified. */
export function EmailRow() {
  const user = useSelector(selectUser);
  const isVerified = useSelector(selectUserEmailVerified);
  return (
    <>
      <ProfileRow
        title={translate('profile_email_label')}
        value={user?.email}
        placeholder={translate('placeholder.email')}
        onPress={() => NavigationService.navigate('Email')}
      >
        {user && <Icon name={isVerified ? 'VerifyConfirm' : 'VerifyWarning'} />}
      </ProfileRow>
      {user?.email && !isVerified && <VerifyEmailPrompt />}
    </>
  );
}

function VerifyEmailPrompt() {
  const dispatch = useDispatch();
  return (
    <View ORANGE_50 style={styles.prompt}>
      <View style={styles.row}>
        <MovingLetter />
        <Text captionReg GREY_800 style={styles.text}>
          {translate('verify_email.message')}
        </Text>
      </View>
      <Touchable ORANGE_900 onPress={() => dispatch(verifyEmail.request())} style={styles.button}>
        <Text title4Med WHITE>
          {translate('verify_email.button')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: 12, margin: 16, marginBottom: 4, padding: 12, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  button: { alignItems: 'center', paddingVertical: 11, borderRadius: 8 },
});
