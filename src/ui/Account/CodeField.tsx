import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type Failure, getFailureText } from '@/model/errors';
import { setOtp } from '@/store/account/actions';
import { useDispatch } from '@/store/hooks';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { useAutoFocusTextInput } from '@/ui/commons/useAutoFocusTextInput';
import { View } from '@/ui/commons/View';
import { Reason } from './Reason';

export const CODE_LENGTH = 6;
const cells = Array.from({ length: CODE_LENGTH }, (_, position) => position);

type Props = { readonly code: string; readonly error: Failure | null; readonly onFilled: () => void };

/**
 * Six cells, one for each digit. A single invisible field above them takes what is typed, pasted or filled in by the phone.
 */
export function CodeField({ code, error, onFilled }: Props) {
  const dispatch = useDispatch();
  const input = useRef<TextInputRef>(null);
  const [isFocused, setIsFocused] = useState(false);
  useAutoFocusTextInput(input);
  const isWrong = getFailureText(error) !== undefined;

  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    const added = digits.startsWith(code) ? digits.slice(code.length) : digits;
    // Six digits at once are a pasted code. After a wrong code, the next digit starts a new one.
    const isNew = added.length >= CODE_LENGTH || (isWrong && digits.length > CODE_LENGTH);
    const changed = (isNew ? added : digits).slice(0, CODE_LENGTH);
    if (changed === code) return;
    dispatch(setOtp(changed));
    submit(changed);
  };
  const submit = (filled: string) => filled.length === CODE_LENGTH && onFilled();

  return (
    <>
      <View style={styles.row}>
        {cells.map((position) => {
          const isNext = isFocused && position === Math.min(code.length, CODE_LENGTH - 1);
          return (
            <View key={position} WHITE style={[styles.cell, isNext && styles.next, isWrong && styles.wrong]}>
              <Text GREY_800 style={styles.digit}>
                {code[position]}
              </Text>
            </View>
          );
        })}
        <TextInput
          TRANSPARENT
          ref={input}
          value={code}
          accessibilityLabel={translate('verify.code_input')}
          onChangeText={change}
          onSubmitEditing={() => submit(code)}
          blurOnSubmit={false}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          caretHidden
          selectionColor={ColorPalette.TRANSPARENT}
          style={styles.input}
        />
      </View>
      <Reason of={error} />
    </>
  );
}

const SIDE = Math.min(DeviceInitialWidth / 8, 48);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', height: SIDE, maxWidth: 8 * SIDE, marginTop: 31 },
  cell: { width: SIDE, alignItems: 'center', justifyContent: 'center', borderWidth: 1.5, borderRadius: 8, borderColor: ColorPalette.GREY_300 },
  next: { borderColor: ColorPalette.MINT_400 },
  wrong: { borderColor: ColorPalette.RED_300 },
  digit: { fontFamily: 'Roboto-Medium', fontSize: 20 },
  // The text is almost invisible and left of the cells, so that a touch always puts the cursor at its end.
  input: { ...StyleSheet.absoluteFill, left: -8, fontSize: 16, letterSpacing: -8, lineHeight: SIDE },
});
