/*
 * Draws a title above a subtitle, with an optional picture on either side. Each part is left out
 * on its own when it is missing, and given styles pass through `toViewStyle` and are laid over the
 * defaults.
 */
import { StyleSheet } from 'react-native';
import type { SectionHeaderProps } from '@/model/home/dynamicSection';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { View } from '@/ui/commons/View';

/** A title, with pictures of the service beside it. */
export function TextSectionHeader({ title, subtitle, titleStyle, subTitleStyle, ...images }: Partial<SectionHeaderProps>) {
  const { leftImageUrl, leftImageStyle, rightImageUrl, rightImageStyle } = images;
  // `trim` only decides whether a text is drawn; its own spaces are kept.
  return (
    <View style={styles.row}>
      {leftImageUrl ? <Image source={leftImageUrl} style={[styles.leftImage, toViewStyle(leftImageStyle)]} /> : null}
      <View style={styles.words}>
        {title?.trim() ? (
          <Text title2Bold GREY_950 role="heading" style={toViewStyle(titleStyle)}>
            {title}
          </Text>
        ) : null}
        {subtitle?.trim() ? (
          <Text body1Reg GREY_600 style={toViewStyle(subTitleStyle)}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {rightImageUrl ? <Image source={rightImageUrl} contentFit="contain" style={[styles.rightImage, toViewStyle(rightImageStyle)]} /> : null}
    </View>
  );
}

/**
 * `words` takes the free width and is drawn even without texts, which keeps the right picture at
 * the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, gap: 2 },
  leftImage: { width: 40, height: 40, borderRadius: 20 },
  rightImage: { width: 28, height: 28 },
});
