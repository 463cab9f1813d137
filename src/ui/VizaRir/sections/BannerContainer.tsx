import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { sendEvent } from '@/platform/vendors/analytics';
import { Carousel } from '@/ui/commons/list/Carousel';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import type { Hub } from '@/ui/VizaRir/hub';

const banners = [
  { image: 'best_kiv_banner_1', title: 'vip.banners.1.title', description: 'vip.banners.1.description' },
  { image: 'best_kiv_banner_3', title: 'vip.banners.2.title', description: 'vip.banners.2.description' },
  { image: 'best_kiv_banner_2', title: 'vip.banners.3.title', description: 'vip.banners.3.description' },
] as const;

type Props = Pick<Hub, 'event'> & { readonly showSteps?: () => void };

/** Explains the programme in three pictures. `showSteps` scrolls to how to become a VIP. */
export function BannerContainer({ event, showSteps }: Props) {
  const [activeSlide, setActiveSlide] = useState(0);
  return (
    <View>
      <Text title2Bold GREY_950 role="heading" style={styles.title}>
        {translate('vip.unlock_vizarir_secret')}
      </Text>
      <Carousel
        items={banners}
        autoplay
        loop
        onChange={setActiveSlide}
        renderItem={({ image, title, description }) => (
          <>
            <Picture name={image} fit="cover" style={styles.picture} />
            <Text title3Med GREY_950 style={styles.slideTitle}>
              {translate(title)}
            </Text>
            <Text body1Reg GREY_700 style={styles.description}>
              {translate(description, { limit: event.totalReward })}
            </Text>
          </>
        )}
      />
      <View style={styles.dots}>
        {banners.map(({ image }, index) => (
          <View key={image} GREY_300 MINT_500={index === activeSlide} style={styles.dot} />
        ))}
      </View>
      {showSteps && (
        <OutlinedButton
          text={translate('vip.how_to_become_vizarir')}
          style={styles.button}
          onPress={() => {
            showSteps();
            sendEvent('Press the become VizaRir button');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 22, marginHorizontal: 16, marginBottom: 16 },
  picture: { width: '100%', aspectRatio: 2.5 },
  slideTitle: { marginTop: 16, marginBottom: 4, textAlign: 'center' },
  description: { marginHorizontal: 42, textAlign: 'center' },
  dots: { flexDirection: 'row', alignSelf: 'center', gap: 8, marginTop: 22, marginBottom: 16 },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
  button: { marginHorizontal: 16, marginBottom: 16, borderRadius: 8, borderColor: ColorPalette.MINT_500 },
});
