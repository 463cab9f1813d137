import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getLocalizePromotionTagLabel, type MerchantDoc } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { getLanguages } from '@/platform/device/locale';
import { selectCanShowRatingFeature } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Icon } from '@/ui/commons/Icon';
import { NcrItem } from '@/ui/commons/Ncr/NcrItem';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getDistanceText } from '@/utils/number';
import { EmHighlightText } from './EmHighlightText';
import { InlinePromotionTag } from './InlinePromotionTag';
import { KeywordHighlighter } from './KeywordHighlighter';
import { MerchantClosedTimeOverlay } from './MerchantClosedTimeOverlay';
import { MerchantImage } from './MerchantImage';
import { PartnerMark } from './PartnerMark';
import { PromoBadge } from './PromoBadge';

/** The data that the card shows. Home's answers contain only this. */
type MerchantCardData = Pick<MerchantDoc, 'id' | 'name'> &
  Partial<
    Pick<
      MerchantDoc,
      | 'highlight'
      | 'recommendMenu'
      | 'thumbnailImageUrl'
      | 'imageUrl'
      | 'distance'
      | 'rating'
      | 'isPartner'
      | 'isAvailable'
      | 'isLegacyAvailable'
      | 'checkAvailability'
      | 'pauseCanOrderTime'
      | 'weeklySchedule'
      | 'openingHours'
      | 'provideDiscount'
      | 'provideCoupon'
      | 'promoTagUrl'
      | 'bestDeals'
      | 'impressionUrl'
      | 'clickUrl'
    >
  >;

type Props<Data> = {
  readonly data: Data;
  /** The searched words, highlighted in the name unless the service has marked them already. */
  readonly highlightText?: string | null;
  readonly index?: number;
  /** Replaces the default action, which opens the merchant. */
  readonly onPress?: (data: Data, index?: number) => void;
  readonly isSponsored?: boolean;
};

/** A merchant in a list, with its rating, distance, discounts and opening status. */
export function MerchantListItem<Data extends MerchantCardData>({ data, highlightText, index, onPress, isSponsored = false }: Props<Data>) {
  const { id, recommendMenu, imageUrl, thumbnailImageUrl, bestDeals = [], promoTagUrl, provideDiscount, provideCoupon } = data;
  const [deal] = bestDeals;
  const open = () => (onPress ? onPress(data, index) : NavigationService.navigate('Merchant', { merchantId: id, index_merchant: index }));

  return (
    <NcrItem impressionUrl={data.impressionUrl} clickUrl={data.clickUrl} disabled={!isSponsored} onPress={open} style={styles.card}>
      <MerchantImage uri={thumbnailImageUrl ?? imageUrl} type="small" style={styles.picture}>
        <MerchantClosedTimeOverlay merchant={{ ...data, isAvailable: data.isLegacyAvailable ?? data.isAvailable }} />
      </MerchantImage>
      <View style={styles.texts}>
        <MerchantName merchant={data} highlightText={highlightText} />
        <Text captionReg GREY_600 numberOfLines={1} testID={recommendMenu}>
          {recommendMenu || ' '}
        </Text>
        <Facts merchant={data} isSponsored={isSponsored} />
        {deal && (
          <>
            <DividerLine type="separator" style={styles.separator} />
            <InlinePromotionTag label={getLocalizePromotionTagLabel(deal.label, getLanguages()[0])} />
          </>
        )}
      </View>
      {!deal && (provideDiscount || provideCoupon) && <PromoBadge uri={promoTagUrl} style={styles.badge} />}
    </NcrItem>
  );
}

function MerchantName({ merchant, highlightText }: { readonly merchant: MerchantCardData; readonly highlightText?: string | null }) {
  const { name, isPartner, highlight } = merchant;
  const [marked] = highlight?.name ?? [];
  return (
    <Text title3Med GREY_950 numberOfLines={2} testID={name}>
      {isPartner && <PartnerMark style={styles.partner} />}
      {marked ? <EmHighlightText text={marked} /> : <KeywordHighlighter textToHighlight={name} searchWords={[highlightText ?? '']} />}
    </Text>
  );
}

function Facts({ merchant, isSponsored }: { readonly merchant: MerchantCardData; readonly isSponsored: boolean }) {
  const { score, totalRatings } = merchant.rating ?? {};
  const hasRating = useSelector(selectCanShowRatingFeature) && Boolean(score);
  const distance = typeof merchant.distance === 'number' ? getDistanceText(merchant.distance) : '';
  return (
    <View style={styles.facts}>
      {hasRating && (
        <>
          <Icon name="Star" isRepeated width={14} height={14} fill={ColorPalette.RATING_STAR} />
          <Text captionMed GREY_900>
            {score}
          </Text>
          {totalRatings ? <Text captionReg GREY_500>{`(${totalRatings})`}</Text> : null}
          {distance ? <View GREY_400 style={styles.dot} /> : null}
        </>
      )}
      {distance ? (
        <Text captionReg GREY_600 testID="distance">
          {distance}
        </Text>
      ) : null}
      {isSponsored && (
        <Text overline1Reg GREY_500 style={styles.sponsored}>
          {translate('ad.sponsor')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, width: '100%', padding: 16 },
  picture: { width: 88, height: 88, borderRadius: 8, borderWidth: StyleSheet.hairlineWidth, borderColor: ColorPalette.BLACK_BORDER_RGB2 },
  badge: { position: 'absolute', top: 12, left: 14 },
  texts: { flex: 1, gap: 4 },
  partner: { marginRight: 4, transform: [{ translateY: 2 }] },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginTop: 8 },
  dot: { width: 3, height: 3, borderRadius: 2, marginHorizontal: 4 },
  sponsored: { marginLeft: 'auto', textTransform: 'uppercase' },
  separator: { marginVertical: 4 },
});
