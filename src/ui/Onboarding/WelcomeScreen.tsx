import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { logoutApple, logoutFacebook } from '@/store/account/actions';
import { selectIsAppleLoading, selectIsFbLoading } from '@/store/account/loginScreen';
import { selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { didFinishOnboarding } from '@/store/app/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { CountryCode } from '@/ui/Account/CountryCode';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { Layered } from '@/ui/commons/Layered';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { lazyView } from '@/ui/commons/lazyView';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { LoginMethods } from './LoginMethods';
import { Rising } from './Rising';

const IdentityDialog = lazyView(() => import('./IdentityDialog'), { area: 'account' });

/** The choice of how to sign in. New customers see it first; later it opens for everything that needs an account. */
export function WelcomeScreen() {
  const dispatch = useDispatch();
  const { isAfterOnboarding = false } = useRouteParams<'WelcomeScreen' | 'LoginMethodSelector'>();
  const isBusy = [useSelector(selectIsFbLoading), useSelector(selectIsAppleLoading)].includes(true);
  const { height } = useWindowDimensions();

  // Returning to this screen starts a new sign-in, so an identity without an account is forgotten.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    dispatch(logoutFacebook());
    dispatch(logoutApple());
  }, [dispatch, isFocused]);

  return (
    <Layered above={<IdentityDialog />}>
      <LoadingErrorContainer isLoading={isBusy} dim indicatorColor={ColorPalette.MINT_400} containerStyle={styles.screen}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <View WHITE style={styles.disc} />
          <View style={styles.gap} />
          {/* In a low window it leaves room for what can be pressed. */}
          <Picture name="img_onboarding_0" width={Math.min(WIDTH, height * 0.4)} />
          <Title isAfterOnboarding={isAfterOnboarding} />
          <Text title3Reg GREY_800 style={styles.description}>
            {translate('onboarding.step_0.description')}
          </Text>
          <PhoneNumberRow />
          <View style={styles.smallGap} />
          <Rising order={1}>
            <LoginMethods />
          </Rising>
          <View style={styles.gap} />
          {!isAfterOnboarding && (
            <Rising order={0}>
              <SkipLink />
            </Rising>
          )}
        </ScrollView>
        {isAfterOnboarding && <CustomNavigationBar transparent leftButton={<LeaveButton />} containerStyle={styles.bar} />}
      </LoadingErrorContainer>
    </Layered>
  );
}

function Title({ isAfterOnboarding }: { readonly isAfterOnboarding: boolean }) {
  if (isAfterOnboarding) return <Icon name="ZorbinIntro" width={WIDTH} height={(WIDTH * 21) / 271} />;
  return <Icon name={getCurrentLocale() === 'vi' ? 'WelcomeTextVi' : 'WelcomeTextEn'} width={WIDTH} height={(WIDTH * 21) / 230} />;
}

/** Looks like a phone number field, and opens the screen with the real one. */
function PhoneNumberRow() {
  const phoneNumber = useSelector(selectEditingPhoneNumber);
  return (
    <Touchable WHITE style={styles.row} onPress={() => NavigationService.navigate('PhoneNumber')}>
      <CountryCode />
      <Text title3Reg GREY_800 GREY_400={!phoneNumber}>
        {phoneNumber || translate('phone_number')}
      </Text>
    </Touchable>
  );
}

function SkipLink() {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const skip = () => {
    sendEvent('Skip Registering');
    dispatch(didFinishOnboarding());
  };
  return (
    <Touchable hitSlop={12} onPress={skip} style={[styles.skip, { marginBottom: 24 + bottom }]}>
      <Text title4Reg GREY_700 style={styles.underlined}>
        {translate('onboarding.later_explore_food_first')}
      </Text>
    </Touchable>
  );
}

const WIDTH = DeviceInitialWidth * 0.7;

const styles = StyleSheet.create({
  screen: { backgroundColor: ColorPalette.MINT_50 },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 16, overflow: 'hidden' },
  // A circle around the middle of the lower edge.
  disc: { position: 'absolute', top: '31.5%', height: '137%', aspectRatio: 1, borderRadius: 9999, alignSelf: 'center' },
  gap: { flex: 2 },
  smallGap: { flex: 1, maxHeight: 44 },
  description: { marginTop: 12, textAlign: 'center' },
  row: {
    alignSelf: 'stretch',
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 24,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorPalette.GREY_300,
    ...Shadows.type2,
  },
  skip: { marginTop: 12 },
  underlined: { textDecorationLine: 'underline' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
