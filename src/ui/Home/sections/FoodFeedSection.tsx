/*
 * Draws a horizontal strip of article cards under a pressable title, ending in a card that leads
 * to the whole blog. The section link and the article links all go through `open`, which navigates
 * to the `WebView` screen with the address as `uri`. The title and the closing card share
 * `openBlog`, so both lead to the same page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { FoodFeedArticle, FoodFeedData } from '@/model/home/fixedSections';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { Image } from '@/ui/commons/Image';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { extractTestProps } from '@/ui/commons/testProps';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly data?: FoodFeedData; readonly testID?: string };

/** Stories about food, and the way to all of them. */
export function FoodFeedSection({ data: { link, articles = [] } = {}, testID }: Props) {
  // The parameter defaults turn undefined `data` into no link and no articles, so this one check
  // covers absent and incomplete data, and not even the separator is drawn. The defaults do not
  // replace null.
  if (!link || articles.length === 0) return null;
  const open = (uri: string) => NavigationService.navigate('WebView', { uri });
  const openBlog = () => open(link);
  return (
    <View>
      <SectionSeparator />
      <Touchable onPress={openBlog} style={styles.title} {...extractTestProps({ testID }, 'title')}>
        <Picture name="food_feed_icon" width={40} />
        <Text tormaBold GREY_950 numberOfLines={1} role="heading" style={styles.words}>
          {translate('foodfeed.title')}
        </Text>
        <Icon name="Arrow" fill={ColorPalette.GREY_800} />
      </Touchable>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {articles.map((article) => (
          <FoodFeed key={article.link} item={article} onPress={open} />
        ))}
        <AllFoodFeed onPress={openBlog} />
      </ScrollView>
    </View>
  );
}

function FoodFeed({
  item: { link, thumbnail, title, description },
  onPress,
}: {
  readonly item: FoodFeedArticle;
  readonly onPress: (link: string) => void;
}) {
  // An article without a link would have nothing to open, so it gets no card. The section counts
  // its articles before this check, so its title and closing card do not depend on it.
  if (!link) return null;
  return (
    <Touchable activeOpacity={0.8} onPress={() => onPress(link)} style={styles.card}>
      <Image source={thumbnail} style={styles.picture} />
      <Text title4Med GREY_950 numberOfLines={2}>
        {title}
      </Text>
      <Text captionReg GREY_600 numberOfLines={1}>
        {description}
      </Text>
    </Touchable>
  );
}

/**
 * Takes its width from `card` but has no height of its own: the row stretches its children, so
 * this card becomes as tall as the article cards.
 */
const AllFoodFeed = ({ onPress }: { readonly onPress: () => void }) => (
  <Touchable GREY_100 onPress={onPress} style={[styles.card, styles.all]}>
    <Icon name="Forward" width={24} height={24} fill={ColorPalette.MINT_500} />
    <Text title4Med MINT_500>
      {translate('foodfeed.view_all')}
    </Text>
  </Touchable>
);

/**
 * `card` and `picture` both have the width 187, so that the picture reaches from edge to edge;
 * change them together.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  words: { flex: 1, fontSize: 20 },
  cards: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  card: { width: 187, gap: 4, borderRadius: 8, overflow: 'hidden' },
  picture: { width: 187, height: 232, marginBottom: 4, borderRadius: 8, backgroundColor: ColorPalette.GREY_100 },
  all: { alignItems: 'center', justifyContent: 'center', gap: 8 },
});
