import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Coupon } from '@/model/coupon/coupon';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { sendEvent } from '@/platform/analytics';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';
import { capitalizeWords } from '@/utils/text';

type Props = {
  readonly item: Coupon;
  readonly isSelected: boolean;
  /** The screen that it stands on. */
  readonly from: RouteName;
  readonly onPressAction: (coupon: Coupon) => void;
};

/** A coupon at checkout: a ticket that tells more when pressed, and a stub that uses it. */
export function CouponItemView({ item, isSelected, from, onPressAction }: Props) {
  const { code, name, expiredAt, enabled = true } = item;
  const look = [styles.part, !enabled && styles.disabled, isSelected && styles.selected];
  const pressed = isSelected ? ColorPalette.MINT_200 : ColorPalette.MINT_50;

  function openDetail() {
    NavigationService.navigate('CouponDetail', { from, isStack: false, showButton: true, hiddenStatusbar: true, coupon: item });
    sendEvent('View Coupon Detail', { from, couponCode: code });
  }

  return (
    <View style={styles.card}>
      <DataTouchable testID="coupon_detail" onPress={openDetail} underlayColor={pressed} style={[styles.ticket, look]}>
        <View MINT_400 GREY_300={!enabled} style={styles.edge} />
        <Text title4Med GREY_950 GREY_500={!enabled} numberOfLines={1}>
          {code.toUpperCase()}
        </Text>
        <Text captionReg GREY_700 GREY_500={!enabled} numberOfLines={1}>
          {name}
        </Text>
        {expiredAt ? (
          <Text caption2Reg GREY_500 numberOfLines={1}>
            {`${translate('coupon.expired_at')} ${getFormattedDateString(expiredAt, translate('coupon.date_format'))}`}
          </Text>
        ) : null}
      </DataTouchable>
      <View WHITE MINT_50={isSelected} GREY_200={!enabled} style={styles.band}>
        <View style={styles.seam} />
      </View>
      <DataTouchable
        testID="coupon_use"
        data={item}
        onPress={onPressAction}
        underlayColor={enabled ? pressed : ColorPalette.GREY_200}
        style={[styles.stub, look]}
      >
        <Text title4Med MINT_500 GREY_500={!enabled} numberOfLines={2} style={styles.action}>
          {capitalizeWords(translate(isSelected ? 'button.cancel' : 'button.use'))}
        </Text>
      </DataTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: DeviceInitialWidth * 0.83, height: 80, flexDirection: 'row', margin: 2, marginRight: 12 },
  part: { backgroundColor: ColorPalette.WHITE, borderWidth: 1, borderColor: ColorPalette.WHITE, ...Shadows.black02 },
  disabled: { backgroundColor: ColorPalette.GREY_200, borderColor: ColorPalette.GREY_200 },
  selected: { backgroundColor: ColorPalette.MINT_50, borderColor: ColorPalette.MINT_200 },
  ticket: {
    width: '79%',
    justifyContent: 'center',
    gap: 2,
    paddingLeft: 18,
    paddingRight: 12,
    borderRightWidth: 0,
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 6 },
  band: { position: 'absolute', left: '79%', top: 16, width: 1, height: 48, justifyContent: 'center', zIndex: 1 },
  seam: { height: 26, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: ColorPalette.GREY_300 },
  stub: {
    width: '21%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderLeftWidth: 0,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  action: { textAlign: 'center' },
});
