import type { TextProps } from 'react-native';
import { Text } from './Text';
import type { TextSwitches } from './tokens';

type Props = TextProps &
  TextSwitches & {
    /** The words before the text that only screen readers say. */
    readonly intro?: string;
    /** Also what is seen, unless `children` draws it in parts. */
    readonly text: string;
  };

/** `<IntroducedText intro={name} text={message} />`: for a text whose place or look says what screen readers need in words. */
export const IntroducedText = ({ intro, text, children = text, ...properties }: Props) => (
  <Text {...properties} accessibilityLabel={intro ? `${intro} ${text}` : undefined}>
    {children}
  </Text>
);
