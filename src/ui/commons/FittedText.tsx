import { useState } from 'react';
import type { TextProps } from 'react-native';
import { shorten } from '@/utils/text';
import { Text } from './Text';
import type { TextSwitches } from './tokens';
import { useOneLine } from './useOneLine';

type Props = Omit<TextProps, 'children'> &
  TextSwitches & {
    readonly text: string;
    /** These parts are never shortened. */
    readonly before?: string;
    readonly after?: string;
  };

/** One line. If it is too long, words are removed from the end of `text` until it fits. */
export function FittedText({ text, before = '', after = '', ...properties }: Props) {
  const [fitted, setFitted] = useState({ whole: text, shown: text });
  if (fitted.whole !== text) setFitted({ whole: text, shown: text });
  const { shown } = fitted;
  const line = useOneLine(() => shown !== '...' && shown !== '' && setFitted({ whole: text, shown: shorten(shown) }));
  return (
    <Text {...properties} {...line}>
      {before}
      {shown}
      {after}
    </Text>
  );
}
