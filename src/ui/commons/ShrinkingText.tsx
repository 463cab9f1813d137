import type { TextProps } from 'react-native';
import { Text } from './Text';
import type { TextSwitches } from './tokens';

/** One line. If it is too long, its letters become smaller. */
export const ShrinkingText = (properties: TextProps & TextSwitches) => <Text {...properties} numberOfLines={1} adjustsFontSizeToFit />;
