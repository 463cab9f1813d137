import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { findMember, type GroupCart, GroupCartStatus } from '@/model/groupOrder/groupCart';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { shareInvitation } from './invitation';
import { MemberAvatar } from './MemberAvatar';

/** With more members the last circle shows the number of the others. */
const MOST_AVATARS = 5;

/** The customer's group order on the merchant's page: its members, and a button to all dishes. */
export function GroupOrderInfo({ cart, isHost }: { readonly cart: GroupCart; readonly isHost: boolean }) {
  const members = cart.groupUserDish;
  const hasMore = members.length > MOST_AVATARS;
  const host = findMember(cart, cart.userId)?.name ?? '';
  return (
    <View WHITE style={styles.card}>
      <View style={styles.content}>
        <Text title4Med GREY_950 numberOfLines={1}>
          {isHost ? translate('group_order.your_group_order') : translate('group_order.group_order_of', { host })}
        </Text>
        <View style={styles.members}>
          {members.slice(0, hasMore ? MOST_AVATARS - 1 : MOST_AVATARS).map(({ userId, name }, index) => (
            <MemberAvatar key={userId} name={name} style={[styles.avatar, index > 0 && styles.overlap]} />
          ))}
          {hasMore && <MemberAvatar name="" specialName="..." style={[styles.avatar, styles.overlap]} />}
          {cart.status !== GroupCartStatus.PROCESSING && (
            <Touchable hitSlop={8} onPress={() => shareInvitation(cart)} style={styles.invite}>
              <Text captionMed MINT_500>
                {translate('group_order.button_invite')}
              </Text>
            </Touchable>
          )}
        </View>
      </View>
      <Icon
        name="Arrow"
        width={24}
        height={24}
        fill={ColorPalette.MINT_500}
        noPadding
        hitSlop={16}
        accessibilityLabel={translate('group_order.button_view')}
        onPress={() => NavigationService.navigate('GroupOrderReview')}
        containerStyle={styles.arrow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...Shadows.type2,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    marginBottom: 12,
    paddingVertical: 12,
    paddingLeft: 16,
    borderWidth: 1.5,
    borderColor: ColorPalette.BLACK_BORDER_RGB,
    borderRadius: 8,
  },
  content: { flex: 1, gap: 8 },
  members: { flexDirection: 'row', alignItems: 'center' },
  avatar: { boxSizing: 'content-box', borderWidth: 2, borderColor: ColorPalette.WHITE },
  overlap: { marginLeft: -6 },
  invite: { marginLeft: 8, paddingHorizontal: 12, paddingVertical: 5, borderWidth: 1, borderColor: ColorPalette.MINT_500, borderRadius: 16 },
  arrow: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', marginRight: 4 },
});
