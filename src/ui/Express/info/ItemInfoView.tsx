import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import type { Choice } from '@/model/app/serverConfigs';
import { selectExpressConfigs } from '@/store/app/configs';
import { canCarry, selectDeliveryType } from '@/store/express/express';
import { useSelector } from '@/store/hooks';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { ExpressTextInput } from './ExpressTextInput';
import { InfoSection } from './InfoSection';
import type { DeliveryInfo } from './useDeliveryInfo';

type Props = {
  readonly info: DeliveryInfo;
  readonly isOther: boolean;
  readonly isOpenAtFirst: boolean;
  readonly onChange: (changes: Partial<DeliveryInfo>) => void;
  readonly onOpen: () => void;
};

/** The kind and the weight of the parcel. */
export function ItemInfoView({ info, isOther, isOpenAtFirst, onChange, onOpen }: Props) {
  const { type, typeNote, weight } = info;
  const { packageTypes = [], packageWeightOptions = [] } = useSelector(selectExpressConfigs);
  const deliveryType = useSelector(selectDeliveryType);
  const hint = getOwnText(deliveryType?.weightDescription);
  const kind = isOther ? typeNote : type?.message;
  const summary = (
    <Text captionReg GREY_600 MINT_500={!weight || !type} numberOfLines={1}>
      {weight && type ? `${weight.message} • ${kind}` : translate('express.add_item_information')}
    </Text>
  );
  return (
    <InfoSection title={translate('express.item')} testID="item_section" isOpenAtFirst={isOpenAtFirst} summary={summary} onOpen={onOpen}>
      {hint ? (
        <Text captionReg GREY_600>
          {hint}
        </Text>
      ) : null}
      <Choices label={translate('express.weight')}>
        {packageWeightOptions.map((option) => (
          <Chip
            key={option.id}
            option={option}
            isChosen={option.id === weight?.id}
            disabled={!canCarry(deliveryType, option)}
            onPress={() => onChange({ weight: option })}
          />
        ))}
      </Choices>
      <Choices label={translate('express.type')}>
        {packageTypes.map((option) => (
          <Chip key={option.id} option={option} isChosen={option.id === type?.id} onPress={() => onChange({ type: option })} />
        ))}
      </Choices>
      {isOther && (
        <ExpressTextInput
          testID="item_type_note"
          isRequired={false}
          placeholder={translate('express.enter_item_type')}
          value={typeNote}
          onChangeText={(text) => onChange({ typeNote: text })}
        />
      )}
    </InfoSection>
  );
}

const Choices = ({ label, children }: { readonly label: string; readonly children: ReactNode }) => (
  <View role="radiogroup" aria-label={label} style={styles.choices}>
    <Text captionReg GREY_600>
      {label}
      <Text captionReg RED_500>
        {' *'}
      </Text>
    </Text>
    <View style={styles.chips}>{children}</View>
  </View>
);

type ChipProps = { readonly option: Choice; readonly isChosen: boolean; readonly disabled?: boolean; readonly onPress: () => void };

const Chip = ({ option: { id, message, imgUrl }, isChosen, disabled = false, onPress }: ChipProps) => (
  <Touchable
    GREY_100
    MINT_50={isChosen}
    testID={`choice_${id}`}
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={disabled}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen, disabled && styles.disabled]}
  >
    {imgUrl ? <Image source={imgUrl} contentFit="contain" style={styles.picture} /> : null}
    <Text title4Reg GREY_800 MINT_600={isChosen} numberOfLines={1}>
      {message}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  choices: { gap: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_100,
    borderRadius: 20,
  },
  chosen: { borderColor: ColorPalette.MINT_500 },
  disabled: { opacity: 0.5 },
  picture: { width: 20, height: 20 },
});
