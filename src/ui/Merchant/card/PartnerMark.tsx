import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';

/** Marks a partner, before the merchant's name. */
export const PartnerMark = ({ size = 16, style }: { readonly size?: number; readonly style?: StyleProp<ViewStyle> }) => (
  <Icon name="Bookmark" isRepeated width={size} height={size} fill={ColorPalette.MINT_400} containerStyle={style} />
);
