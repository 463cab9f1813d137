import { StyleSheet } from 'react-native';
import type { DishRecord } from '@/model/merchant/dish';
import { getLocalizePromotionTagLabel, type MerchantDoc } from '@/model/merchant/merchant';
import { getPriceText } from '@/model/price';
import { getLanguages } from '@/platform/device/locale';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { EmHighlightText } from '@/ui/Merchant/card/EmHighlightText';
import { InlinePromotionTag } from '@/ui/Merchant/card/InlinePromotionTag';
import { KeywordHighlighter } from '@/ui/Merchant/card/KeywordHighlighter';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { TEXT_LEFT } from './layout';

type Props = {
  readonly dish: DishRecord;
  readonly merchant: MerchantDoc;
  readonly highlightText?: string;
  readonly isKessaMarket: boolean;
  readonly onPress: () => void;
};

/** A dish in the search results, below its merchant. */
export function SearchDishItem({ dish, merchant, highlightText = '', isKessaMarket, onPress }: Props) {
  const { name, description, imageUrl, highlight } = dish;
  const [marked] = highlight?.name ?? [];
  return (
    <DataTouchable onPress={onPress} style={[styles.row, !isKessaMarket && styles.indented]}>
      <View style={styles.texts}>
        <Text title4Med GREY_950 numberOfLines={2}>
          {marked ? <EmHighlightText text={marked} /> : <KeywordHighlighter textToHighlight={name} searchWords={highlightText.split(' ')} />}
        </Text>
        {description ? (
          <Text captionReg GREY_600 numberOfLines={10}>
            {description}
          </Text>
        ) : null}
        <Price dish={dish} merchant={merchant} isKessaMarket={isKessaMarket} />
      </View>
      {imageUrl ? <MerchantImage uri={imageUrl} type="small" style={styles.picture} /> : null}
    </DataTouchable>
  );
}

/** The price of the dish, or its discount. */
function Price({ dish, merchant, isKessaMarket }: Pick<Props, 'dish' | 'merchant' | 'isKessaMarket'>) {
  const { price, originalPrice = 0 } = dish;
  const [discount] = merchant.discounts?.items ?? [];
  if (discount && originalPrice > price) {
    const data = { discountType: discount.methodType, discountValue: discount.methodValue, ...dish };
    const label = getLocalizePromotionTagLabel(discount.name, getLanguages()[0]);
    return <InlinePromotionTag isKessaMarket={isKessaMarket} label={label} data={data} />;
  }
  const now = getPriceText(price);
  if (!now) return null;
  return (
    <View style={styles.prices}>
      {originalPrice > 0 && originalPrice !== price && <OldPrice GREY_500 numberOfLines={1} text={getPriceText(originalPrice)} />}
      <Text title4Med GREY_900 numberOfLines={1}>
        {now}
      </Text>
    </View>
  );
}

/** On the smallest phones the picture leaves more space for the text. */
const PICTURE = DeviceInitialWidth < 360 ? 64 : 88;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.GREY_200,
  },
  indented: { marginLeft: TEXT_LEFT },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 8, borderWidth: StyleSheet.hairlineWidth, borderColor: ColorPalette.BLACK_BORDER_RGB2 },
});
