import type { StyleProp, ViewStyle } from 'react-native';
import { Picture } from '@/ui/commons/Picture';

export const RatingStar = ({ size, style }: { readonly size: number; readonly style?: StyleProp<ViewStyle> }) => (
  <Picture name="rating_star" width={size} height={size} style={style} />
);
