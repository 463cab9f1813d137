import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The contact for problems with other companies' vouchers. */
export const CouponBoxSupportBox = () => (
  <View GREY_100 style={styles.box}>
    <Text title4Med GREY_900 role="heading">
      {translate('vip.coupon_box_support.title')}
    </Text>
    <Text body1Reg GREY_600>
      {translate('vip.coupon_box_support.description')}
    </Text>
    <Contact icon="Email" text={translate('vip.coupon_box_support.email')} />
    <Contact icon="Call" text={translate('vip.coupon_box_support.phone')} />
  </View>
);

const Contact = ({ icon, text }: { readonly icon: 'Email' | 'Call'; readonly text: string }) => (
  <View style={styles.contact}>
    <Icon name={icon} fill={ColorPalette.GREY_600} />
    <Text body1Med GREY_800 selectable>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderRadius: 8, borderWidth: 1, borderColor: ColorPalette.GREY_200 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
