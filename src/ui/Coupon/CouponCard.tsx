import { StyleSheet } from 'react-native';
import { getCurrentLocale, translate } from '@/i18n/translate';
import type { Coupon } from '@/model/coupon/coupon';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { useNow } from '@/ui/commons/useNow';
import { View } from '@/ui/commons/View';
import { getDifference, getFormattedDateString } from '@/utils/date';
import { capitalizeWords } from '@/utils/text';

type Props = {
  readonly coupon: Coupon;
  /** The order that is being prepared has it. */
  readonly isSelected?: boolean;
  readonly onOpen: () => void;
  readonly onUse: () => void;
};

/** A coupon in a list: like a ticket, with a stub to tear off. */
export function CouponCard({ coupon: { name, logoUrl, expiredAt, enabled = true }, isSelected = false, onOpen, onUse }: Props) {
  const look = [styles.part, !enabled && styles.disabled, isSelected && styles.selected];
  return (
    <View style={styles.card}>
      <DataTouchable onPress={onOpen} underlayColor={ColorPalette.MINT_50} style={[styles.ticket, look]}>
        <View MINT_400 GREY_300={!enabled} style={styles.edge} />
        <NetworkImage uri={logoUrl} resizeMode="cover" default={{ image: 'img_default_coupon_logo' }} style={styles.logo} />
        <View style={styles.words}>
          <Text title4Med GREY_900 GREY_500={!enabled} numberOfLines={2}>
            {name}
          </Text>
          {expiredAt ? <Expiry date={expiredAt} /> : null}
        </View>
      </DataTouchable>
      <DataTouchable disabled={!enabled} onPress={onUse} underlayColor={ColorPalette.MINT_50} style={[styles.stub, look]}>
        <View style={styles.seam} />
        <Text title4Med MINT_400 GREY_500={!enabled} numberOfLines={2} style={styles.action}>
          {capitalizeWords(translate(isSelected ? 'button.cancel' : 'button.use'))}
        </Text>
      </DataTouchable>
    </View>
  );
}

const SOON_IN_DAYS = 3;

function Expiry({ date }: { readonly date: string }) {
  const days = getDifference(useNow(), date);
  const isSoon = days >= 0 && days < SOON_IN_DAYS;
  return (
    <View style={styles.expiry}>
      {isSoon ? (
        <Icon name={getCurrentLocale() === 'vi' ? 'EndingSoonVi' : 'EndingSoonEn'} width={72} height={16} />
      ) : (
        <Text captionReg GREY_500>
          {translate('coupon.expired_at')}
        </Text>
      )}
      <Text captionReg GREY_500 numberOfLines={1}>
        {getFormattedDateString(date, translate('coupon.date_format'))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { height: 88, flexDirection: 'row', marginHorizontal: 16, marginBottom: 12 },
  part: { backgroundColor: ColorPalette.WHITE, borderWidth: 1, borderColor: ColorPalette.WHITE, ...Shadows.black02 },
  disabled: { backgroundColor: ColorPalette.GREY_200, borderColor: ColorPalette.GREY_200 },
  selected: { backgroundColor: ColorPalette.MINT_50, borderColor: ColorPalette.MINT_200 },
  ticket: {
    width: '79%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 20,
    paddingRight: 12,
    borderRightWidth: 0,
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 8 },
  logo: { width: 48, height: 48, borderRadius: 8, borderWidth: 1, borderColor: ColorPalette.GREY_200, backgroundColor: ColorPalette.WHITE },
  words: { flex: 1, gap: 4 },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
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
  seam: { position: 'absolute', left: 0, height: 44, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: ColorPalette.GREY_300 },
  action: { textAlign: 'center' },
});
