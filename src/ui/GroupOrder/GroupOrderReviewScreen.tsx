import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getTotalPrice } from '@/model/basket/basket';
import { findMember, type GroupCart, type GroupCartMember, ownFirst } from '@/model/groupOrder/groupCart';
import { selectUserId } from '@/store/account/auth';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { useBasketLines } from '@/store/basket/merchantBasket';
import {
  selectGroupOrderCart,
  selectGroupOrderIsAwaited,
  selectGroupOrderIsLoading,
  selectHasUnsentDishes,
  selectIsGroupOrderProcessing,
  selectIsGuestAlreadyConfirmed,
  selectTimeToLeaveGroup,
} from '@/store/groupOrder/groupOrder';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { ListRow } from '@/ui/commons/list/ListRow';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useNow } from '@/ui/commons/useNow';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { GroupOrderFooter } from './GroupOrderFooter';
import { GroupOrderMemberCard } from './GroupOrderMemberCard';
import { GuestStatus } from './GuestStatus';
import { useFollowCart } from './useFollowCart';
import { useReviewActions } from './useReviewActions';

/** All dishes of the group order. From here the host goes to the checkout, and a guest confirms their dishes. */
export function GroupOrderReviewScreen() {
  const { isBack = false } = useRouteParams<'GroupOrderReview'>();
  const cart = useSelector(selectGroupOrderCart);
  const refresh = useFollowCart(isBack);
  if (!cart) return <Screen title={translate('group_order.title')} isLoading />;
  return <Review cart={cart} onRefresh={refresh} />;
}

function Review({ cart, onRefresh }: { readonly cart: GroupCart; readonly onRefresh: () => void }) {
  const userId = useSelector(selectUserId);
  const isHost = cart.userId === userId;
  const isLoading = useSelector(selectGroupOrderIsLoading);
  const isAwaited = useSelector(selectGroupOrderIsAwaited);
  const { showLoading } = useSelector(selectGroupOrderFirebaseConfigs);
  const isProcessing = useSelector(selectIsGroupOrderProcessing);
  const isConfirmed = useSelector(selectIsGuestAlreadyConfirmed);
  const canChange = isHost || !(isProcessing || isConfirmed);
  const own = useOwnMember(cart, userId);
  const { leave, removeMember, removeDish, editDish, confirmDishes, checkOut } = useReviewActions(cart, isHost);

  const drawMember = (member: GroupCartMember) => {
    const isYou = member.userId === userId;
    return (
      <GroupOrderMemberCard
        member={isYou && own ? own : member}
        isYou={isYou}
        isBusy={showLoading && isAwaited}
        onRemoveMember={isHost && !isYou ? () => removeMember(member) : undefined}
        onRemoveDish={canChange && (isHost || isYou) ? (dish) => removeDish(member, dish) : undefined}
        onEditDish={canChange && isYou ? editDish : undefined}
      />
    );
  };

  return (
    <Screen
      title={translate(isHost ? 'group_order.your_group_order' : 'group_order.title')}
      buttons={
        showLoading && isLoading ? (
          <ActivityIndicator size="small" color={ColorPalette.MINT_400} style={styles.button} />
        ) : (
          <LeaveButton cart={cart} onPress={leave} />
        )
      }
      head={<Note text={translate(isHost ? 'group_order.note_host' : 'group_order.note_guest')} />}
    >
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
        style={styles.list}
        contentContainerStyle={styles.content}
      >
        {!isHost && <GuestStatus isProcessing={isProcessing} isConfirmed={isConfirmed} hostName={findMember(cart, cart.userId)?.name ?? ''} />}
        {ownFirst(cart.groupUserDish, userId).map((member) => (
          <ListRow key={member.id ?? member.userId} item={member} render={drawMember} />
        ))}
      </ScrollView>
      {canChange && <GroupOrderFooter cart={cart} isHost={isHost} own={own} isLoading={isAwaited} onPress={isHost ? checkOut : confirmDishes} />}
    </Screen>
  );
}

/** The customer in the group. What they have chosen shows at once, though it may still be on its way to the cart. */
function useOwnMember(cart: GroupCart, userId?: string) {
  const member = findMember(cart, userId);
  const dishes = useBasketLines(cart.merchantId);
  const isAwaited = useSelector(selectGroupOrderIsAwaited);
  const isUnsent = useSelector(selectHasUnsentDishes);
  // The price of unchanged dishes is the group's.
  if (!member || member.dishes === dishes || !(isAwaited || isUnsent)) return member;
  return { ...member, dishes, discountedPrice: getTotalPrice(dishes) };
}

type LeaveProps = { readonly cart: GroupCart; readonly onPress: (isForced: boolean) => void };

/** A host can always end the group order. A guest can leave it during the checkout only after a long wait. */
function LeaveButton({ cart, onPress }: LeaveProps) {
  const now = useNow();
  const isHost = useSelector(selectUserId) === cart.userId;
  const isProcessing = useSelector(selectIsGroupOrderProcessing);
  const isConfirmed = useSelector(selectIsGuestAlreadyConfirmed);
  const patience = useSelector(selectTimeToLeaveGroup) * 60_000;
  const hasWaited = now.getTime() - Date.parse(cart.updatedAt) > patience;
  if (!isHost && !(isProcessing ? hasWaited : !isConfirmed)) return null;
  return (
    <Touchable hitSlop={12} onPress={() => onPress(!isHost && isProcessing)} style={styles.button}>
      <Text title4Med RED_400>
        {translate(isHost ? 'alert.button.delete' : 'group_order.action.leave_group')}
      </Text>
    </Touchable>
  );
}

const Note = ({ text }: { readonly text: string }) => (
  <View ORANGE_50 style={styles.note}>
    <Icon name="Warning" />
    <Text captionReg GREY_800 style={styles.noteText}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  button: { marginRight: 16 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  noteText: { flexShrink: 1 },
  list: { flex: 1, backgroundColor: ColorPalette.GREY_100 },
  content: { gap: 12, padding: 16 },
});
