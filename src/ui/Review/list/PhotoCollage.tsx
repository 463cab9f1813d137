import { StyleSheet } from 'react-native';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly urls: readonly string[]; readonly onPress: (index: number) => void };

const MOST = 3;

/** Photos side by side. A single one is wide, the first of three is the largest, and the last one shows the number of further ones. */
export function PhotoCollage({ urls, onPress }: Props) {
  if (urls.length === 0) return null;
  const [first, ...others] = urls.slice(0, MOST).map((url, index) => (
    <Touchable
      // biome-ignore lint/suspicious/noArrayIndexKey: the same photo can occur twice.
      key={index}
      GREY_100
      accessibilityLabel={`${index + 1}/${urls.length}`}
      onPress={() => onPress(index)}
      style={styles.photo}
    >
      <Image source={url} style={StyleSheet.absoluteFill} />
      {index === MOST - 1 && urls.length > MOST && (
        <View style={[StyleSheet.absoluteFill, styles.further]}>
          <Text title2Bold WHITE>
            +{urls.length - MOST}
          </Text>
        </View>
      )}
    </Touchable>
  ));
  return (
    <View style={styles.collage}>
      <View style={styles.first}>{first}</View>
      {others.length > 0 && <View style={[styles.others, others.length === 1 && styles.equal]}>{others}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  collage: { height: 196, flexDirection: 'row', gap: 4, borderRadius: 8, overflow: 'hidden' },
  first: { flex: 2 },
  others: { flex: 1, gap: 4 },
  equal: { flex: 2 },
  photo: { flex: 1, overflow: 'hidden' },
  further: { alignItems: 'center', justifyContent: 'center', backgroundColor: ColorPalette.BLACK_BACKGROUND_TRANSPARENT_60 },
});
