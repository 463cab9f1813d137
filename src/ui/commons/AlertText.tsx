import type { TextProps } from 'react-native';
import { useNews } from './speech';
import { Text } from './Text';
import type { TextSwitches } from './tokens';

type Props = TextProps &
  TextSwitches & {
    /** Also what is seen, unless `children` draws it in parts. */
    readonly text: string;
  };

/** `<AlertText RED_400 text={error} />`: appears because something has happened, and screen readers read it out at once. */
export function AlertText({ text, children = text, ...properties }: Props) {
  useNews(text);
  return (
    <Text {...properties} role="alert">
      {children}
    </Text>
  );
}
