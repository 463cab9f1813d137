import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { suggestTips } from '@/model/checkout/tip';
import { getPriceText } from '@/model/price';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useAutoFocusTextInput } from '@/ui/commons/useAutoFocusTextInput';
import { View } from '@/ui/commons/View';
import { numberWithDot } from '@/utils/number';

type Props = {
  readonly onTipChanged: (amount: number) => void;
  readonly defaultAmount?: number;
  readonly minAmount?: number;
  readonly maxAmount?: number;
};

/** Tips are whole thousands, so the customer types only how many. */
const UNIT = 1000;

/** Lets the customer type a tip, within the service's limits. */
export function CustomTipAmountSheet({ onTipChanged, defaultAmount = 0, minAmount = 1000, maxAmount = 500_000 }: Props) {
  const [entry, setEntry] = useState(defaultAmount / UNIT);
  const [minimum, maximum] = [minAmount / UNIT, maxAmount / UNIT];
  const input = useRef<TextInputRef>(null);
  useAutoFocusTextInput(input);

  const type = (text: string) => setEntry(Math.min(Number.parseInt(text.replace(/\D/g, ''), 10) || 0, maximum));
  // Android's back button closes the keyboard and takes the focus from the field, which takes it back.
  const keepFocus = process.env.EXPO_OS === 'android' ? () => input.current?.focus() : undefined;

  return (
    <View WHITE style={styles.sheet}>
      <View style={styles.box}>
        {entry > 0 && <Text style={styles.amount}>{numberWithDot(entry * UNIT)}</Text>}
        <Text GREY_400 style={styles.amount}>
          đ
        </Text>
        <TextInput
          ref={input}
          testID="tip_amount"
          accessibilityLabel={translate('rider_tip.custom_amount_modal.title')}
          value={entry > 0 ? String(entry) : ''}
          onChangeText={type}
          onBlur={keepFocus}
          keyboardType="number-pad"
          maxLength={entry > 0 && entry < maximum ? 4 : 3}
          submitBehavior="submit"
          caretHidden
          style={[StyleSheet.absoluteFill, styles.input]}
        />
        <Icon name="Delete" width={24} height={24} noPadding hitSlop={6} onPress={() => setEntry(0)} containerStyle={styles.clear} />
      </View>
      <Text captionReg GREY_600 style={styles.hint}>
        {translate('rider_tip.custom_amount_modal.desc', { min: getPriceText(minAmount), max: getPriceText(maxAmount) })}
      </Text>
      <AnimatedButton
        testID="take_tip"
        text={translate('rider_tip.custom_amount_modal.button')}
        disabled={entry === 0 || entry < minimum}
        onPress={() => onTipChanged(entry * UNIT)}
        containerStyle={styles.button}
      />
      <View style={styles.suggestions}>
        {suggestTips(entry, { minimum, maximum }).map((tip) => (
          <Touchable key={tip} GREY_150 onPress={() => setEntry(tip)} style={styles.suggestion}>
            <Text title4Med GREY_800>
              {getPriceText(tip * UNIT)}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  box: {
    width: DeviceInitialWidth * 0.61,
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingRight: 32,
    paddingLeft: 12,
    borderWidth: 2,
    borderColor: ColorPalette.MINT_400,
    borderRadius: 8,
  },
  amount: { fontFamily: 'Roboto-Bold', fontSize: 26, lineHeight: 32 },
  input: { opacity: 0 },
  clear: { position: 'absolute', right: 8, top: 15 },
  hint: { textAlign: 'center' },
  button: { alignSelf: 'stretch', height: 48 },
  suggestions: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  suggestion: { width: (DeviceInitialWidth - 56) / 3, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
});
