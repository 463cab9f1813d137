import type { ComponentProps } from 'react';
import { TextInput as NativeTextInput, Platform, StyleSheet } from 'react-native';
import { ColorPalette } from './theme';
import { readTokens, type TextSwitches } from './tokens';

export type TextInputProps = ComponentProps<typeof NativeTextInput> & TextSwitches;
export type TextInputRef = NativeTextInput;

/** `<TextInput title3Reg GREY_800 value={name} onChangeText={setName} />`: a bare field; `TextField` is the labelled one. */
export function TextInput({ style, ...properties }: TextInputProps) {
  const { tokens, others } = readTokens(properties, 'color');
  return (
    <NativeTextInput
      cursorColor={ColorPalette.MINT_400}
      selectionColor={Platform.OS === 'ios' ? ColorPalette.MINT_400 : ColorPalette.SELECTED}
      placeholderTextColor={ColorPalette.GREY_400}
      {...others}
      style={[styles.input, tokens, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: { padding: 0, color: ColorPalette.BLACK, fontFamily: 'Roboto-Regular', fontSize: 14 },
});
