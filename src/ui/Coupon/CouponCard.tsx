import { StyleSheet } from 'react-native';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { type Coupon, getExpiryDate } from '@/model/coupon/coupon';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useNow } from '@/ui/commons/useNow';
import { View } from '@/ui/commons/View';
import { getDifference } from '@/utils/date';
import { CouponTicket } from './CouponTicket';

type Props = {
  readonly coupon: Coupon;
  /** The coupon is applied to the order at the checkout. */
  readonly isSelected?: boolean;
  readonly onOpen: () => void;
  readonly onUse: () => void;
};

export function CouponCard({ coupon, isSelected, onOpen, onUse }: Props) {
  const { name, logoUrl, enabled = true } = coupon;
  return (
    <CouponTicket
      enabled={enabled}
      isSelected={isSelected}
      onOpen={onOpen}
      onUse={enabled ? onUse : undefined}
      style={styles.card}
      ticketStyle={styles.ticket}
    >
      <NetworkImage uri={logoUrl} default={{ image: 'img_default_coupon_logo' }} style={styles.logo} />
      <View style={styles.words}>
        <Text title4Med GREY_900 GREY_500={!enabled} numberOfLines={NAME_LINES}>
          {name}
        </Text>
        <Expiry coupon={coupon} />
      </View>
    </CouponTicket>
  );
}

/** A coupon's conditions are at the end of its name, so that has enough lines for them on narrow phones too. */
const NAME_LINES = 3;
const SOON_IN_DAYS = 3;

function Expiry({ coupon }: Pick<Props, 'coupon'>) {
  const days = getDifference(useNow(), coupon.expiredAt);
  const date = getExpiryDate(coupon);
  if (!date) return null;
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
        {date}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 88, marginHorizontal: 16, marginBottom: 12 },
  ticket: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 4 },
  logo: { width: 48, height: 48, borderRadius: 8, borderWidth: 1, borderColor: ColorPalette.GREY_200, backgroundColor: ColorPalette.WHITE },
  words: { flex: 1, gap: 4 },
  expiry: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
