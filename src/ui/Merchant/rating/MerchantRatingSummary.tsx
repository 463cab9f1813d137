import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { showModal } from '@/platform/messages/actionSheet';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { RatingExplanationSheet } from './RatingExplanationSheet';
import { RatingStar } from './RatingStar';

const NOTHING = '--';
/** The number of orders is more useful than its icon. */
const isWide = DeviceInitialWidth >= 360;

const explain = () => showModal(<RatingExplanationSheet />, { title: translate('merchant_rating.rating_explanation_title') });

/** A merchant's rating and number of orders. Pressing it opens the reviews. */
export function MerchantRatingSummary({ merchantId }: { readonly merchantId: string }) {
  const canShow = useSelector(selectCanShowRatingFeature);
  const merchant = useMerchantInfo(merchantId);
  if (!canShow || !merchant) return null;
  const { score, totalRatings, totalOrders } = merchant.rating ?? {};
  const orders = totalOrders ? translate('number_of_orders', { orderCount: totalOrders }) : NOTHING;
  const ratings = `(${totalRatings})`;
  return (
    <View style={styles.row}>
      <Touchable accessibilityHint={translate('merchant_rating.rating_explanation_title')} onPress={explain} style={styles.facts}>
        <RatingStar size={20} />
        <Text title4Med GREY_950>
          {score || NOTHING}
        </Text>
        {score && totalRatings ? (
          <Text captionReg GREY_600 testID={ratings}>
            {ratings}
          </Text>
        ) : null}
        <View GREY_400 style={styles.dot} />
        {isWide && <Icon name="BasketOutline" fill={ColorPalette.GREY_600} />}
        <Text title4Med GREY_950 numberOfLines={1} testID={orders} style={styles.orders}>
          {orders}
        </Text>
      </Touchable>
      <ReviewsButton merchantId={merchantId} rating={score} isEmpty={merchant.commentsCount == null} />
    </View>
  );
}

type ButtonProps = { readonly merchantId: string; readonly rating?: string; readonly isEmpty: boolean };

function ReviewsButton({ merchantId, rating, isEmpty }: ButtonProps) {
  const text = translate(isEmpty ? 'merchant_comment.no_comment' : 'merchant_comment.show_comment_button');
  return (
    <Touchable disabled={isEmpty} onPress={() => NavigationService.navigate('Review', { merchantId, rating })} style={styles.reviews}>
      <Text title4Med MINT_500 GREY_500={isEmpty} testID={text}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  facts: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 3, height: 3, borderRadius: 2, marginHorizontal: 2 },
  orders: { flexShrink: 1 },
  reviews: { height: '100%', justifyContent: 'center', paddingLeft: 8 },
});
