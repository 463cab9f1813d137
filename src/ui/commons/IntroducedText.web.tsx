import type { TextProps } from 'react-native';
import { Text } from './Text';
import type { TextSwitches } from './tokens';
import { unseen } from './unseen';

type Props = TextProps & TextSwitches & { readonly intro?: string; readonly text: string };

/** Browsers have no names for plain texts, so the words are there, but can't be seen. */
export const IntroducedText = ({ intro, text, children = text, ...properties }: Props) => (
  <Text {...properties}>
    {intro && <span style={unseen}>{`${intro} `}</span>}
    {children}
  </Text>
);
