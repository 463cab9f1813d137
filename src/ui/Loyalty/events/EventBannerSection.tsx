import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { EventBanner } from '@/model/loyalty/eventHub';
import { openPage } from '@/navigation/openPage';
import { sendEvent } from '@/platform/vendors/analytics';
import { Image } from '@/ui/commons/Image';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** A banner for an event. Hidden if it has no picture. */
export function EventBannerSection({ data }: { readonly data: EventBanner }) {
  const { id, title, link, imageUrl, metadata } = data;
  const { width = 0, height = 0 } = metadata?.dimensions ?? {};
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed') return null;

  function open() {
    openPage(link);
    sendEvent('Select event section', { id, title, link });
  }

  return (
    <View>
      <SectionSeparator />
      <Touchable activeOpacity={0.9} accessibilityLabel={title} disabled={!link} onPress={open}>
        <Image
          source={imageUrl}
          contentFit="cover"
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
          style={{ aspectRatio: width > 0 && height > 0 ? width / height : 4 }}
        />
      </Touchable>
      {state === 'loading' && <ActivityIndicator color={ColorPalette.MINT_200} style={[StyleSheet.absoluteFill, styles.spinner]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { pointerEvents: 'none' },
});
