import type { TextProps } from 'react-native';
import { Text } from './Text';
import type { TextSwitches } from './tokens';
import { visuallyHidden } from './visuallyHidden';

type Props = TextProps & TextSwitches & { readonly intro?: string; readonly text: string };

/** Browsers know no label for plain text, so the intro is a text that can't be seen. */
export const IntroducedText = ({ intro, text, children = text, ...properties }: Props) => (
  <Text {...properties}>
    {intro && <span style={visuallyHidden}>{`${intro} `}</span>}
    {children}
  </Text>
);
