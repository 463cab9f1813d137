import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { InboxCardItem } from '@/model/app/contentCard';
import { Image } from '@/ui/commons/Image';
import { type MarkdownStyles, MarkdownText } from '@/ui/commons/MarkdownText';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';

/** A message that the app draws itself: a picture and a text. */
export const InboxContent = ({ item: { image, imageAspectRatio, message } }: { readonly item: InboxCardItem }) => (
  <ScrollView contentContainerStyle={styles.content}>
    {image ? <InboxImage uri={image} aspectRatio={imageAspectRatio} /> : null}
    <MarkdownText text={message} styles={textStyles} />
  </ScrollView>
);

/** As wide as the text. Without proportions in the message the picture keeps its own. */
function InboxImage({ uri, aspectRatio }: { readonly uri: string; readonly aspectRatio?: number | null }) {
  const [ownRatio, setOwnRatio] = useState(2);
  return (
    <Image
      source={uri}
      onLoad={({ width, height }) => height > 0 && setOwnRatio(width / height)}
      style={[styles.image, { aspectRatio: aspectRatio && aspectRatio > 0 ? aspectRatio : ownRatio }]}
    />
  );
}

const text = { ...DSTypography.title4Reg, color: ColorPalette.GREY_500 };
const heading = { ...DSTypography.title3Med, marginTop: 8, color: ColorPalette.GREY_950 };
const textStyles: MarkdownStyles = {
  text,
  heading,
  strong: DSTypography.title4Med,
  link: { ...DSTypography.title4Med, color: ColorPalette.MINT_600 },
  hr: { height: 1, marginVertical: 8, backgroundColor: ColorPalette.GREY_200 },
};

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  image: { width: '100%', borderRadius: 8, backgroundColor: ColorPalette.GREY_100 },
});
