import { Pressable, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getDistanceText } from '@/utils/number';
import { capitalizeWords } from '@/utils/text';
import { MerchantOpeningStatus } from './MerchantOpeningStatus';
import { PartnerLabel } from './PartnerLabel';

const BUTTON_SIZE = 32;

/** The merchant's name, distance and address. Pressing it opens the address and opening hours. */
export function MerchantInfoCard({ merchant }: { readonly merchant: MerchantRecord }) {
  const { id, name, isPartner, deliveryDistance, address } = merchant;
  // Without a delivery address the distance is unknown.
  const distance = deliveryDistance ? getDistanceText(deliveryDistance) : '';
  const whereabouts = (distance && ' ∙\u00a0') + capitalizeWords(address);
  const open = () => NavigationService.navigate('MerchantInformation', { merchantId: id });
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={open}>
      <View WHITE style={styles.card}>
        {isPartner && <PartnerLabel />}
        <Text title1Bold GREY_950 role="heading" selectable numberOfLines={3} style={styles.text} testID={name}>
          {name}
        </Text>
        <Text captionReg GREY_600 numberOfLines={1} style={[styles.text, styles.whereabouts]} testID={distance + whereabouts}>
          <Text captionMed GREY_600>
            {distance}
          </Text>
          {whereabouts}
        </Text>
        <MerchantOpeningStatus merchant={merchant} />
      </View>
      <Touchable WHITE hitSlop={6} accessibilityLabel={translate('title.merchant_information')} onPress={open} style={styles.button}>
        <Icon name="Info" width={21} height={21} fill={ColorPalette.GREY_950} />
      </Touchable>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...Shadows.black04, gap: 8, marginHorizontal: 16, marginBottom: 12, paddingVertical: 16, borderRadius: 8 },
  // Browsers put the "..." of a cut line after it, into the padding.
  text: { textAlign: 'center', paddingHorizontal: 16 },
  whereabouts: { marginHorizontal: 16 },
  button: {
    ...Shadows.type2,
    position: 'absolute',
    top: -BUTTON_SIZE / 2,
    right: 24,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON_SIZE / 2,
  },
});
