import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type Coupon, getExpiryDate } from '@/model/coupon/coupon';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { sendEvent } from '@/platform/vendors/analytics';
import { CouponTicket } from '@/ui/Coupon/CouponTicket';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';

type Props = {
  readonly item: Coupon;
  readonly isSelected: boolean;
  /** The screen that shows it. */
  readonly from: RouteName;
  readonly onPressAction: (coupon: Coupon) => void;
};

/** A coupon at the checkout, with its code. */
export function CouponItemView({ item, isSelected, from, onPressAction }: Props) {
  const { code, name, enabled = true } = item;
  const expiry = getExpiryDate(item);

  function openDetail() {
    const isExpress = from === 'ExpressCheckoutScreen';
    NavigationService.navigate('CouponDetail', { from, isExpress, isStack: false, showButton: true, hiddenStatusbar: true, coupon: item });
    sendEvent('View Coupon Detail', { from, couponCode: code });
  }

  return (
    <CouponTicket
      enabled={enabled}
      isSelected={isSelected}
      onOpen={openDetail}
      onUse={() => onPressAction(item)}
      style={styles.card}
      ticketStyle={styles.ticket}
    >
      <Text title4Med GREY_950 GREY_500={!enabled} numberOfLines={1}>
        {code.toUpperCase()}
      </Text>
      <Text captionReg GREY_700 GREY_500={!enabled} numberOfLines={2}>
        {name}
      </Text>
      {expiry ? (
        <Text caption2Reg GREY_500 numberOfLines={1}>
          {`${translate('coupon.expired_at')} ${expiry}`}
        </Text>
      ) : null}
    </CouponTicket>
  );
}

const styles = StyleSheet.create({
  card: { width: DeviceInitialWidth * 0.83, height: 96, margin: 2, marginRight: 12 },
  ticket: { justifyContent: 'center', gap: 2 },
});
