import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import type { LoyaltyTier } from '@/model/loyalty/loyalty';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { ShrinkingText } from '@/ui/commons/ShrinkingText';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { numberWithDot } from '@/utils/number';

type Props = {
  readonly tier: LoyaltyTier;
  /** How many tiers it is above the customer's own; negative for lower ones. */
  readonly distance: number;
  /** What the customer has paid so far, in đồng. */
  readonly spent: number;
};

/** A tier, and what is missing to reach it. */
export const TierCard = ({ tier, distance, spent }: Props) => {
  const { name, iconUrl, backgroundImageUrl, backgroundColor } = tier.metadata ?? {};
  const status = getStatus(tier, distance, spent);
  return (
    <View style={styles.place}>
      <NetworkImage uri={backgroundImageUrl} default={{ color: backgroundColor || ColorPalette.MINT_700 }} style={styles.card} />
      {distance === 0 && <Picture name="ic_current_tier" width={110} style={styles.current} />}
      <NetworkImage uri={iconUrl} resizeMode="contain" style={styles.icon} />
      <Text captionMed WHITE>
        {translate('loyalty.new_tier')}
      </Text>
      <Text tormaBold WHITE role="heading" numberOfLines={1} style={styles.name}>
        {getOwnText(name)}
      </Text>
      {status ? (
        <ShrinkingText captionMed WHITE>
          {status}
        </ShrinkingText>
      ) : null}
    </View>
  );
};

function getStatus({ minPoints }: LoyaltyTier, distance: number, spent: number) {
  if (distance < 0) return translate('loyalty.unlock_this_tier');
  if (distance === 0) return translate('loyalty.at_current_tier');
  const missing = distance === 1 ? minPoints - spent : minPoints;
  // A customer whose own tier isn't in the list can have paid more than the first one needs.
  if (!(missing > 0)) return '';
  const point = numberWithDot(missing);
  return distance === 1 ? translate('loyalty.become_tier', { point }) : `${translate('loyalty.next_tier', { point })} *`;
}

const styles = StyleSheet.create({
  place: { height: 160, alignItems: 'center', marginHorizontal: 6 },
  card: { position: 'absolute', top: 34, left: 0, right: 0, height: 126, borderRadius: 8 },
  current: { position: 'absolute', top: 8 },
  icon: { width: 56, height: 56, marginTop: 4, marginBottom: 4 },
  name: { fontSize: 28, lineHeight: 36, paddingHorizontal: 12 },
});
