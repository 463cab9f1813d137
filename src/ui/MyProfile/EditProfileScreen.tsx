import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DATE_FORMAT, toDay } from '@/model/account/birthday';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { getMe, getMyStatus, logout, resetUpdateUserFailure } from '@/store/account/actions';
import { selectUser } from '@/store/account/auth';
import { selectOccupationsConfigs } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectEditProfileScreenIsLoading, selectPhoneError } from '@/store/profile/editProfileScreen';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';
import { reduceNationalCode } from '@/utils/phoneNumber';
import { EmailRow } from './EmailRow';
import { genders } from './genders';
import { ProfileRow } from './ProfileRow';

/** The customer's profile. Each field can be changed. */
export function EditProfileScreen() {
  const dispatch = useDispatch();
  const { name, phone, gender, birthday, occupation } = useSelector(selectUser) ?? {};
  const occupations = useSelector(selectOccupationsConfigs);
  useFreshRecord();

  function changePhone() {
    dispatch(resetUpdateUserFailure());
    NavigationService.navigate('PhoneNumber');
  }

  function leaveAccount() {
    dispatch(logout());
    sendEvent('Try To Logout');
  }

  return (
    <Screen title={translate('title.edit_profile')} isLoading={useSelector(selectEditProfileScreenIsLoading)} dim>
      <ScrollView>
        <Picture name="avatar_none" width={88} style={styles.avatar} />
        <ProfileRow
          title={translate('profile_name_label')}
          value={name}
          placeholder={translate('placeholder.name')}
          onPress={() => NavigationService.navigate('Name')}
        />
        <ProfileRow
          title={translate('profile_phone_label')}
          value={reduceNationalCode(phone)}
          placeholder={translate('profile_phone_label')}
          error={useSelector(selectPhoneError)}
          onPress={changePhone}
        />
        <EmailRow />
        <ProfileRow
          title={translate('profile_gender')}
          value={gender && translate(genders[gender])}
          placeholder={translate('placeholder.select')}
          onPress={() => NavigationService.navigate('Gender')}
        />
        <ProfileRow
          title={translate('profile_date_of_birth')}
          value={getFormattedDateString(toDay(birthday), DATE_FORMAT)}
          placeholder={DATE_FORMAT}
          onPress={() => NavigationService.navigate('Birthday')}
        />
        <ProfileRow
          title={translate('profile_occupation')}
          value={occupations.find(({ id }) => id === occupation)?.message}
          placeholder={translate('placeholder.select')}
          onPress={() => NavigationService.navigate('Occupation')}
        />
        <View GREY_100 style={styles.note}>
          <Text captionReg GREY_600>
            {translate('profile_information')}
          </Text>
        </View>
        <LinkRow text={translate('placeholder.changePassword')} onPress={() => NavigationService.navigate('Password')} />
        <LinkRow text={translate('delete_account')} onPress={() => NavigationService.navigate('DeleteAccountConfirmationScreen')} />
        <DataTouchable onPress={leaveAccount} style={styles.logout}>
          <Text title3Med RED_400>
            {translate('logout_button')}
          </Text>
        </DataTouchable>
      </ScrollView>
    </Screen>
  );
}

/** When the app returns to the front, the customer's own page below loads the record for both. */
function useFreshRecord() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    dispatch(getMe.request());
    dispatch(getMyStatus());
  }, [dispatch, isFocused]);
  useOnLeave(() => dispatch(resetUpdateUserFailure()));
}

const LinkRow = ({ text, onPress }: { readonly text: string; readonly onPress: () => void }) => (
  <>
    <DataTouchable onPress={onPress} style={styles.link}>
      <Text title3Reg GREY_900 style={styles.linkText}>
        {text}
      </Text>
      <Icon name="Arrow" width={20} height={20} fill={ColorPalette.GREY_500} />
    </DataTouchable>
    <View GREY_100 style={styles.band} />
  </>
);

const styles = StyleSheet.create({
  avatar: { alignSelf: 'center', marginTop: 24, marginBottom: 12 },
  note: { paddingHorizontal: 16, paddingVertical: 12 },
  link: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  linkText: { flex: 1 },
  band: { height: 8 },
  logout: { alignItems: 'center', paddingVertical: 20, marginBottom: 24 },
});
