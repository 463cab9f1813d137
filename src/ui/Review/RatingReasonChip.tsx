import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { RatingReason } from '@/model/merchant/merchant';
import { showModal } from '@/platform/messages/actionSheet';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { RatingReasonSheet } from '@/ui/Merchant/rating/RatingReasonSheet';

type Props = Omit<ComponentProps<typeof Touchable>, 'style' | 'children' | 'onPress'> & {
  readonly reason: RatingReason;
  /** By default a press shows more about the reason. */
  readonly onPress?: () => void;
  /** The opacity of the icon only. */
  readonly opacity?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly textStyle?: ComponentProps<typeof Text>['style'];
};

export function RatingReasonChip({ reason, onPress, opacity, style, textStyle, ...properties }: Props) {
  const { imgUrl, message, count } = reason;
  return (
    <Touchable {...properties} onPress={onPress ?? (() => showModal(<RatingReasonSheet reason={reason} />))} style={[styles.chip, style]}>
      {imgUrl ? <Image source={imgUrl} style={[styles.icon, { opacity }]} /> : null}
      <Text captionReg GREY_600 numberOfLines={1} style={[styles.text, textStyle]}>
        {count ? `${message} (${count})` : message}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 18, height: 18 },
  text: { flexShrink: 1 },
});
