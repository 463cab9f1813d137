import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectCancelReason, selectPickupCancelReason } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { putCancelReason } from '@/store/order/actions';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Icon } from '@/ui/commons/Icon';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { TextCounter } from '@/ui/commons/TextCounter';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';

const OTHERS = 'OTHERS';
const LONGEST = 150;

/** Asks why an order was cancelled. Nobody has to say. */
export function CancelReasonScreen() {
  const { orderId, deliveryType } = useRouteParams<'CancelReasonScreen'>();
  const dispatch = useDispatch();
  const reasons = useSelector(deliveryType === 'SELF_PICKUP' ? selectPickupCancelReason : selectCancelReason) ?? [];
  const [chosenId, setChosenId] = useState<string>();
  const [text, setText] = useState('');

  const chosen = reasons.find(({ id }) => id === chosenId);
  const reason = chosenId === OTHERS ? text.trim() : chosen?.message;
  const choose = (id: string) => {
    setChosenId(id);
    if (id !== OTHERS) setText('');
  };
  const send = () => {
    if (!reason) return;
    dispatch(putCancelReason({ orderId, reason }));
    NavigationService.back();
  };

  return (
    <Screen title={translate('title.cancel_reason')} leave="Close" isSheet={false}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.reasons}>
        <View role="radiogroup">
          {reasons.map(({ id, message }) => (
            <View key={id}>
              <ReasonRow message={message} isChosen={id === chosenId} onPress={() => choose(id)} />
              {id === OTHERS && <OwnReason text={text} isChosen={id === chosenId} onChange={setText} onPress={() => choose(id)} />}
            </View>
          ))}
        </View>
      </ScrollView>
      <ButtonArea>
        <AnimatedButton text={translate('cancel_order_button')} disabled={!reason} defaultBackgroundColor={ColorPalette.RED_400} onPress={send} />
      </ButtonArea>
    </Screen>
  );
}

type RowProps = { readonly message: string; readonly isChosen: boolean; readonly onPress: () => void };

const ReasonRow = ({ message, isChosen, onPress }: RowProps) => (
  <Touchable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    <Icon name={isChosen ? 'RadioBoxSelected' : 'RadioBoxUnselected'} width={24} height={24} />
    <Text title3Med={isChosen} GREY_950={isChosen} title3Reg={!isChosen} GREY_600={!isChosen} style={styles.message}>
      {message}
    </Text>
  </Touchable>
);

type OwnReasonProps = { readonly text: string; readonly isChosen: boolean; readonly onChange: (text: string) => void; readonly onPress: () => void };

/** One's own words, under the reason that stands for all others. */
function OwnReason({ text, isChosen, onChange, onPress }: OwnReasonProps) {
  const input = useRef<TextInputRef>(null);
  useEffect(() => {
    if (isChosen) input.current?.focus();
    else input.current?.blur();
  }, [isChosen]);
  return (
    <View style={styles.own}>
      <TextInput
        title3Reg
        GREY_800
        ref={input}
        value={text}
        maxLength={LONGEST}
        placeholder={translate('placeholder.order_cancel_reason')}
        accessibilityLabel={translate('placeholder.order_cancel_reason')}
        returnKeyType="done"
        onFocus={onPress}
        onChangeText={onChange}
        style={styles.input}
      />
      <TextCounter count={text.trim().length} max={LONGEST} />
    </View>
  );
}

const styles = StyleSheet.create({
  reasons: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  message: { flex: 1 },
  own: { marginLeft: 36, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_300 },
  input: { height: 44, paddingRight: 56 },
});
