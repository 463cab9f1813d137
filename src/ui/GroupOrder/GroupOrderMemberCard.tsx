import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { BasketLine } from '@/model/basket/basket';
import { type GroupCartMember, UserCartStatus } from '@/model/groupOrder/groupCart';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { SubtotalRow } from './AmountRow';
import { GroupOrderDishRow } from './GroupOrderDishRow';
import { MemberName } from './MemberName';

type Props = {
  readonly member: GroupCartMember;
  readonly isYou: boolean;
  /** A change is under way, so the card ignores presses. */
  readonly isBusy: boolean;
  /** Each of these is set only if the customer may do it. */
  readonly onRemoveMember?: () => void;
  readonly onRemoveDish?: (dish: BasketLine) => void;
  readonly onEditDish?: (dish: BasketLine) => void;
};

/** The dishes of one member. */
export function GroupOrderMemberCard({ member, isYou, isBusy, onRemoveMember, onRemoveDish, onEditDish }: Props) {
  const { dishes, isHost, status, discountedPrice } = member;
  return (
    <View WHITE style={[styles.card, isBusy && styles.busy]}>
      <View style={styles.head}>
        <MemberName member={member} isYou={isYou} />
        {!isHost && status === UserCartStatus.CONFIRMED && (
          <View MINT_50 style={styles.tag}>
            <Text captionMed MINT_600>
              {translate('group_order.status.confirmed')}
            </Text>
          </View>
        )}
        <View style={styles.space} />
        {onRemoveMember && (
          <Touchable hitSlop={12} onPress={onRemoveMember}>
            <Text captionMed RED_400>
              {translate('alert.button.remove')}
            </Text>
          </Touchable>
        )}
      </View>
      <View GREY_200 style={styles.line} />
      {dishes.map((dish) => (
        <View key={dish.uniqueId}>
          <GroupOrderDishRow
            dish={dish}
            onRemove={onRemoveDish && (() => onRemoveDish(dish))}
            onEdit={onEditDish && dish.id ? () => onEditDish(dish) : undefined}
          />
          <View GREY_200 style={styles.line} />
        </View>
      ))}
      {dishes.length > 0 ? (
        <SubtotalRow dishes={dishes} amount={discountedPrice} />
      ) : (
        <Text title4Reg GREY_500 style={styles.choosing}>
          {translate('group_order.choosing_item')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...Shadows.type2, padding: 16, borderRadius: 8 },
  busy: { pointerEvents: 'none' },
  head: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 12 },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
  space: { flex: 1 },
  line: { height: 1 },
  choosing: { paddingTop: 12 },
});
