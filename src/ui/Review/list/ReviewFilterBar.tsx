import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { ReviewFilter } from '@/model/review/review';
import { sendEvent } from '@/platform/vendors/analytics';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly merchantId: string; readonly filter: ReviewFilter; readonly onChange: (filter: ReviewFilter) => void };

/** The filters for the reviews, one at a time. */
export function ReviewFilterBar({ merchantId, filter, onChange }: Props) {
  const { commentPhotosCount = 0, commentNotesCount = 0 } = useMerchantInfo(merchantId) ?? {};
  const tags = [
    {
      name: 'photos',
      text: translate('merchant_rating.filters.filter_has_photos', { numberOfPhotos: commentPhotosCount }),
      event: 'Select Review Filter Have Photos',
    },
    {
      name: 'comments',
      text: translate('merchant_rating.filters.filter_has_comments', { numberOfComments: commentNotesCount }),
      event: 'Select Review Filter Have Comments',
    },
  ] as const;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.bar} contentContainerStyle={styles.tags}>
      <Text title4Med GREY_700>
        {translate('merchant_rating.filters.filter_title')}
      </Text>
      {tags.map(({ name, text, event }) => {
        const isOn = name === filter;
        const press = () => {
          if (!isOn) sendEvent(event);
          onChange(isOn ? null : name);
        };
        return (
          <Touchable key={name} GREY_100 MINT_50={isOn} aria-pressed={isOn} hitSlop={5} onPress={press} style={[styles.tag, isOn && styles.on]}>
            <Text captionMed GREY_700 MINT_600={isOn}>
              {text}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  tags: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  tag: { height: 34, justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderColor: ColorPalette.GREY_200, borderRadius: 17 },
  on: { borderColor: ColorPalette.MINT_600 },
});
