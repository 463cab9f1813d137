import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getWordedReasons, type RatingReason } from '@/model/merchant/merchant';
import { sendEvent } from '@/platform/vendors/analytics';
import { useMerchantInfo, useMerchantRating } from '@/store/merchant/merchantState';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { RatingStar } from '@/ui/Merchant/rating/RatingStar';
import { RatingReasonChip } from '@/ui/Review/RatingReasonChip';

/** How many reasons of each kind are shown before "show all". */
const FEW = 2;

/** A merchant's score, and the most frequent reasons. */
export function ReviewSummary({ merchantId }: { readonly merchantId: string }) {
  const { score, totalRatings, reasons, dislikeReasons } = useMerchantRating(merchantId) ?? {};
  const isLoading = useMerchantInfo(merchantId) === undefined;
  const [isExpanded, setIsExpanded] = useState(false);
  const toggle = () => {
    sendEvent(isExpanded ? 'Collapse Reasons' : 'Expand Reasons');
    setIsExpanded(!isExpanded);
  };
  const preview = (all?: readonly RatingReason[]) => getWordedReasons(all).slice(0, isExpanded ? undefined : FEW);
  return (
    <View WHITE>
      <View style={styles.row}>
        <View style={styles.badge}>
          <RatingStar size={48} />
          <Text title1Bold GREY_950>
            {score || (isLoading ? ' ' : '--')}
          </Text>
          <Text captionReg GREY_600 style={styles.count}>
            {totalRatings || (isLoading ? ' ' : translate('not_enough_rating'))}
          </Text>
        </View>
        <View style={styles.reasons}>
          {preview(reasons).map((reason) => (
            <RatingReasonChip key={reason.id} reason={reason} hitSlop={GAP / 2} style={styles.reason} textStyle={styles.liked} />
          ))}
          {preview(dislikeReasons).map((reason) => (
            <RatingReasonChip key={reason.id} reason={reason} hitSlop={GAP / 2} style={styles.reason} textStyle={styles.disliked} />
          ))}
        </View>
      </View>
      <Touchable
        aria-expanded={isExpanded}
        accessibilityLabel={translate('merchant_coupon_see_more')}
        hitSlop={{ bottom: 8 }}
        onPress={toggle}
        style={styles.toggle}
      >
        <Icon name="Arrow" width={24} height={24} fill={ColorPalette.GREY_500} containerStyle={isExpanded ? styles.up : styles.down} />
      </Touchable>
      <DividerLine type="thick" />
    </View>
  );
}

/** Between the reasons, each of which can be pressed up to half-way to the next. So the finger has 44 points. */
const GAP = 22;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  badge: { width: 130, height: 134, alignItems: 'center', justifyContent: 'center', gap: 2 },
  count: { textAlign: 'center' },
  reasons: { flex: 1, gap: GAP, paddingVertical: GAP / 2 },
  reason: { minHeight: 22 },
  liked: { color: ColorPalette.GREY_900 },
  disliked: { color: ColorPalette.GREY_500 },
  toggle: { alignItems: 'center', paddingVertical: 6 },
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
});
