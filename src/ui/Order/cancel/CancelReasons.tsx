import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Choice } from '@/model/app/serverConfigs';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { TextCounter } from '@/ui/commons/TextCounter';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The chosen reason, and the typed text for "other reasons". */
export function useCancelReason(othersId: string) {
  const [chosenId, setChosenId] = useState<string>();
  const [text, setText] = useState('');
  const choose = (id: string) => {
    setChosenId(id);
    if (id !== othersId) setText('');
  };
  return { othersId, chosenId, choose, text, setText, ownReason: chosenId === othersId ? text.trim() : undefined };
}

type Props = ReturnType<typeof useCancelReason> & {
  readonly reasons: readonly Choice[];
  /** The limit for the typed text. */
  readonly maxLength: number;
};

export const CancelReasons = ({ reasons, maxLength, othersId, chosenId, choose, text, setText }: Props) => (
  <View role="radiogroup">
    {reasons.map(({ id, message }) => (
      <View key={id}>
        <ReasonRow message={message} isChosen={id === chosenId} onPress={() => choose(id)} />
        {id === othersId && <OwnReason text={text} maxLength={maxLength} isChosen={id === chosenId} onChange={setText} onPress={() => choose(id)} />}
      </View>
    ))}
  </View>
);

type RowProps = { readonly message: string; readonly isChosen: boolean; readonly onPress: () => void };

const ReasonRow = ({ message, isChosen, onPress }: RowProps) => (
  <Touchable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    <Icon name={isChosen ? 'RadioBoxSelected' : 'RadioBoxUnselected'} width={24} height={24} />
    <Text title3Med={isChosen} GREY_950={isChosen} title3Reg={!isChosen} GREY_600={!isChosen} style={styles.message}>
      {message}
    </Text>
  </Touchable>
);

type OwnReasonProps = Pick<RowProps, 'isChosen' | 'onPress'> & {
  readonly text: string;
  readonly maxLength: number;
  readonly onChange: (text: string) => void;
};

/** The field for a typed reason, below "other reasons". */
function OwnReason({ text, maxLength, isChosen, onChange, onPress }: OwnReasonProps) {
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
        maxLength={maxLength}
        placeholder={translate('placeholder.order_cancel_reason')}
        returnKeyType="done"
        onFocus={onPress}
        onChangeText={onChange}
        style={styles.input}
      />
      <TextCounter count={text.trim().length} max={maxLength} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  message: { flex: 1 },
  own: { marginLeft: 36, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_300 },
  input: { height: 44, paddingRight: 56 },
});
