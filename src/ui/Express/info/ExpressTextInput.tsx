import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { MAXIMUM_INPUT_LENGTH } from '@/model/express/form';
import { Icon } from '@/ui/commons/Icon';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { FieldBox } from '@/ui/Express/FieldBox';

type Props = Pick<
  TextInputProps,
  'placeholder' | 'keyboardType' | 'maxLength' | 'contextMenuHidden' | 'autoCapitalize' | 'returnKeyType' | 'onSubmitEditing' | 'testID'
> & {
  readonly ref?: Ref<{ focus: () => void }>;
  readonly label?: string;
  readonly isRequired?: boolean;
  readonly value: string;
  /** Why the value isn't accepted. */
  readonly error?: string;
  readonly onChangeText: (text: string) => void;
};

export function ExpressTextInput({ ref, label, isRequired = true, value, error, onChangeText, ...input }: Props) {
  const field = useRef<TextInputRef>(null);
  const [isFocused, setIsFocused] = useState(false);
  const focus = () => field.current?.focus();
  useImperativeHandle(ref, () => ({ focus }));
  const state = error ? 'wrong' : isFocused ? 'active' : value === '' ? 'empty' : 'filled';
  return (
    <FieldBox label={label} isRequired={isRequired} state={state} error={error} onPress={focus}>
      <TextInput
        title4Reg
        GREY_950
        ref={field}
        accessibilityLabel={label ?? input.placeholder}
        value={value}
        maxLength={MAXIMUM_INPUT_LENGTH}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        spellCheck={false}
        contextMenuHidden
        returnKeyType="done"
        {...input}
        onChangeText={onChangeText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.input}
      />
      {value !== '' && (isFocused || error) && (
        <Icon
          name="CloseInCircle"
          width={18}
          height={18}
          fill={ColorPalette.GREY_400}
          noPadding
          hitSlop={12}
          onPress={() => {
            onChangeText('');
            focus();
          }}
        />
      )}
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, height: 46 },
});
