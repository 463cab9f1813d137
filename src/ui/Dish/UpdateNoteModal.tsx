import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { IMerchantType } from '@/model/merchant/merchant';
import { endNote } from '@/navigation/editNote';
import { NavigationService } from '@/navigation/NavigationService';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { useAutoFocusTextInput } from '@/ui/commons/useAutoFocusTextInput';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';

/** The editor for the note to the merchant, for a dish or for the whole order. */
export function UpdateNoteModal() {
  const { memo = '', merchantType, noteId } = useRouteParams<'UpdateMemo'>();
  const [text, setText] = useState(memo);
  const input = useRef<TextInputRef>(null);
  useAutoFocusTextInput(input);
  useOnLeave(endNote, noteId);

  function confirm() {
    endNote(noteId, text.trim());
    NavigationService.back();
  }

  return (
    <Screen title={translate('title.order_note')} leave="Close" hasLine={false}>
      <TextInput
        ref={input}
        title3Reg
        GREY_900
        testID="note"
        accessibilityLabel={translate('title.order_note')}
        value={text}
        onChangeText={setText}
        placeholder={translate('placeholder.order_note')}
        multiline
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        style={styles.input}
      />
      <ButtonArea>
        <MerchantNoteHint merchantType={merchantType} />
        <AnimatedButton testID="confirm_button" text={translate('add_button')} disabled={text === '' && memo === ''} onPress={confirm} />
      </ButtonArea>
    </Screen>
  );
}

const hints: { readonly [type in IMerchantType]?: 'merchant_note_to_user.food' | 'merchant_note_to_user.mart' } = {
  [IMerchantType.MERCHANT]: 'merchant_note_to_user.food',
  [IMerchantType.KITCHEN]: 'merchant_note_to_user.food',
  [IMerchantType.MART]: 'merchant_note_to_user.mart',
  [IMerchantType.KESSA_MARKET]: 'merchant_note_to_user.mart',
  [IMerchantType.KVS]: 'merchant_note_to_user.mart',
};

/** Warns that the merchant may not be able to do everything. */
function MerchantNoteHint({ merchantType = IMerchantType.UNKNOWN }: { readonly merchantType?: IMerchantType }) {
  const hint = hints[merchantType];
  return hint ? (
    <Text captionReg GREY_600>
      {translate(hint)}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  input: { flex: 1, minHeight: 100, padding: 16, textAlignVertical: 'top' },
});
