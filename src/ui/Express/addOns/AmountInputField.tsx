import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { keepCursor } from '@/ui/commons/keepCursor';
import { Text } from '@/ui/commons/Text';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { useAutoFocusTextInput } from '@/ui/commons/useAutoFocusTextInput';
import { FieldBox } from '@/ui/Express/FieldBox';
import { numberWithDot } from '@/utils/number';

type Props = {
  readonly title: string;
  readonly placeholder: string;
  readonly initialValue?: number;
  readonly isWrong: boolean;
  /** Undefined for an empty field. */
  readonly onValueChange: (amount: number | undefined) => void;
};

/** Eight digits with their dots. */
const LONGEST = 10;

/** A field for an amount in đồng, which adds dots between the thousands. */
export function AmountInputField({ title, placeholder, initialValue, isWrong, onValueChange }: Props) {
  const input = useRef<TextInputRef>(null);
  const [text, setText] = useState(() => (initialValue ? numberWithDot(initialValue) : ''));
  useAutoFocusTextInput(input);
  const isEmpty = text === '' || text === '0';

  function type(typed: string) {
    const digits = typed.replace(/\D/g, '');
    setText(digits && numberWithDot(Number(digits)));
    keepCursor(input.current);
    onValueChange(Number(digits) || undefined);
  }
  return (
    <FieldBox label={title} state={isWrong ? 'wrong' : isEmpty ? 'empty' : 'active'} onPress={() => input.current?.focus()}>
      <TextInput
        title3Reg
        GREY_950
        ref={input}
        testID="amount_input"
        accessibilityLabel={title}
        value={text}
        placeholder={placeholder}
        keyboardType="number-pad"
        returnKeyType="done"
        maxLength={LONGEST}
        onChangeText={type}
        style={styles.input}
      />
      {text !== '' && (
        <>
          <Text title3Reg GREY_600>
            đ
          </Text>
          <Icon name="CloseInCircle" width={18} height={18} noPadding hitSlop={12} onPress={() => type('')} />
        </>
      )}
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, height: 46 },
});
