import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { extractTestProps } from '@/ui/commons/testProps';

type Props = {
  /** The formatted price: "25.000đ". */
  readonly price: string;
  readonly visible?: boolean;
  /** The price before a discount: small and struck through. */
  readonly isDiscount?: boolean;
  readonly isSoldOut?: boolean;
  readonly numberOfLines?: number;
  readonly testID?: string;
};

/** The current or the old price of a dish. */
export function DishPriceText({ price, visible = true, isDiscount = false, isSoldOut = false, numberOfLines = 1, testID }: Props) {
  if (!visible) return null;
  const properties = { numberOfLines, ...extractTestProps({ testID }) };
  return isDiscount ? (
    <OldPrice GREY_400 text={price} {...properties} />
  ) : (
    <Text title4Reg GREY_800 GREY_400={isSoldOut} {...properties}>
      {price}
    </Text>
  );
}
