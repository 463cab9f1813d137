import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { AppStateTypes } from '@/model/app/appState';
import { NavigationService } from '@/navigation/NavigationService';
import { onAppStateChange } from '@/platform/device/appState';
import { getMe, getMyStatus } from '@/store/account/actions';
import { selectUserId } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyProfiles } from '@/store/loyalty/actions';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { LoyaltyTierCard } from '@/ui/Loyalty/LoyaltyTierCard';
import { CurrentVersion } from './page/CurrentVersion';
import { FooterBanner } from './page/FooterBanner';
import { FrequencyUsage } from './page/FrequencyUsage';
import { GeneralInfo } from './page/GeneralInfo';
import { MyPageLogo } from './page/MyPageLogo';
import { MyPageProfileCard } from './page/MyPageProfileCard';
import { Opportunities } from './page/Opportunities';
import { ReferralMenu } from './page/ReferralMenu';
import { SettingsMenu } from './page/SettingsMenu';
import { VerifyEmailBanner } from './page/VerifyEmailBanner';

/** The customer's own page, which leads to the profile, orders, coupons and settings. */
export function MyPageScreen() {
  useFreshRecord();
  return (
    <Screen title={translate('my_page.title')} containerStyle={styles.ground}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <MyPageProfileCard />
        <FrequencyUsage />
        <View WHITE style={styles.loyalty}>
          <LoyaltyTierCard goLogin={() => NavigationService.navigate('Login')} />
        </View>
        <VerifyEmailBanner />
        <ReferralMenu />
        <GeneralInfo />
        <SettingsMenu />
        <Opportunities />
        <FooterBanner />
        <CurrentVersion />
        <MyPageLogo />
      </ScrollView>
    </Screen>
  );
}

/** Loads the customer's data each time the page or the app returns to the front, because it can change elsewhere: in a mail, on another phone or by an order. */
function useFreshRecord() {
  const dispatch = useDispatch();
  const userId = useSelector(selectUserId);
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads again for another customer.
  useEffect(() => {
    const read = () => {
      dispatch(getMe.request());
      dispatch(getMyStatus());
      dispatch(getLoyaltyProfiles.request());
    };
    if (isFocused) read();
    // The profile, which opens above this page, shows the record too.
    return onAppStateChange((state) => state === AppStateTypes.active && read());
  }, [dispatch, isFocused, userId]);
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  loyalty: { padding: 16 },
});
