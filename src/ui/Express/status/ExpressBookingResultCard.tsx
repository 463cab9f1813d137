import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { ExpressBooking } from '@/model/express/booking';
import { getCanceledFailedReason, getExpressBookingStatusName } from '@/model/express/status';
import { selectExpressEndReasons } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { EndBadge } from '@/ui/Order/status/header/EndBadge';
import { getFormattedDateString } from '@/utils/date';

/** The final status of a parcel, and its reason. */
export function ExpressBookingResultCard({ booking }: { readonly booking: ExpressBooking }) {
  const { status, csId, createdAt, cancelReason, failedReason } = booking;
  const reasons = useSelector(selectExpressEndReasons);
  const reason = getCanceledFailedReason(status === 'CANCELED' ? cancelReason : failedReason, reasons);
  const isDelivered = status === 'DELIVERED';
  const time = getFormattedDateString(createdAt, 'DD/MM/YYYY, HH:mm');
  return (
    <View GREY_100 style={styles.card}>
      <EndBadge text={getExpressBookingStatusName(status)} isDelivered={isDelivered} />
      {!isDelivered && (
        <View style={styles.why}>
          {reason !== '' && (
            <Text title3Med ORANGE_900 style={styles.text} testID="end_reason">
              {reason}
            </Text>
          )}
          <Text body1Reg GREY_600 style={styles.text}>
            {translate('express.contact_our_hotline')}
          </Text>
        </View>
      )}
      {csId || time ? (
        <View style={styles.booking}>
          {csId ? (
            <Text title2Bold GREY_950 role="heading" style={styles.text}>
              {translate('express.booking_with_id', { id: csId })}
            </Text>
          ) : null}
          {time ? (
            <Text body1Reg GREY_600>
              {time}
            </Text>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, margin: 16, padding: 16, borderRadius: 8 },
  why: { gap: 8 },
  booking: { alignItems: 'center', gap: 4 },
  text: { textAlign: 'center' },
});
