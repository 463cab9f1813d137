import { useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AlertText } from './AlertText';
import { Text } from './Text';
import { TextInput, type TextInputRef } from './TextInput';
import { ColorPalette } from './theme';
import { View } from './View';

type Props = {
  readonly title?: string;
  readonly value?: string;
  readonly placeholder?: string;
  readonly error?: string | null;
  readonly keyboardType?: KeyboardTypeOptions;
  readonly autoFocus?: boolean;
  readonly editable?: boolean;
  readonly multiline?: boolean;
  /** Hides the typed text, if `showMask` is on too. */
  readonly secureTextEntry?: boolean;
  readonly showMask?: boolean;
  readonly showUnderline?: boolean;
  readonly onChangeText?: (text: string) => void;
  readonly onSubmitEditing?: () => void;
  readonly onFocus?: (input: TextInputRef) => void;
  readonly textInputRef?: (input: TextInputRef) => void;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly textfieldStyle?: StyleProp<TextStyle>;
  readonly paddingH?: number;
  readonly paddingT?: number;
};

/** A labelled field with a line below, which is mint while the field is focused and red after an error. */
export function TextField({
  title,
  value = '',
  placeholder = '',
  error,
  keyboardType = 'default',
  autoFocus = true,
  editable = true,
  multiline = false,
  secureTextEntry = false,
  showMask = false,
  showUnderline = true,
  onChangeText,
  onSubmitEditing,
  onFocus,
  textInputRef,
  containerStyle,
  textfieldStyle,
  paddingH,
  paddingT,
}: Props) {
  const input = useRef<TextInputRef | null>(null);
  const [isFocused, setIsFocused] = useState(false);
  const hasError = Boolean(error) && !isFocused;

  return (
    <View style={[styles.field, { paddingHorizontal: paddingH, paddingTop: paddingT }]}>
      <Pressable accessible={false} focusable={false} onPress={() => input.current?.focus()} style={[styles.column, containerStyle]}>
        {title ? (
          <Text title5Med GREY_600 MINT_400={isFocused} RED_400={hasError} style={styles.title}>
            {title}
          </Text>
        ) : null}
        <TextInput
          GREY_800
          ref={(control) => {
            input.current = control;
            if (control) textInputRef?.(control);
          }}
          accessibilityLabel={title ?? placeholder}
          value={value}
          placeholder={placeholder}
          keyboardType={keyboardType}
          autoFocus={autoFocus}
          editable={editable}
          multiline={multiline}
          secureTextEntry={secureTextEntry && showMask}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          contextMenuHidden
          submitBehavior={multiline ? 'newline' : 'submit'}
          onChangeText={onChangeText}
          onSubmitEditing={() => onSubmitEditing?.()}
          onFocus={() => {
            setIsFocused(true);
            if (input.current) onFocus?.(input.current);
          }}
          onBlur={() => setIsFocused(false)}
          style={[styles.input, multiline && growing, textfieldStyle]}
        />
      </Pressable>
      {showUnderline && <View style={[styles.underline, hasError && styles.wrong, isFocused && styles.focused]} />}
      {error ? <AlertText captionReg RED_400 text={error} style={styles.error} /> : null}
    </View>
  );
}

/** On phones a field with several lines grows with its text; browsers need this for it. */
const growing = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  column: { paddingBottom: 5 },
  title: { marginBottom: 5 },
  input: { fontSize: 16, letterSpacing: 0.2 },
  underline: { height: 1, marginTop: 1, backgroundColor: '#d8d8d8' },
  wrong: { backgroundColor: ColorPalette.RED_400 },
  focused: { backgroundColor: ColorPalette.MINT_400 },
  error: { marginTop: 3 },
});
