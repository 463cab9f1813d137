/*
 * Shows the sub banners in a row that scrolls sideways when there is more than one, and passes
 * scroll events to `NcrUserInteractionManager`. Pressing a banner hands its data to
 * `openLinkedPicture`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { SubBanner } from '@/model/home/fixedSections';
import { Image } from '@/ui/commons/Image';
import { DeviceInitialWidth, STANDARD_DEVICE_WIDTH } from '@/ui/commons/layout';
import { NcrItem } from '@/ui/commons/Ncr/NcrItem';
import { NcrUserInteractionManager } from '@/ui/commons/Ncr/NcrUserInteractionManager';
import { ColorPalette } from '@/ui/commons/theme';
import { openLinkedPicture } from './openLinkedPicture';

/**
 * Scales the width with the device: 343 at `STANDARD_DEVICE_WIDTH`, and 686 on a screen twice as
 * wide.
 */
const WIDTH = (343 / STANDARD_DEVICE_WIDTH) * DeviceInitialWidth;

/** Wide banners between the sections; some are advertisements. */
export const SubBannerContainer = ({ subbanners }: { readonly subbanners: readonly SubBanner[] }) => (
  <ScrollView
    horizontal={subbanners.length > 1}
    showsHorizontalScrollIndicator={false}
    scrollEventThrottle={16}
    onScroll={NcrUserInteractionManager.onScroll}
    contentContainerStyle={styles.row}
  >
    {subbanners.map((banner) => (
      <SubBannerItem
        key={banner.id}
        data={banner}
        onPress={(pressed) => openLinkedPicture(pressed, 'Select Sub Banner Section', 'subBannerSection')}
      />
    ))}
  </ScrollView>
);

type ItemProps = { readonly data: SubBanner; readonly onPress: (data: SubBanner) => void };

/**
 * Without a picture the `NcrItem` is not mounted either, so the banner's two addresses are not
 * handed on.
 */
const SubBannerItem = ({ data, onPress }: ItemProps) =>
  data.imageUrl ? (
    <NcrItem activeOpacity={0.8} impressionUrl={data.impressionUrl} clickUrl={data.clickUrl} onPress={() => onPress(data)}>
      <Image source={data.imageUrl} accessibilityLabel={data.title} style={styles.picture} />
    </NcrItem>
  ) : null;

/**
 * The side padding is half of what one banner leaves free, which centres a single banner and the
 * first of several at rest. The height keeps the ratio of 343 to 72 at any width.
 */
const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: (DeviceInitialWidth - WIDTH) / 2, paddingVertical: 12 },
  picture: { width: WIDTH, height: (WIDTH * 72) / 343, borderRadius: 8, backgroundColor: ColorPalette.GREY_100 },
});
