import { useDeferredValue } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { isRequired, type OptionChoice } from '@/model/merchant/dishOptions';
import { getDishImageUrl } from '@/model/merchant/menu';
import { trackScroll } from '@/ui/commons/motion';
import { DishDetail } from './DishDetail';
import { DishImage } from './DishImage';
import { DishModalHead } from './DishModalHead';
import { HEADER_HEIGHT } from './DishModalHeader';
import { DishPreviewCarousel } from './DishPreviewCarousel';
import { IMAGE_HEIGHT } from './imageHeight';
import { OptionGroup } from './OptionGroup';
import type { OpenedDish } from './openedDish';
import { Pinned } from './Pinned';

type Props = {
  readonly dish: OpenedDish;
  readonly showImage: boolean;
  readonly scrollY: Animated.Value;
  readonly choices: readonly OptionChoice[];
  readonly onChoose: (optionId: string, itemId: string, quantity: number) => void;
  readonly memo: string;
  readonly onChangeNote: () => void;
};

const FIRST_GROUPS = 2;

/** The description and options of a dish, which scroll over its picture. */
export function DishModalBody({ dish, showImage, scrollY, choices, onChoose, memo, onChangeNote }: Props) {
  const { imageUrl, thumbnailImageUrl, previewAssets = [], isSoldOut = false, isStockImage, detailInformation } = dish;
  // The visible part is drawn at once, and the rest right after it.
  const isWhole = useDeferredValue(true, false);
  const ordered = [...choices.filter(isRequired), ...choices.filter((choice) => !isRequired(choice))];
  const picture = { isSoldOut, isStockImage };
  return (
    <Animated.ScrollView
      bounces={false}
      overScrollMode="never"
      {...trackScroll(scrollY)}
      contentContainerStyle={[styles.content, !showImage && styles.withoutImage]}
    >
      {showImage && (
        <Pinned scrollY={scrollY} height={IMAGE_HEIGHT}>
          {previewAssets.length > 0 ? (
            <DishPreviewCarousel {...picture} previewAssets={previewAssets} />
          ) : (
            <DishImage {...picture} uri={getDishImageUrl(imageUrl)} thumbnailUri={getDishImageUrl(thumbnailImageUrl)} />
          )}
        </Pinned>
      )}
      <DishModalHead dish={dish} hasImage={getDishImageUrl(imageUrl) !== ''} memo={memo} onChangeNote={onChangeNote} />
      {(isWhole ? ordered : ordered.slice(0, FIRST_GROUPS)).map((choice) => (
        <OptionGroup key={choice.id} choice={choice} isSoldOutDish={isSoldOut} onChoose={onChoose} />
      ))}
      {isWhole && detailInformation ? <DishDetail detail={detailInformation} /> : null}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  withoutImage: { paddingTop: HEADER_HEIGHT },
});
