import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import type { ExpressDeliveryOption } from '@/model/express/booking';
import { getPriceText } from '@/model/price';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly item: ExpressDeliveryOption; readonly isChosen: boolean; readonly onChoose: (item: ExpressDeliveryOption) => void };

export function DeliveryOptionItem({ item, isChosen, onChoose }: Props) {
  const { id, icon, name, description, weightDescription, deliveryFee, available = false } = item;
  return (
    <Touchable
      WHITE
      MINT_50={isChosen}
      testID={`delivery_type_${id}`}
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={!available}
      onPress={() => onChoose(item)}
      style={[styles.card, isChosen && styles.chosen, !available && styles.unavailable]}
    >
      <NetworkImage uri={icon} resizeMode="contain" default={{ svg: { name: 'Scooter', width: 32, height: 32 } }} style={styles.icon} />
      <View style={styles.words}>
        <View style={styles.first}>
          <Text title4Med GREY_950 numberOfLines={1} style={styles.name}>
            {getOwnText(name)}
          </Text>
          <Text title4Med GREY_950>
            {available ? getPriceText(deliveryFee) : '-'}
          </Text>
        </View>
        <Text captionReg GREY_700 numberOfLines={2}>
          {available ? getOwnText(description) : translate('express.not_available_for_this_delivery_distance')}
        </Text>
        {available && (
          <Text captionReg GREY_600 numberOfLines={1}>
            {getOwnText(weightDescription)}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 94,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_200,
    borderRadius: 8,
  },
  chosen: { borderColor: ColorPalette.MINT_500 },
  unavailable: { opacity: 0.5 },
  icon: { width: 44, height: 44 },
  words: { flex: 1, gap: 2 },
  first: { flexDirection: 'row', gap: 8 },
  name: { flex: 1 },
});
