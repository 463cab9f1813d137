import type { Token, Tokens } from 'marked';
import { Fragment, type ReactNode } from 'react';
import { Text as NativeText, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { mayLeaveApp } from '@/platform/addresses';
import { openOutside } from '@/platform/device/links';
import { readMarkdown } from '@/utils/markdown';
import { Text } from './Text';
import { ColorPalette, DSTypography } from './theme';
import { View } from './View';

type Heading = `heading${1 | 2 | 3 | 4 | 5 | 6}`;
type TextElement = Heading | 'heading' | 'paragraph' | 'list' | 'text' | 'strong' | 'em' | 'link' | 'codeInline';
export type MarkdownStyles = { readonly [element in TextElement]?: TextStyle } & { readonly [element in 'hr' | 'blockquote']?: ViewStyle };

type Props = { readonly text?: string; readonly containerStyle?: StyleProp<ViewStyle>; readonly styles?: MarkdownStyles };

/** A text of the service, written in markdown. HTML tags in it are ignored. */
export function MarkdownText({ text = '', containerStyle, styles = houseStyles }: Props) {
  // Another text is drawn anew, because React can't change the parts of one that the browser has translated.
  return (
    <View key={text} style={[layout.blocks, containerStyle]}>
      {drawBlocks(readMarkdown(text), styles)}
    </View>
  );
}

const drawAll = (parts: Token[], draw: (part: Token) => ReactNode) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text never change their order.
  parts.map((part, position) => <Fragment key={position}>{draw(part)}</Fragment>);

const drawBlocks = (parts: Token[], styles: MarkdownStyles) => drawAll(parts, (part) => drawBlock(part, styles));

function drawBlock(part: Token, styles: MarkdownStyles): ReactNode {
  switch (part.type) {
    case 'space':
    case 'def':
      return null;
    case 'hr':
      return <View style={styles.hr} />;
    case 'blockquote':
      return <View style={styles.blockquote}>{drawBlocks(part.tokens ?? [], styles)}</View>;
    case 'list':
      return drawList(part as Tokens.List, styles);
    case 'heading':
      return (
        <Text role="heading" style={[styles.text, styles.heading, styles[`heading${part.depth}` as Heading]]}>
          {drawInline(part, styles)}
        </Text>
      );
    case 'html':
      return (
        <Text body1Reg style={styles.text}>
          {part.raw.replace(/<[^>]*>/g, '').trim()}
        </Text>
      );
    default:
      return (
        <Text body1Reg style={[styles.text, styles.paragraph]}>
          {drawInline(part, styles)}
        </Text>
      );
  }
}

function drawList({ items, ordered, start }: Tokens.List, styles: MarkdownStyles) {
  const text = { ...styles.text, ...styles.list };
  return drawAll(items, (item) => (
    <View style={layout.item}>
      <Text style={text}>{ordered ? `${Number(start) + items.indexOf(item as Tokens.ListItem)}.` : '•'}</Text>
      <View style={layout.itemText}>{drawBlocks((item as Tokens.ListItem).tokens, { ...styles, text })}</View>
    </View>
  ));
}

function drawInline(part: Token, styles: MarkdownStyles): ReactNode {
  const tokens = 'tokens' in part && part.tokens;
  if (!tokens) return 'text' in part ? part.text : part.raw;
  return drawAll(tokens, (inner) => {
    const content = drawInline(inner, styles);
    switch (inner.type) {
      case 'br':
        return '\n';
      case 'html':
        return /^<br/i.test(inner.raw) ? '\n' : null;
      case 'strong':
        return <NativeText style={[layout.strong, styles.strong]}>{content}</NativeText>;
      case 'em':
        return <NativeText style={styles.em}>{content}</NativeText>;
      case 'del':
        return <NativeText style={layout.del}>{content}</NativeText>;
      case 'codespan':
        return <NativeText style={styles.codeInline}>{content}</NativeText>;
      case 'link':
        return mayLeaveApp(inner.href) ? (
          <NativeText role="link" onPress={() => openOutside(inner.href)} style={styles.link}>
            {content}
          </NativeText>
        ) : (
          content
        );
      default:
        return content;
    }
  });
}

const houseStyles: MarkdownStyles = {
  hr: { height: 1, marginVertical: 8, backgroundColor: ColorPalette.GREY_200 },
  heading: { color: ColorPalette.GREY_950 },
  heading1: DSTypography.title1Bold,
  heading2: DSTypography.title2Bold,
  heading3: DSTypography.title3Med,
  heading4: DSTypography.title3Reg,
  heading5: DSTypography.title4MedWithoutLineHeight,
  heading6: { ...DSTypography.title5Med, color: ColorPalette.GREY_600 },
  blockquote: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: 'rgba(0, 0, 0, 0.02)' },
  em: { ...DSTypography.title4Med, color: ColorPalette.GREY_800 },
  list: { ...DSTypography.captionReg, color: ColorPalette.GREY_600 },
  link: { ...DSTypography.title4Med, color: ColorPalette.MINT_400 },
  codeInline: { backgroundColor: ColorPalette.ORANGE_100 },
  text: { color: ColorPalette.GREY_600 },
};

const layout = StyleSheet.create({
  blocks: { gap: 8 },
  item: { flexDirection: 'row', gap: 8 },
  itemText: { flex: 1 },
  strong: { fontFamily: 'Roboto-Bold' },
  del: { textDecorationLine: 'line-through' },
});
