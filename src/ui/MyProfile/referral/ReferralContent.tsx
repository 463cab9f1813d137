import { useRef } from 'react';
import { Animated, type ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { StatusBarHeight } from '@/ui/commons/layout';
import { follow, trackScroll } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { InfoBox } from './InfoBox';
import { ReferralLinkCard } from './ReferralLinkCard';
import { ReferralLogo } from './ReferralLogo';
import { ReferralTerms } from './ReferralTerms';
import { StandStill } from './StandStill';

type Props = {
  readonly scrollY: Animated.Value;
  readonly link: string | undefined;
  readonly onCopy: () => void;
  /** Set if creating the link has failed. */
  readonly onRetry?: () => void;
};

/** The link stays in place and fades, while the white sheet with the rest scrolls over it. */
export function ReferralContent({ scrollY, ...card }: Props) {
  const scroll = useRef<ScrollView>(null);
  const opacity = follow(scrollY, [20, 140], [1, 0]);
  return (
    <Animated.ScrollView ref={scroll} showsVerticalScrollIndicator={false} {...trackScroll(scrollY)}>
      <StandStill scrollY={scrollY}>
        <Animated.View style={[styles.head, { opacity }]}>
          <ReferralLinkCard {...card} />
        </Animated.View>
      </StandStill>
      <View WHITE style={styles.sheet}>
        <ReferralLogo scrollY={scrollY} />
        <Text title2Bold GREY_950 role="heading" style={styles.heading}>
          {translate('referral.how_it_works')}
        </Text>
        <InfoBox number={1} title={translate('referral.how_it_work.step_1')} description={translate('referral.how_it_work.step_1_detail')} />
        <InfoBox number={2} title={translate('referral.how_it_work.step_2')} />
        <InfoBox last number={3} title={translate('referral.how_it_work.step_3')} />
        <ReferralTerms onToggle={() => scroll.current?.scrollToEnd()} />
      </View>
    </Animated.ScrollView>
  );
}

const HEADER_HEIGHT = 340;

const styles = StyleSheet.create({
  head: { height: HEADER_HEIGHT + StatusBarHeight, paddingTop: 62 + StatusBarHeight },
  sheet: { minHeight: 500, paddingBottom: 24, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  heading: { marginHorizontal: 16, marginBottom: 20 },
});
