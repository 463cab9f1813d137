import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { showModal } from '@/platform/messages/actionSheet';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { DSTypography, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import type { Hub } from '@/ui/VizaRir/hub';
import { PartnerCouponTutorialSheet } from './PartnerCouponTutorialSheet';

const options = { hiddenNavigationBar: true, gestureEnabled: false, scrollsItself: true };

/** Opens the explanation of partners' coupons. */
export const VizaRirLearnMore = (hub: Hub) => (
  <View WHITE style={styles.card}>
    <View style={styles.words}>
      <Text title4Med GREY_900>
        {translate('vip.learn_more_description')}
      </Text>
      <AnimatedButton
        text={translate('vip.learn_more')}
        onPress={() => showModal(<PartnerCouponTutorialSheet {...hub} />, options)}
        containerStyle={styles.button}
        style={styles.buttonContent}
        textStyle={DSTypography.title5Med}
      />
    </View>
    <Picture name="best_kiv_learn_more" width={156} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...Shadows.type2,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    marginBottom: 24,
    paddingLeft: 16,
    borderRadius: 12,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 10, paddingVertical: 12 },
  button: { width: 105, height: 32 },
  buttonContent: { flex: 1, paddingHorizontal: 4, paddingVertical: 0 },
});
