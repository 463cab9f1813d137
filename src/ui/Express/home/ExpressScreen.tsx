import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { AppStateTypes } from '@/model/app/appState';
import { NavigationService } from '@/navigation/NavigationService';
import { onAppStateChange } from '@/platform/device/appState';
import { selectIsUnderWay } from '@/store/account/auth';
import { chooseParcelPlace, getMyBookings, getOngoingBookings, populateFromAddress } from '@/store/express/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { useOnOpen } from '@/ui/commons/useOnLeave';
import { View } from '@/ui/commons/View';
import { ExpressAddressCard } from '@/ui/Express/ExpressAddressCard';
import { OngoingOrderShortcut } from '@/ui/Home/shortcut/OngoingOrderShortcut';
import { RecentBookingsSection } from './RecentBookingsSection';

/** The start of a new parcel: asks for both addresses. */
export function ExpressScreen() {
  const dispatch = useDispatch();
  const isUnderWay = useSelector(selectIsUnderWay);

  useOnOpen(() => dispatch(populateFromAddress()));
  useLoadOnOpen(() => dispatch(getMyBookings.request()));
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const count = () => void dispatch(getOngoingBookings.request());
    count();
    return onAppStateChange((state) => state === AppStateTypes.active && count());
  }, [dispatch, isFocused]);

  return (
    <Screen titleView={<Title />} buttons={<HistoryButton />} hasLine={false} containerStyle={styles.ground}>
      <ScrollView contentContainerStyle={[styles.content, isUnderWay && styles.aboveShortcut]}>
        <ExpressAddressCard
          marginH={16}
          onNavigationFromAddress={() => void dispatch(chooseParcelPlace('sender'))}
          onNavigationToAddress={() => void dispatch(chooseParcelPlace('recipient'))}
        />
        <RecentBookingsSection />
        {/* The shortcut has a rider of its own. */}
        {!isUnderWay && <Picture name="img_parcel_ride" width="100%" style={styles.scene} />}
      </ScrollView>
      {isUnderWay && <OngoingOrderShortcut />}
    </Screen>
  );
}

const Title = () => (
  <View style={styles.title}>
    <Picture name="ic_delivery_method" width={32} height={22} />
    <Text title3Med GREY_950 role="heading">
      {translate('express.zorbin_express')}
    </Text>
  </View>
);

const HistoryButton = () => (
  <Icon
    name="NoteIcon"
    testID="booking_history_button"
    accessibilityLabel={translate('express.express_booking_history')}
    width={24}
    height={24}
    fill={ColorPalette.GREY_800}
    onPress={() => NavigationService.navigate('ExpressBookingHistoryScreen')}
  />
);

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  content: { flexGrow: 1, gap: 28, paddingTop: 16, paddingBottom: bottomSpace },
  aboveShortcut: { paddingBottom: 96 + bottomSpace },
  scene: { marginTop: 'auto' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
