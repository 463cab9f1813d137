import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { AlertText } from '@/ui/commons/AlertText';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly label?: string;
  readonly isRequired?: boolean;
  /** What the field is like now: untouched and empty, typed into, filled, or wrong. */
  readonly state: 'empty' | 'active' | 'filled' | 'wrong';
  readonly error?: string;
  /** For a field without a control of its own. */
  readonly onPress?: () => void;
  readonly children: ReactNode;
};

/** A labelled frame around a form field. */
export const FieldBox = ({ label, isRequired = false, state, error, onPress, children }: Props) => (
  <View style={styles.field}>
    {label ? (
      <Text captionReg GREY_600 MINT_500={state === 'active'} RED_500={state === 'wrong'}>
        {label}
        {isRequired && (
          <Text captionReg RED_500>
            {' *'}
          </Text>
        )}
      </Text>
    ) : null}
    {onPress ? (
      <Pressable accessible={false} focusable={false} onPress={onPress} style={[styles.box, styles[state]]}>
        {children}
      </Pressable>
    ) : (
      <View style={[styles.box, styles[state]]}>{children}</View>
    )}
    {error && state === 'wrong' ? <AlertText captionReg RED_500 text={error} /> : null}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderWidth: 1, borderRadius: 8 },
  empty: { borderColor: ColorPalette.GREY_300 },
  active: { borderColor: ColorPalette.MINT_500 },
  filled: { borderColor: ColorPalette.GREY_400 },
  wrong: { borderColor: ColorPalette.RED_500 },
});
