import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { VipEvent } from '@/model/loyalty/promotionEvent';
import { hideModal } from '@/platform/messages/actionSheet';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { SheetButton } from './SheetButton';

/** Explains why the customer is a VIP. */
export const VizaRirInfoModal = ({ event: { assets } }: { readonly event: VipEvent }) => (
  <View>
    <NetworkImage uri={assets?.userImageUrl} default={{ image: 'best_kiv_info' }} style={styles.picture} />
    <View style={styles.content}>
      <Text title2Bold GREY_950 role="heading">
        {translate('vip.best_kiv_modal_title')}
      </Text>
      <Text body1Reg GREY_600>
        {assets?.userDescription || translate('vip.info_message')}
      </Text>
    </View>
    <SheetButton text={assets?.userAction || translate('vip.first_time_modal_button')} onPress={hideModal} />
  </View>
);

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 375 / 153 },
  content: { gap: 10, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 42 },
});
