import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { GroupCart } from '@/model/groupOrder/groupCart';
import { hideModal } from '@/platform/messages/actionSheet';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { copyInvitation, shareInvitation } from './invitation';

/** Opens as soon as a group order is created. */
export const GroupOrderInvitationSheet = ({ cart }: { readonly cart: GroupCart }) => (
  <View WHITE>
    <Picture name="group_order_bg" fit="cover" height={140} />
    <Icon
      name="CloseBold"
      width={28}
      height={28}
      noPadding
      hitSlop={16}
      accessibilityLabel={translate('alert.button.close')}
      onPress={hideModal}
      containerStyle={styles.close}
    />
    <View style={styles.content}>
      <Text title2Bold GREY_950 role="heading" style={styles.text}>
        {translate('group_order.invitation_modal.title')}
      </Text>
      <Text title4Reg GREY_600 style={styles.text}>
        {translate('group_order.invitation_modal.desc')}
      </Text>
      <Touchable WHITE onPress={() => copyInvitation(cart)} style={[styles.button, styles.copy]}>
        <Icon name="Linking" width={26} height={26} />
        <Text title3Med MINT_500>
          {translate('group_order.invitation_modal.button_copy')}
        </Text>
      </Touchable>
      <Touchable MINT_400 onPress={() => shareInvitation(cart)} style={styles.button}>
        <Text title3Med WHITE>
          {translate('group_order.invitation_modal.button_share')}
        </Text>
      </Touchable>
    </View>
  </View>
);

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 16, left: 16 },
  content: { padding: 16, paddingBottom: 32, gap: 8 },
  text: { textAlign: 'center' },
  button: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, borderRadius: 8 },
  copy: { marginTop: 16, borderWidth: 1, borderColor: ColorPalette.MINT_500 },
});
