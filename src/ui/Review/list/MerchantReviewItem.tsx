import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getWordedReasons, IMerchantType } from '@/model/merchant/merchant';
import { MerchantRateType } from '@/model/review/rating';
import type { MerchantReview } from '@/model/review/review';
import { NavigationService } from '@/navigation/NavigationService';
import { showModal } from '@/platform/messages/actionSheet';
import { selectUserId } from '@/store/account/auth';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { useMerchantType } from '@/store/merchant/merchantState';
import { reportMerchantReview } from '@/store/review/actions';
import { OptionSheet } from '@/ui/commons/actionSheet/OptionSheet';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { RatingReasonChip } from '@/ui/Review/RatingReasonChip';
import { getFormattedDateString } from '@/utils/date';
import { MerchantReplies } from './MerchantReplies';
import { PhotoCollage } from './PhotoCollage';

type Props = { readonly merchantId: string; readonly review: MerchantReview };

const MOST_DISHES = 3;

/** A customer's review of an order. */
export function MerchantReviewItem({ merchantId, review }: Props) {
  const { userFullName, createdAt, items, comments } = review;
  const { note, photos, reviewedAt } = review.merchant;
  const urls = photos?.map(({ url }) => url) ?? [];
  const day = getFormattedDateString(reviewedAt ?? createdAt, 'DD/MM/YYYY');
  return (
    <View WHITE style={styles.review}>
      <View style={styles.head}>
        <Text title4Med GREY_900 numberOfLines={1} style={styles.name}>
          {userFullName}
        </Text>
        {day ? (
          <Text captionReg GREY_500>
            {day}
          </Text>
        ) : null}
        <ReportButton review={review} />
      </View>
      <ReviewReasonRow merchantId={merchantId} review={review} />
      {note ? (
        <Text body1Reg GREY_900>
          {note}
        </Text>
      ) : null}
      <PhotoCollage urls={urls} onPress={(initIndex) => NavigationService.navigate('PhotoViewerScreen', { urls, initIndex })} />
      {items && items.length > 0 && (
        <View style={styles.chips}>
          {items.slice(0, MOST_DISHES).map((dish, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same dish can occur twice.
            <Text key={place} captionReg GREY_600 numberOfLines={1} style={styles.dish}>
              {dish}
            </Text>
          ))}
        </View>
      )}
      {comments && comments.length > 0 && <MerchantReplies merchantId={merchantId} replies={comments} />}
    </View>
  );
}

/** Reports another customer's review, once. */
function ReportButton({ review: { id, userId, reported } }: Pick<Props, 'review'>) {
  const dispatch = useDispatch();
  const ownId = useSelector(selectUserId);
  if (!ownId || reported || userId === ownId) return null;
  const options = [{ label: translate('merchant_comment.report_button'), onPress: () => dispatch(reportMerchantReview.request(id)) }];
  return (
    <Icon
      name="More"
      fill={ColorPalette.GREY_500}
      noPadding
      hitSlop={14}
      accessibilityLabel={translate('merchant_comment.report_button')}
      onPress={() => showModal(<OptionSheet options={options} />, { hiddenNavigationBar: true })}
      containerStyle={styles.more}
    />
  );
}

function ReviewReasonRow({ merchantId, review }: Props) {
  const { rate, reason } = review.merchant;
  const canShow = useSelector(selectCanShowRatingFeature);
  const isInHouseStore = useMerchantType(merchantId) === IMerchantType.KVS;
  return (
    <View style={styles.chips}>
      <Picture name={rate === MerchantRateType.LIKE ? 'vote_good' : 'vote_bad'} width={32} height={32} />
      {canShow &&
        !isInHouseStore &&
        getWordedReasons(reason).map((one) => (
          <RatingReasonChip key={one.id} GREY_50 reason={one} hitSlop={{ top: 8, bottom: 8 }} style={styles.reason} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: 12, paddingHorizontal: 16, paddingVertical: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, maxWidth: '60%' },
  more: { marginLeft: 'auto' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  reason: { height: 28, paddingHorizontal: 10, borderWidth: 1, borderColor: ColorPalette.GREY_200, borderRadius: 14 },
  dish: { maxWidth: '100%', paddingHorizontal: 8, paddingVertical: 3, borderWidth: 1, borderColor: ColorPalette.GREY_200, borderRadius: 4 },
});
