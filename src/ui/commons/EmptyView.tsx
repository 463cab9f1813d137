import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { OutlinedButton } from './OutlinedButton';
import { Picture } from './Picture';
import type { PictureName } from './pictures/scenes';
import { Text } from './Text';
import { View } from './View';

type Props = {
  readonly imageUri: PictureName;
  readonly titleKey?: PlainTextKey;
  readonly textKey: PlainTextKey;
  /** The button is shown only if both its text and `onPress` are given. */
  readonly buttonTextKey?: PlainTextKey;
  readonly onPress?: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly imageStyle?: StyleProp<ViewStyle>;
};

/** Shown for empty lists, and for places without service. */
export function EmptyView({ imageUri, titleKey, textKey, buttonTextKey, onPress, style, imageStyle }: Props) {
  return (
    <View style={[styles.area, style]}>
      <View style={styles.space} />
      <Picture name={imageUri} width={204} height={144} style={imageStyle} />
      {titleKey && (
        <Text title2Bold GREY_950 style={styles.title}>
          {translate(titleKey)}
        </Text>
      )}
      <Text title3Med={!titleKey} title3Reg={Boolean(titleKey)} GREY_500 style={styles.text}>
        {translate(textKey)}
      </Text>
      {onPress && buttonTextKey && <OutlinedButton text={translate(buttonTextKey)} onPress={onPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', paddingHorizontal: 25, paddingBottom: 16 },
  // The minimum is for lists, which have no height of their own.
  space: { height: '12.2%', minHeight: 32, flexShrink: 1 },
  title: { marginTop: 16, textAlign: 'center' },
  text: { marginTop: 4, marginBottom: 24, textAlign: 'center' },
});
