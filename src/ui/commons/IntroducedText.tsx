import type { TextProps } from 'react-native';
import { Text } from './Text';
import type { TextSwitches } from './tokens';

type Props = TextProps &
  TextSwitches & {
    /** The words before the text that only screen readers say. */
    readonly intro?: string;
    readonly text: string;
  };

/** `<IntroducedText intro={name} text={message} />`: a text that looks clear, and doesn't sound so. `children` can draw it in parts. */
export const IntroducedText = ({ intro, text, children = text, ...properties }: Props) => (
  <Text {...properties} accessibilityLabel={intro && `${intro} ${text}`}>
    {children}
  </Text>
);
