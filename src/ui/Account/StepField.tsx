import { type ReactNode, useRef } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { type Failure, getFailureText } from '@/model/errors';
import { Icon } from '@/ui/commons/Icon';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { useAutoFocusTextInput } from '@/ui/commons/useAutoFocusTextInput';
import { View } from '@/ui/commons/View';
import { Reason } from './Reason';

type Props = TextInputProps & {
  readonly value: string;
  readonly placeholder: string;
  readonly onChangeText: (text: string) => void;
  readonly error: Failure | null;
  /** Stands before the text. */
  readonly prefix?: ReactNode;
  /** Stands behind it, after the cross that empties the field. */
  readonly suffix?: ReactNode;
};

/** The field of a step, with what is wrong with its text below it. */
export function StepField({ value, placeholder, onChangeText, error, prefix, suffix, autoFocus = true, ...properties }: Props) {
  const input = useRef<TextInputRef>(null);
  useAutoFocusTextInput(input, autoFocus);
  const isWrong = getFailureText(error) !== undefined;
  const clear = () => {
    onChangeText('');
    input.current?.focus();
  };

  return (
    <>
      <View style={[styles.frame, isWrong && styles.wrong]}>
        {prefix}
        <TextInput
          GREY_800
          ref={input}
          value={value}
          placeholder={placeholder}
          onChangeText={onChangeText}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          selectTextOnFocus
          blurOnSubmit={false}
          {...properties}
          style={styles.input}
        />
        {value.trim() !== '' && <Icon name="CloseInCircle" fill={ColorPalette.GREY_300} hitSlop={14} noPadding testID="clear" onPress={clear} />}
        {suffix}
      </View>
      <Reason of={error} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 24,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: ColorPalette.MINT_400,
  },
  wrong: { borderColor: ColorPalette.RED_800 },
  input: { flex: 1, height: '100%', fontSize: 17, letterSpacing: 0.2 },
});
