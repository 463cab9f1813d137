import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MemberBill } from '@/model/groupOrder/groupCart';
import { getPriceText } from '@/model/price';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { AmountRow, SubtotalRow } from './AmountRow';
import { GroupOrderDishRow } from './GroupOrderDishRow';
import { MemberName } from './MemberName';

type Props = {
  readonly bill: MemberBill;
  readonly isYou: boolean;
  /** Called when the card has been opened, so that the list can scroll to it. */
  readonly onOpen: () => void;
};

/** The duration of the card's opening, in milliseconds. */
const GROWN = 500;

/** A member's share and the dishes in it. The customer's own card is open at first. */
export function GroupOrderBillCard({ bill, isYou, onOpen }: Props) {
  const { dishes, originalPrice, totalFee, riderTipAmount, discountedAmount, discountedPrice } = bill;
  const [isExpanded, setIsExpanded] = useState(isYou);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scrolling.current), []);
  const total = getPriceText(discountedPrice);

  function toggle() {
    clearTimeout(scrolling.current);
    if (!isExpanded) scrolling.current = setTimeout(onOpen, GROWN);
    setIsExpanded(!isExpanded);
  }

  return (
    <View WHITE style={styles.card}>
      <Touchable aria-expanded={isExpanded} onPress={toggle} style={styles.head}>
        <MemberName member={bill} isYou={isYou} />
        <View style={styles.space} />
        <Text title4Med GREY_950 aria-hidden={isExpanded} style={isExpanded && styles.hidden}>
          {total}
        </Text>
        <Icon name={isExpanded ? 'ChevronUp' : 'ChevronDown'} />
      </Touchable>
      {isExpanded && (
        <>
          <View GREY_200 style={styles.line} />
          {dishes.map((dish, index) => (
            <View key={dish.uniqueId || index}>
              <GroupOrderDishRow dish={dish} />
              <View GREY_200 style={styles.line} />
            </View>
          ))}
          {dishes.length > 0 && <SubtotalRow dishes={dishes} amount={originalPrice} />}
          {totalFee > 0 && <AmountRow label={translate('group_order.split_bill.fees')} amount={totalFee} />}
          {riderTipAmount > 0 && <AmountRow label={translate('group_order.split_bill.rider_tip')} amount={riderTipAmount} sign="+ " />}
          {discountedAmount > 0 && <AmountRow label={translate('group_order.split_bill.coupons')} amount={discountedAmount} sign="- " isDiscount />}
          <View GREY_200 style={[styles.line, styles.last]} />
          <Text title3Med GREY_950 style={styles.total}>
            {total}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...Shadows.type2, paddingHorizontal: 16, borderRadius: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16 },
  space: { flex: 1 },
  hidden: { opacity: 0 },
  line: { height: 1 },
  last: { marginTop: 12 },
  total: { paddingVertical: 12, textAlign: 'right' },
});
