/*
 * Draws a title and a description with a picture placed as the item asks. The position is used
 * twice: arrangements gives the card its direction and alignment, and Content chooses the parts
 * and their order. The two have to agree, so a new position needs a look at both. Texts and
 * pictures that are missing are left out.
 */
import { StyleSheet } from 'react-native';
import type { TitleImageItemData } from '@/model/home/dynamicSection';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { toViewStyle } from '@/ui/commons/toViewStyle';
import { View } from '@/ui/commons/View';
import { type CardProps, CardTouchable } from './CardTouchable';

type Parts = { readonly data: TitleImageItemData };

/** A text with a picture on either side. */
export function TitleImageCard({ data, style, ...touchable }: CardProps<TitleImageItemData>) {
  // A missing position counts as 'middle'. One that arrangements doesn't list, such as 'bottom',
  // falls back to fromTop.
  const { imagePosition = 'middle' } = data;
  return (
    <CardTouchable data={data} {...touchable} style={[styles.card, style, arrangements[imagePosition] ?? styles.fromTop]}>
      <Content data={data} position={imagePosition} />
    </CardTouchable>
  );
}

/**
 * Returns the parts in the order in which the card lays them out, so the same row style puts the
 * picture left or right depending on which comes first.
 */
function Content({ data, position }: Parts & { readonly position: string }) {
  switch (position) {
    case 'top':
      return (
        <>
          <RatioImage data={data} style={styles.wide} />
          <Words data={data} />
        </>
      );
    // The words take the remaining width, and the picture gets a column of 48 points. It stretches
    // to that width, so a ratio of 1.5 makes it 32 high.
    case 'top-right':
    case 'middle-right':
    case 'bottom-right':
      return (
        <>
          <View style={styles.rest}>
            <Words data={data} />
          </View>
          <View style={[styles.sideImage, { justifyContent: sides[position] }]}>
            <RatioImage data={data} />
          </View>
        </>
      );
    case 'bottom-center':
      return (
        <>
          <Words data={data} />
          <SmallImage data={data} />
        </>
      );
    // The picture covers the lower half of the card and takes no space in the layout. It comes
    // after the words, so it is drawn over them where they reach that far.
    case 'bottom':
      return (
        <>
          <View style={styles.rest}>
            <Words data={data} />
          </View>
          <View style={styles.lowerHalf}>{data.imageUri ? <Image source={data.imageUri} contentFit="cover" style={styles.whole} /> : null}</View>
        </>
      );
    // Takes the left positions, 'top-center' and 'middle', and also any unknown value.
    default:
      return (
        <>
          <SmallImage data={data} />
          <Words data={data} />
        </>
      );
  }
}

/**
 * The height is fixed at 40 and the width follows from the ratio: 1.5 gives 60. A narrower picture
 * is centred in at least 40 points.
 */
const SmallImage = ({ data }: Parts) => (
  <View style={styles.smallImage}>
    <RatioImage data={data} style={styles.high} />
  </View>
);

/** In the picture's own proportions. */
const RatioImage = ({ data: { imageUri, imageStyle, ratio = 1 }, style }: Parts & { readonly style?: object }) =>
  imageUri ? <Image source={imageUri} contentFit="contain" style={[{ aspectRatio: ratio }, style, toViewStyle(imageStyle)]} /> : null;

const Words = ({ data: { title, titleStyle, numberOfLinesTitle, description, descriptionStyle, numberOfLinesDescription } }: Parts) => (
  <>
    {title ? (
      <Text title3Med GREY_950 numberOfLines={numberOfLinesTitle} style={toViewStyle(titleStyle)}>
        {title}
      </Text>
    ) : null}
    {description ? (
      <Text captionReg GREY_600 numberOfLines={numberOfLinesDescription} style={toViewStyle(descriptionStyle)}>
        {description}
      </Text>
    ) : null}
  </>
);

/**
 * The column for the picture runs from top to bottom, so justifyContent sets its vertical place.
 */
const sides = { 'top-right': 'flex-start', 'middle-right': 'center', 'bottom-right': 'flex-end' } as const;

const styles = StyleSheet.create({
  card: { padding: 4 },
  top: { alignItems: 'stretch', justifyContent: 'center', gap: 8 },
  right: { flexDirection: 'row', alignItems: 'stretch', gap: 8 },
  left: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  centre: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  fromTop: { alignItems: 'stretch', justifyContent: 'flex-start', gap: 4 },
  rest: { flex: 1 },
  sideImage: { width: 48 },
  smallImage: { height: 40, minWidth: 40, alignItems: 'center' },
  wide: { borderRadius: 8 },
  high: { height: '100%' },
  lowerHalf: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%', overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
});

/**
 * This has to stay below the styles, because it reads them as soon as the module loads. The
 * components above read it only when they are drawn.
 */
const arrangements: Readonly<Record<string, object>> = {
  top: styles.top,
  'top-right': styles.right,
  'middle-right': styles.right,
  'bottom-right': styles.right,
  'top-left': styles.left,
  'middle-left': styles.left,
  'bottom-left': styles.left,
  'top-center': styles.centre,
  middle: styles.centre,
  'bottom-center': styles.centre,
};
