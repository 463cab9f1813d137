import type { StyleProp, TextStyle } from 'react-native';
import { markWords } from '@/utils/highlight';
import { TextParts } from './TextParts';

type Props = { readonly textToHighlight: string; readonly searchWords: readonly string[]; readonly highlightStyle?: StyleProp<TextStyle> };

/** `<Text title3Med><KeywordHighlighter textToHighlight="Phở bò" searchWords={['pho']} /></Text>`: highlights the words, ignoring accents and case. */
export const KeywordHighlighter = ({ textToHighlight, searchWords, highlightStyle }: Props) => (
  <TextParts parts={markWords(textToHighlight, searchWords)} highlightStyle={highlightStyle} />
);
