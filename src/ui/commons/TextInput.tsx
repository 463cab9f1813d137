import type { Ref } from 'react';
import { type TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { LONGEST_NOTE } from '@/model/note';
import { isIOS } from '@/utils/system';
import { PlainTextInput } from './PlainTextInput';
import { ColorPalette } from './theme';
import { readTokens, type TextSwitches } from './tokens';

export type TextInputRef = NativeTextInput;

type Props = TextInputProps & TextSwitches & { readonly ref?: Ref<TextInputRef> };

/** `<TextInput title3Reg GREY_800 value={name} onChangeText={setName} />`: a bare field; `TextField` is the labelled one. */
export function TextInput({ style, maxLength = LONGEST_NOTE, ...properties }: Props) {
  const { tokens, others } = readTokens(properties, 'color');
  return (
    <PlainTextInput
      maxLength={maxLength}
      accessibilityLabel={others.placeholder}
      cursorColor={ColorPalette.MINT_400}
      selectionColor={isIOS ? ColorPalette.MINT_400 : ColorPalette.SELECTED}
      placeholderTextColor={ColorPalette.GREY_400}
      // Browsers use this instead of `submitBehavior`.
      blurOnSubmit={others.submitBehavior && others.submitBehavior === 'blurAndSubmit'}
      {...others}
      style={[styles.input, tokens, style]}
    />
  );
}

const styles = StyleSheet.create({
  // By default a browser's field is at least twenty letters wide.
  input: { minWidth: 0, padding: 0, color: ColorPalette.BLACK, fontFamily: 'Roboto-Regular', fontSize: 14 },
});
