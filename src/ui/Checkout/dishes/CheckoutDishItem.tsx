import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { getErrorReasonText, getOptionText, getOriginalPriceText, getTotalPriceText, isChoiceRefused } from '@/model/merchant/dish';
import { ProblemLine } from '@/ui/Checkout/notices/ProblemLine';
import { Icon } from '@/ui/commons/Icon';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = {
  readonly line: BasketLine;
  readonly isLastItem?: boolean;
  /** The dishes of a group order can't be changed here. */
  readonly isGroupOrder?: boolean;
  readonly onDelete: (line: BasketLine) => void;
  readonly onPress: (line: BasketLine) => void;
};

/** A dish at the checkout. If it was refused, the reason replaces its note. */
export function CheckoutDishItem({ line, isLastItem = false, isGroupOrder = false, onDelete, onPress }: Props) {
  const { quantity, isDiscounted, errorReason } = line;
  const isKnown = errorReason !== 'dish not found';
  return (
    <View>
      <Touchable disabled={isGroupOrder} onPress={() => onPress(line)} style={[styles.row, isGroupOrder && styles.groupRow]}>
        <Text title4Med MINT_500 style={styles.quantity}>
          {quantity ? `${quantity}x` : ''}
        </Text>
        <View style={styles.words}>{isKnown ? <Words line={line} /> : <ErrorLine line={line} />}</View>
        {isKnown && (
          <View style={styles.prices}>
            {isDiscounted && <OldPrice GREY_400 text={getOriginalPriceText(line)} />}
            <Text title4Med GREY_950>
              {getTotalPriceText(line)}
            </Text>
          </View>
        )}
      </Touchable>
      {!isGroupOrder && (
        <Icon
          name="Delete"
          width={24}
          height={24}
          noPadding
          testID="delete_icon"
          accessibilityLabel={translate('alert.button.delete')}
          hitSlop={deleteArea}
          onPress={() => onDelete(line)}
          containerStyle={[styles.delete, isDiscounted && styles.deleteBesideTwoPrices]}
        />
      )}
      {!isLastItem && <View GREY_200 style={styles.separator} />}
    </View>
  );
}

function Words({ line }: { readonly line: BasketLine }) {
  const { name, options, memo, errorReason } = line;
  const choice = isChoiceRefused(errorReason) ? '' : getOptionText(options);
  return (
    <>
      <Text title4Med GREY_950 numberOfLines={2}>
        {name}
      </Text>
      {choice ? (
        <Text captionReg GREY_600 numberOfLines={2}>
          {choice}
        </Text>
      ) : null}
      {errorReason ? <ErrorLine line={line} /> : memo ? <Text captionReg GREY_600 numberOfLines={3}>{`> ${memo}`}</Text> : null}
    </>
  );
}

function ErrorLine({ line }: { readonly line: BasketLine }) {
  const text = getErrorReasonText(line.errorReason);
  return text ? <ProblemLine text={text} /> : null;
}

const deleteArea = { top: 10, bottom: 10, left: 20, right: 12 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingLeft: 16, paddingRight: 52 },
  groupRow: { paddingRight: 16 },
  quantity: { minWidth: 24 },
  words: { flex: 1, gap: 4 },
  prices: { alignItems: 'flex-end' },
  delete: { position: 'absolute', top: 10, right: 16 },
  deleteBesideTwoPrices: { top: 20 },
  separator: { height: 1, marginHorizontal: 16 },
});
