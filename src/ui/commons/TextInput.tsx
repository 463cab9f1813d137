import type { Ref } from 'react';
import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { isIOS } from '@/utils/system';
import { ColorPalette } from './theme';
import { readTokens, type TextSwitches } from './tokens';

export type TextInputRef = NativeTextInput;

type Props = TextInputProps & TextSwitches & { readonly ref?: Ref<TextInputRef> };

/** `<TextInput title3Reg GREY_800 value={name} onChangeText={setName} />`: a bare field; `TextField` is the labelled one. */
export function TextInput({ style, ...properties }: Props) {
  const { tokens, others } = readTokens(properties, 'color');
  return (
    <NativeTextInput
      cursorColor={ColorPalette.MINT_400}
      selectionColor={isIOS ? ColorPalette.MINT_400 : ColorPalette.SELECTED}
      placeholderTextColor={ColorPalette.GREY_400}
      // A browser asks this in place of `submitBehavior`.
      blurOnSubmit={others.submitBehavior && others.submitBehavior === 'blurAndSubmit'}
      {...others}
      style={[styles.input, tokens, style]}
    />
  );
}

const styles = StyleSheet.create({
  // A browser's field keeps room for twenty letters unless it is told to shrink.
  input: { minWidth: 0, padding: 0, color: ColorPalette.BLACK, fontFamily: 'Roboto-Regular', fontSize: 14 },
});
