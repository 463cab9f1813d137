import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { PaymentDisplay } from '@/model/payment/display';
import { SectionType } from '@/model/payment/method';
import type { AddableTile } from '@/store/payment/methods';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = AddableTile & {
  readonly sectionType: SectionType;
  readonly isSelected: boolean;
  readonly onPress: (method: PaymentDisplay) => void;
};

/** A kind of card or wallet that can be added, or is added already. */
export function AddableMethodCard({ paymentMethod, isVisible, isEnabled, cardName, sectionType, isSelected, onPress }: Props) {
  if (!isVisible || !paymentMethod) return null;
  const isFaded = !isEnabled && sectionType === SectionType.CARD;
  return (
    <DataTouchable
      role="radio"
      aria-checked={isSelected}
      data={paymentMethod}
      disabled={!isEnabled}
      onPress={onPress}
      style={[styles.tile, isSelected && styles.selected, isFaded && styles.faded]}
    >
      <Icon name={paymentMethod.icon as IconName} width={44} height={44} />
      <IntroducedText
        title4Med
        GREY_950
        numberOfLines={1}
        ellipsizeMode="head"
        intro={cardName && paymentMethod.title}
        text={cardName || paymentMethod.title}
      />
      {!isEnabled && !isFaded && (
        <View MINT_400 style={styles.mark}>
          <Text captionReg WHITE>
            {translate('add_payment.method_added')}
          </Text>
        </View>
      )}
    </DataTouchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: (DeviceInitialWidth - 48) / 2,
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 20,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_200,
    borderRadius: 8,
    backgroundColor: ColorPalette.WHITE,
  },
  selected: { borderColor: ColorPalette.MINT_400 },
  faded: { opacity: 0.4 },
  mark: { position: 'absolute', top: -1, right: -1, paddingHorizontal: 8, paddingVertical: 2, borderTopRightRadius: 8, borderBottomLeftRadius: 8 },
});
