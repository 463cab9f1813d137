import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import { getCustomerTier, getTierProgress, type LoyaltyProfile } from '@/model/loyalty/loyalty';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { Tooltip } from '@/ui/commons/tooltip/Tooltip';
import { View } from '@/ui/commons/View';
import { TierProgressBar } from '@/ui/Loyalty/TierProgressBar';
import { getFormattedDateString } from '@/utils/date';
import { numberWithDot } from '@/utils/number';

/** How much is missing for the next tier, or to keep the current one, and the date until which orders count. */
export function TierGoal({ profile }: { readonly profile: LoyaltyProfile }) {
  const { remaining, percent } = getTierProgress(profile);
  const date = getFormattedDateString(profile.rerankedDate, 'DD/MM/YYYY');
  return (
    <View style={styles.goal}>
      {remaining > 0 && <TierProgressBar percent={percent} width="100%" />}
      <View style={styles.line}>
        <Text captionMed WHITE numberOfLines={2} style={styles.text}>
          {getGoalText(profile, remaining)}
        </Text>
        {date ? (
          <Tooltip tooltipText={translate('loyalty.hint', { date })} containerStyle={styles.hint}>
            <Icon name="Info" fill={ColorPalette.WHITE} accessibilityLabel={translate('icon.help')} />
          </Tooltip>
        ) : null}
      </View>
    </View>
  );
}

function getGoalText(profile: LoyaltyProfile, remaining: number) {
  if (remaining === 0) return translate('loyalty.get_max_tier');
  const point = numberWithDot(remaining);
  const next = getOwnText(profile.nextTier?.metadata?.name);
  if (next) return translate('loyalty.get_next_tier', { point, tierName: next });
  const tierName = getCustomerTier(profile);
  return tierName && translate('loyalty.get_stay_tier', { point, tierName });
}

const styles = StyleSheet.create({
  goal: { gap: 6, padding: 16, paddingTop: 0, paddingBottom: 12, pointerEvents: 'box-none' },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 6, pointerEvents: 'box-none' },
  text: { flexShrink: 1, pointerEvents: 'none' },
  hint: { minHeight: 56, justifyContent: 'center', borderRadius: 8 },
});
