import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { hideModal } from '@/platform/messages/actionSheet';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { CouponSum } from './CouponSum';
import { SheetButton } from './SheetButton';

/** What a new VIP can do in the hub. */
export const VizaRirFirstTimeModal = ({ numberOfCoupon = 0 }: { readonly numberOfCoupon?: number }) => (
  <View>
    <View style={styles.content}>
      <CouponSum count={numberOfCoupon} />
      <Text title2Bold GREY_950 role="heading" style={styles.centred}>
        {translate('vip.vizarir_firsttime_modal_title', { number: numberOfCoupon })}
      </Text>
      <Text body1Reg GREY_600 style={styles.centred}>
        {translate('vip.first_time_message', { number: numberOfCoupon })}
      </Text>
    </View>
    <SheetButton text={translate('vip.first_time_modal_button')} onPress={hideModal} />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 12, paddingHorizontal: 24, paddingBottom: 28 },
  centred: { textAlign: 'center' },
});
