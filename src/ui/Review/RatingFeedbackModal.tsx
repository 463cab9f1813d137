import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch, useSelector } from '@/store/hooks';
import { changeMerchantRating, changeRiderRating } from '@/store/review/actions';
import { selectMerchantForm, selectRiderForm } from '@/store/review/reviewFormState';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { useAutoFocusTextInput } from '@/ui/commons/useAutoFocusTextInput';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';

const LONGEST = 300;

const subjects = {
  rider: { select: selectRiderForm, change: changeRiderRating, hint: 'rider_rating.feedback.placeholder' },
  merchant: { select: selectMerchantForm, change: changeMerchantRating, hint: 'merchant_rating.feedback.placeholder' },
} as const;

/** The customer's comment on a rider or merchant. Each letter is kept with the rating, whichever way the screen is closed. */
export function RatingFeedbackModal() {
  const { orderId, subject } = useRouteParams<'RatingFeedback'>();
  const { select, change, hint } = subjects[subject];
  const dispatch = useDispatch();
  const note = useSelector((state) => select(state, orderId)?.note) ?? '';
  const input = useRef<TextInputRef>(null);
  useAutoFocusTextInput(input);

  const write = (text: string) => void dispatch(change({ orderId, changes: { note: text } }));
  const trim = useEffectEvent(() => write(note.trim()));
  useEffect(() => () => trim(), []);

  // Counts an emoji as one character, although its string length is 2.
  const characters = [...note];
  return (
    <Screen title={translate('merchant_rating.feedback.title')} hasLine={false}>
      <View style={styles.body}>
        <TextInput
          ref={input}
          title3Reg
          GREY_900
          value={note}
          // An emoji counts as two here.
          maxLength={2 * LONGEST}
          onChangeText={(next) => write([...next].slice(0, LONGEST).join(''))}
          placeholder={translate(hint)}
          accessibilityLabel={translate('merchant_rating.feedback.title')}
          multiline
          autoCapitalize="sentences"
          autoCorrect={false}
          spellCheck={false}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          onSubmitEditing={NavigationService.back}
          style={styles.input}
        />
        <Text captionReg GREY_500 style={styles.count}>
          {characters.length}/{LONGEST}
        </Text>
      </View>
      <ButtonArea>
        <AnimatedButton text={translate('merchant_rating.feedback.button')} disabled={!note.trim()} onPress={NavigationService.back} />
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, padding: 16 },
  input: {
    flexShrink: 1,
    minHeight: 120,
    paddingBottom: 8,
    textAlignVertical: 'top',
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.MINT_400,
  },
  count: { marginTop: 8, textAlign: 'right' },
});
