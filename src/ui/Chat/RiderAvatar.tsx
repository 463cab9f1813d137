import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Image } from '@/ui/commons/Image';
import { Picture } from '@/ui/commons/Picture';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly url?: string; readonly size?: number; readonly containerStyle?: StyleProp<ViewStyle> };

/** A rider's picture, or a general one if there is none. */
export const RiderAvatar = ({ url, size = 40, containerStyle }: Props) => (
  <View MINT_50 style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }, containerStyle]}>
    {url ? <Face key={url} url={url} /> : <AnyRider />}
  </View>
);

const AnyRider = () => <Picture name="img_rider_default" fit="cover" style={StyleSheet.absoluteFill} />;

/** There can be hundreds of these, so no placeholder is drawn. A picture that fails to load is tried once more. */
function Face({ url }: { readonly url: string }) {
  const [failures, setFailures] = useState(0);
  if (failures > 1) return <AnyRider />;
  return <Image key={failures} source={url} onError={() => setFailures(failures + 1)} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden', borderWidth: 1, borderColor: ColorPalette.BLACK_BORDER_RGB2 },
});
