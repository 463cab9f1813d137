import { type RefObject, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly input: RefObject<TextInputRef | null>; readonly onApply: (code: string) => void };

export function CouponInput({ input, onApply }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const [text, setText] = useState('');
  const code = text.trim();
  const apply = () => code && onApply(code);
  return (
    <View style={styles.row}>
      <View style={[styles.field, isFocused && styles.focused]}>
        <TextInput
          title3Reg
          GREY_900
          ref={input}
          value={text}
          placeholder={translate('placeholder.coupon_code')}
          autoCorrect={false}
          autoCapitalize="none"
          spellCheck={false}
          returnKeyType="done"
          onChangeText={setText}
          onSubmitEditing={apply}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.input}
        />
        {text !== '' && (
          <Icon name="CloseInCircle" width={18} height={18} fill={ColorPalette.GREY_400} noPadding hitSlop={12} onPress={() => setText('')} />
        )}
      </View>
      <Touchable MINT_400 GREY_300={!code} disabled={!code} onPress={apply} style={styles.button}>
        <Text title4Med WHITE numberOfLines={1}>
          {translate('button.apply')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  field: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_300,
  },
  focused: { borderColor: ColorPalette.MINT_400 },
  input: { flex: 1, height: '100%' },
  button: { minWidth: 88, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, borderRadius: 8 },
});
