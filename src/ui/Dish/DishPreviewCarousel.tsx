import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { DishPreviewAssetType, type DishRecord } from '@/model/merchant/dish';
import { Image } from '@/ui/commons/Image';
import { View } from '@/ui/commons/View';
import { VideoPlayer } from '@/ui/commons/video/VideoPlayer';
import { SoldOutVeil } from '@/ui/Merchant/dish/SoldOutVeil';
import { IMAGE_HEIGHT } from './imageHeight';
import { StockImageFlag } from './StockImageFlag';

type Props = {
  readonly previewAssets: NonNullable<DishRecord['previewAssets']>;
  readonly isSoldOut?: boolean;
  readonly isStockImage?: boolean;
};

/** Pictures and videos of a dish, side by side. Videos don't start by themselves. */
export function DishPreviewCarousel({ previewAssets, isSoldOut, isStockImage }: Props) {
  const [current, setCurrent] = useState(0);
  const [paused, setPaused] = useState(true);
  const { width } = useWindowDimensions();
  const slide = { width, height: IMAGE_HEIGHT };

  function follow(x: number) {
    const place = x / width;
    setCurrent(Math.round(place));
    // Swiping to the next one pauses a video.
    if (Math.abs(place - current) > 0.05) setPaused(true);
  }

  return (
    <View GREY_100 style={styles.frame}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {previewAssets.map(({ type, url }, index) =>
          type === DishPreviewAssetType.VIDEO ? (
            <VideoPlayer
              key={url}
              item={{ url }}
              index={index}
              currentIndex={current}
              paused={index !== current || paused}
              setPaused={setPaused}
              customContainerStyle={slide}
            />
          ) : (
            <Image key={url} source={url} contentFit="cover" style={slide} />
          ),
        )}
      </ScrollView>
      {isSoldOut ? (
        <SoldOutVeil />
      ) : (
        <View style={styles.dots}>
          {previewAssets.map(({ url }, index) => (
            <View key={url} GREY_300 MINT_500={index === current} style={styles.dot} />
          ))}
        </View>
      )}
      {isStockImage && <StockImageFlag />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  dots: { position: 'absolute', right: 0, bottom: 10, left: 0, flexDirection: 'row', justifyContent: 'center', gap: 6, pointerEvents: 'none' },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
