import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { hideModal } from '@/platform/messages/actionSheet';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { bottomSpace } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Explains an extra, for the sheet from the bottom. */
export const InfoSheet = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.sheet}>
    {children}
    <AnimatedButton text={translate('express.gotcha')} onPress={hideModal} containerStyle={styles.button} />
  </View>
);

export const FragileGoodsInfoSheet = () => (
  <InfoSheet>
    <Text body1Reg GREY_700>
      {translate('express.select_this_service_if_your_item_is_fragile')}
    </Text>
    <Breakables />
  </InfoSheet>
);

export const InsuranceInfoSheet = () => (
  <InfoSheet>
    <Text body1Reg GREY_700>
      {translate('express.insurance_covers')}
    </Text>
    <Text body1Reg GREY_700>
      {translate('express.insurance_proof')}
    </Text>
    <Breakables />
  </InfoSheet>
);

const Breakables = () => <Picture name="easy_broken_product_modal" width={120} height={120} style={styles.picture} />;

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 4, paddingHorizontal: 16, paddingBottom: 16 + bottomSpace },
  picture: { alignSelf: 'center' },
  button: { marginTop: 4 },
});
