import type { StyleProp, ViewStyle } from 'react-native';
import { Image } from '@/ui/commons/Image';
import { Picture } from '@/ui/commons/Picture';
import { View } from '@/ui/commons/View';

type Props = {
  /** The service's own badge for the merchant. */
  readonly uri?: string;
  readonly width?: number;
  readonly height?: number;
  readonly style?: StyleProp<ViewStyle>;
};

/** Marks a picture as discounted. */
export const PromoBadge = ({ uri, width = 46, height = 18, style }: Props) => (
  <View style={style}>
    {uri ? <Image source={uri} contentFit="contain" style={{ width, height }} /> : <Picture name="promo" isRepeated width={width} height={height} />}
  </View>
);
