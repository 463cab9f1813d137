import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { LoyaltyChallenge } from '@/model/loyalty/loyalty';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PopularBadge } from '@/ui/Loyalty/rewards/PopularBadge';
import { getDifference, getFormattedDateString } from '@/utils/date';

type Props = { readonly item: LoyaltyChallenge; readonly onPress: (challenge: LoyaltyChallenge) => void };

/** A challenge with the customer's progress, or the invitation to join it. */
export const LoyaltyChallengeCard = ({ item, onPress }: Props) => (
  <Touchable activeOpacity={0.8} onPress={() => onPress(item)} style={styles.card}>
    {item.logoUrl ? <NetworkImage uri={item.logoUrl} default={{ color: ColorPalette.GREY_100 }} style={styles.picture} /> : null}
    <View style={styles.words}>
      {item.isFeatured && <PopularBadge title={translate('gifthub.loyalty_challenge_featured')} />}
      <Text title4Med GREY_900 numberOfLines={2}>
        {item.name}
      </Text>
      {item.isAccepted ? <Progress {...item} /> : <Invitation {...item} />}
    </View>
  </Touchable>
);

function Progress({ endDate, currentPoint, targetPoint }: LoyaltyChallenge) {
  const now = Date.now();
  const hasProgress = currentPoint >= 0 && targetPoint > 0;
  const percent = Math.min(100, (currentPoint / targetPoint) * 100);
  return (
    <>
      {endDate && getDifference(now, endDate, 'millisecond') > 0 ? (
        <Text captionReg GREY_600>
          {translate('gifthub.loyalty_challenge_days_left', { count: getDifference(now, endDate) })}
        </Text>
      ) : null}
      {hasProgress && (
        <View style={styles.progress}>
          <View GREY_200 role="progressbar" aria-valuenow={Math.floor(percent)} style={styles.track}>
            <View MINT_500 style={[styles.fill, { width: `${percent}%` }]} />
          </View>
          <Text captionMed GREY_700>
            {`${currentPoint}/${targetPoint}`}
          </Text>
        </View>
      )}
    </>
  );
}

function Invitation({ endDate, metadata }: LoyaltyChallenge) {
  const date = getFormattedDateString(endDate, 'DD/MM/YYYY');
  return (
    <>
      {date ? (
        <Text captionReg GREY_600>
          {translate('gifthub.loyalty_challenge_end_date', { date })}
        </Text>
      ) : null}
      <View style={styles.button}>
        <Text captionMed MINT_600>
          {translate(metadata?.fromSystem === 'campaign' ? 'gifthub.loyalty_challenge_play' : 'gifthub.loyalty_challenge_join')}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    ...Shadows.black06Top,
    height: 116,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 6,
    marginLeft: 16,
    padding: 8,
    borderRadius: 12,
    backgroundColor: ColorPalette.WHITE,
  },
  picture: { width: 100, height: 100, borderRadius: 8 },
  words: { flex: 1, alignItems: 'flex-start', gap: 5 },
  progress: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden' },
  fill: { height: 8, borderRadius: 4 },
  button: { paddingVertical: 4, paddingHorizontal: 16, borderWidth: 1, borderColor: ColorPalette.MINT_400, borderRadius: 14 },
});
