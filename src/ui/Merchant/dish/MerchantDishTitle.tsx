import type { DishRecord } from '@/model/merchant/dish';
import { Text } from '@/ui/commons/Text';
import { KeywordHighlighter } from '@/ui/Merchant/card/KeywordHighlighter';
import { capitalizeFirstLetter } from '@/utils/text';

type Props = {
  readonly item: Pick<DishRecord, 'name' | 'isSoldOut'>;
  /** The searched text, highlighted in the name. */
  readonly highlightText?: string;
  readonly isRecommended?: boolean;
  /** The dish is in the basket. */
  readonly isBasket?: boolean;
};

/** A dish's name, in two lines at most. */
export function MerchantDishTitle({ item, highlightText, isRecommended = false, isBasket = false }: Props) {
  const name = capitalizeFirstLetter(item.name);
  return (
    <Text title3Reg title3Med={isBasket} title4Med={isRecommended} GREY_950 GREY_400={item.isSoldOut} numberOfLines={2} testID={name}>
      {highlightText ? <KeywordHighlighter textToHighlight={name} searchWords={[highlightText]} /> : name}
    </Text>
  );
}
