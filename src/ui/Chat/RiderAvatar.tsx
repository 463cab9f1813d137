import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly url?: string; readonly size?: number; readonly containerStyle?: StyleProp<ViewStyle> };

/** A rider's face, or that of all riders. */
export const RiderAvatar = ({ url, size = 40, containerStyle }: Props) => (
  <NetworkImage
    uri={url}
    retry={1}
    default={{ image: 'img_rider_default' }}
    style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }, containerStyle]}
  />
);

const styles = StyleSheet.create({
  picture: { borderWidth: 1, borderColor: ColorPalette.BLACK_BORDER_RGB2 },
});
