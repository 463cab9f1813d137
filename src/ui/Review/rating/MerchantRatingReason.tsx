import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getWordedReasons } from '@/model/merchant/merchant';
import { MerchantRateType } from '@/model/review/rating';
import { type MerchantForm, type MerchantRating, toggle } from '@/model/review/reviewForm';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectMerchantRatingReason } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { RatingReasonChip } from '@/ui/Review/RatingReasonChip';
import { ReviewPhotoPicker } from './ReviewPhotoPicker';

type Props = { readonly form: MerchantForm; readonly onChange: (changes: Partial<MerchantRating>) => void };

/** The reasons, comment and photos of a rating. */
export function MerchantRatingReason({ form, onChange }: Props) {
  const { request, rate, reason, note } = form;
  const { orderId } = request;
  const verdict = rate === MerchantRateType.LIKE ? 'like' : 'dislike';
  const offered = getWordedReasons(useSelector(selectMerchantRatingReason)?.[verdict]);

  function press(id: string) {
    const next = toggle(reason, id);
    if (next.length > reason.length) sendEvent('Select Extend Reasons', { reasons: offered.filter((one) => next.includes(one.id)) });
    onChange({ reason: next });
  }

  return (
    <View style={styles.part}>
      <Text title3Med GREY_950>
        {translate(`merchant_rating.reason_title.${verdict}`)}
      </Text>
      {offered.length > 0 && (
        <View style={styles.reasons}>
          {offered.map((one) => {
            const isChosen = reason.includes(one.id);
            return (
              <RatingReasonChip
                key={one.id}
                WHITE
                MINT_50={isChosen}
                reason={one}
                accessibilityRole="checkbox"
                aria-checked={isChosen}
                opacity={isChosen ? 1 : 0.48}
                onPress={() => press(one.id)}
                style={[styles.reason, isChosen && styles.chosen]}
                textStyle={isChosen && styles.chosenText}
              />
            );
          })}
        </View>
      )}
      <Text title4Med GREY_950>
        {translate('merchant_rating.write_review')}
      </Text>
      <Touchable onPress={() => NavigationService.navigate('RatingFeedback', { orderId, subject: 'merchant' })} style={styles.note}>
        <Text title4Reg GREY_400 GREY_900={Boolean(note)} numberOfLines={4}>
          {note || translate('merchant_rating.feedback_label_merchant')}
        </Text>
      </Touchable>
      <ReviewPhotoPicker reviewId={orderId} />
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 16, padding: 16 },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  reason: { height: 36, paddingHorizontal: 12, borderWidth: 1, borderColor: ColorPalette.GREY_200, borderRadius: 18 },
  chosen: { borderColor: ColorPalette.MINT_500 },
  chosenText: { color: ColorPalette.GREY_950 },
  note: { height: 96, padding: 12, borderWidth: 1, borderColor: ColorPalette.GREY_300, borderRadius: 8 },
});
