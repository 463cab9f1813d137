import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import type { LoyaltyProfile, LoyaltyTier, TierBenefit } from '@/model/loyalty/loyalty';
import { useMembership } from '@/store/loyalty/useMembership';
import { bottomSpace } from '@/ui/commons/layout';
import { Carousel } from '@/ui/commons/list/Carousel';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { QuestionsLink } from '@/ui/Loyalty/questions/QuestionsLink';
import { TierCard } from './TierCard';

/** All tiers with their benefits, beginning with the customer's own. */
export function TierBenefits() {
  const { profile, tiers, error, load } = useMembership();
  const isKnown = profile !== null && tiers !== null;
  return (
    <Screen
      title={translate('loyalty.exclusive_perks')}
      containerStyle={styles.ground}
      isLoading={!isKnown && !error}
      error={isKnown ? null : error}
      onRetry={load}
    >
      {/* Starts again with a new tier, to open on that one. */}
      {isKnown && <Tiers key={profile.tierId} all={tiers} profile={profile} />}
    </Screen>
  );
}

type Props = { readonly all: readonly LoyaltyTier[]; readonly profile: LoyaltyProfile };

function Tiers({ all, profile: { tierId, totalAcummulatedPoints: spent = 0 } }: Props) {
  const [chosen, setChosen] = useState<number>();
  const own = all.findIndex(({ id }) => String(id) === String(tierId));
  const shown = chosen ?? own;
  const { walletBackgroundImageUrl, backgroundColor, benefits = [] } = all[shown]?.metadata ?? {};

  return (
    <>
      <NetworkImage uri={walletBackgroundImageUrl} default={{ color: backgroundColor }} style={styles.background} />
      {all.length > 0 && (
        <View style={styles.tiers}>
          <Carousel
            items={all}
            itemWidth={0.86}
            initialIndex={Math.max(0, own)}
            onChange={setChosen}
            renderItem={(tier, index) => <TierCard tier={tier} distance={index - own} spent={spent} />}
          />
        </View>
      )}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View WHITE style={styles.benefits}>
          {benefits
            .filter(({ text }) => getOwnText(text))
            .map((benefit, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two benefits can have the same text.
              <Benefit key={`${getOwnText(benefit.text)}${index}`} {...benefit} />
            ))}
          {chosen !== undefined && chosen > own + 1 && (
            <Text captionReg GREY_500 style={styles.note}>
              {translate('loyalty.tier_note')}
            </Text>
          )}
        </View>
        <View GREY_100 style={styles.band} />
        <QuestionsLink />
      </ScrollView>
    </>
  );
}

const Benefit = ({ text, available }: TierBenefit) => (
  <View style={styles.benefit}>
    <Picture name={available ? 'ic_checked_circle' : 'ic_unchecked_circle'} width={12} height={20} />
    <Text body1Reg GREY_400 GREY_900={available} style={styles.text}>
      {getOwnText(text)}
    </Text>
  </View>
);

const BACKGROUND_HEIGHT = 152;

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  background: { height: BACKGROUND_HEIGHT },
  tiers: { position: 'absolute', top: 30, left: 0, right: 0, height: 160, zIndex: 1 },
  content: { paddingBottom: 16 + bottomSpace },
  benefits: { gap: 14, paddingTop: 64, paddingHorizontal: 16, paddingBottom: 20 },
  benefit: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
  note: { marginTop: 6 },
  band: { height: 7 },
});
