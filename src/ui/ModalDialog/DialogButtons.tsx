import { StyleSheet } from 'react-native';
import type { DialogParams } from '@/platform/messages/dialogParams';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = DialogParams & { readonly onPress: (answer: 'confirm' | 'cancel') => void };

export function DialogButtons({ isCommonHorizontalStyle, ...dialog }: Props) {
  if (!dialog.confirmButtonTitle && !dialog.cancelButtonTitle) return null;
  return isCommonHorizontalStyle ? <ButtonRow {...dialog} /> : <ButtonColumn {...dialog} />;
}

function ButtonColumn({ confirmButtonTitle, cancelButtonTitle, confirmButtonStyle, confirmButtonTitleStyle, onPress }: Props) {
  return (
    <View style={styles.column}>
      {confirmButtonTitle ? (
        <Touchable MINT_400 style={[styles.button, confirmButtonStyle]} onPress={() => onPress('confirm')}>
          <Text title3Med WHITE style={[styles.title, confirmButtonTitleStyle]}>
            {confirmButtonTitle}
          </Text>
        </Touchable>
      ) : null}
      {cancelButtonTitle ? (
        <Touchable WHITE style={styles.button} onPress={() => onPress('cancel')}>
          <Text title3Med MINT_400 style={styles.title}>
            {cancelButtonTitle}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

function ButtonRow({ confirmButtonTitle, cancelButtonTitle, confirmButtonTitleStyle, cancelButtonTitleStyle, reverseOrder, tone, onPress }: Props) {
  return (
    <View style={[styles.row, reverseOrder && styles.reverse]}>
      {confirmButtonTitle ? (
        <Touchable WHITE style={styles.half} onPress={() => onPress('confirm')}>
          <Text title3Med GREY_600 MINT_400={tone === 'positive'} RED_400={tone === 'destructive'} style={[styles.title, confirmButtonTitleStyle]}>
            {confirmButtonTitle}
          </Text>
        </Touchable>
      ) : null}
      {confirmButtonTitle && cancelButtonTitle ? <View GREY_400 style={styles.line} /> : null}
      {cancelButtonTitle ? (
        <Touchable WHITE style={styles.half} onPress={() => onPress('cancel')}>
          <Text title3Med MINT_400 GREY_600={tone !== undefined} style={[styles.title, cancelButtonTitleStyle]}>
            {cancelButtonTitle}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { marginTop: 48, gap: 4 },
  button: { height: 48, justifyContent: 'center', borderRadius: 8 },
  row: { flexDirection: 'row', marginTop: 32, marginBottom: -16, marginHorizontal: -16, borderTopWidth: 0.5, borderTopColor: ColorPalette.GREY_400 },
  reverse: { flexDirection: 'row-reverse' },
  half: { flex: 1, minHeight: 48, justifyContent: 'center', padding: 8 },
  line: { width: StyleSheet.hairlineWidth },
  title: { textAlign: 'center' },
});
