import { ActivityIndicator, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { openPage } from '@/navigation/openPage';
import { sendEvent } from '@/platform/vendors/analytics';
import { usePromotionEvent } from '@/store/loyalty/usePromotionEvent';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { SectionHeader } from '@/ui/Home/sections/SectionHeader';
import { FrequencyProgressBar } from './FrequencyProgressBar';
import { FrequencyProgressCounter } from './FrequencyProgressCounter';
import { FrequencyRewardButton } from './FrequencyRewardButton';

/** A stamp card: each delivered order adds a stamp, and a full card earns a coupon. */
export function FrequencyEventSection({ eventId }: { readonly eventId: string }) {
  const { data: known, error } = usePromotionEvent(eventId);
  const event = known?.type === 'FREQUENCY' ? known : null;
  if (error || event !== known) return null;

  function open() {
    if (event?.link) openPage(event.link);
    else if (event) NavigationService.navigate('CouponDetail', { isStack: true, showButton: false, hiddenStatusbar: false, coupon: event.detail });
    sendEvent('View Event Detail', { eventId: event?.id });
  }

  return (
    <View WHITE>
      <SectionHeader title={event?.description} description={event?.title} onPress={open} containerStyle={styles.header} />
      <View style={styles.row}>
        <Touchable activeOpacity={0.8} onPress={open} style={styles.stamps}>
          <FrequencyProgressBar data={event} />
          <FrequencyProgressCounter data={event} />
        </Touchable>
        <FrequencyRewardButton data={event} onOpen={open} />
      </View>
      {!event && <ActivityIndicator color={ColorPalette.MINT_400} style={[StyleSheet.absoluteFill, styles.spinner]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 12, paddingBottom: 12 },
  stamps: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  spinner: { pointerEvents: 'none' },
});
