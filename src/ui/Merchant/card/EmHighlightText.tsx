import type { StyleProp, TextStyle } from 'react-native';
import { markEmphasis } from '@/utils/highlight';
import { TextParts } from './TextParts';

type Props = { readonly text: string; readonly highlightStyle?: StyleProp<TextStyle> };

/** `<Text title3Med><EmHighlightText text="Phở <em>Hà</em> Nội" /></Text>`: highlights the words that the service has marked. */
export const EmHighlightText = ({ text, highlightStyle }: Props) => <TextParts parts={markEmphasis(text)} highlightStyle={highlightStyle} />;
