import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { countMissingCoins, getGiftOffer } from '@/model/loyalty/claim';
import { type GiftHubReward, getTierName } from '@/model/loyalty/giftHub';
import { transformCoins } from '@/model/loyalty/loyalty';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PopularBadge } from '@/ui/Loyalty/rewards/PopularBadge';
import { RewardPrice } from '@/ui/Loyalty/rewards/RewardPrice';
import { ThirdPartyBadge } from '@/ui/Loyalty/rewards/ThirdPartyBadge';
import { reduceSpace } from '@/utils/text';
import { CARD_WIDTH } from './layout';

type Props = {
  readonly reward: GiftHubReward;
  /** The customer's coins; undefined while unknown. */
  readonly balance?: number;
  readonly onPress: (reward: GiftHubReward) => void;
  readonly onClaim: (reward: GiftHubReward) => void;
};

/** A gift in the shop, with its price. */
export function GiftCard({ reward, balance, onPress, onClaim }: Props) {
  const offer = getGiftOffer(reward, balance);
  const isLocked = !reward.redeemable || countMissingCoins(reward, balance) > 0;
  return (
    <View>
      <Touchable activeOpacity={0.8} onPress={() => onPress(reward)} style={styles.card}>
        <View GREY_100 style={styles.picture}>
          <NetworkImage uri={reward.asset?.imageUrl} default={{ color: ColorPalette.GREY_100 }} style={StyleSheet.absoluteFill} />
          {offer === 'soldOut' && (
            <View BLACK_BACKGROUND_TRANSPARENT_60 style={[StyleSheet.absoluteFill, styles.cover]}>
              <Text title4Med WHITE>
                {translate('gifthub.status_out_of_gift')}
              </Text>
            </View>
          )}
          {reward.popular && <PopularBadge style={styles.popular} />}
          {isLocked && <Icon isRepeated name="GifthubLockReward" width={28} height={28} containerStyle={styles.lock} />}
          <ThirdPartyBadge type={reward.type} style={styles.partner} />
        </View>
        <Text title4Med GREY_900 numberOfLines={2} style={styles.name}>
          {reduceSpace(reward.name, '\n')}
        </Text>
        <GiftOffer reward={reward} balance={balance} offer={offer} />
      </Touchable>
      {offer === 'claimable' && <ClaimButton onPress={() => onClaim(reward)} />}
    </View>
  );
}

type OfferProps = Pick<Props, 'reward' | 'balance'> & { readonly offer: ReturnType<typeof getGiftOffer> };

function GiftOffer({ reward, balance, offer }: OfferProps) {
  switch (offer) {
    case 'soldOut':
      return <Words text={translate('gifthub.out_of_gift')} />;
    case 'otherTier':
      return (
        <View style={styles.offer}>
          <NetworkImage uri={reward.tier?.metadata?.iconUrl} resizeMode="contain" style={styles.tier} />
          <Text captionReg GREY_600 numberOfLines={1} style={styles.words}>
            {getTierName(reward)}
          </Text>
        </View>
      );
    case 'tooFewCoins':
      return <Words hasCoin text={translate('gifthub.redeem_remain_point', { point: transformCoins(countMissingCoins(reward, balance)) })} />;
    case 'claimed':
    case 'claimable':
      return (
        <View style={styles.offer}>
          <RewardPrice reward={reward} />
        </View>
      );
  }
}

/** Beside the price. A button can't be inside the card, which is one itself. */
const ClaimButton = ({ onPress }: { readonly onPress: () => void }) => (
  <Touchable MINT_50 hitSlop={8} onPress={onPress} style={styles.claim}>
    {CARD_WIDTH >= 150 && <Icon isRepeated name="GiftHubClaimIcon" width={14} height={14} fill={ColorPalette.MINT_600} />}
    <Text captionMed MINT_700>
      {translate('gifthub.claim')}
    </Text>
  </Touchable>
);

const Words = ({ text, hasCoin = false }: { readonly text: string; readonly hasCoin?: boolean }) => (
  <View style={styles.offer}>
    {hasCoin && <Picture name="gifthub_point_icon" width={14} />}
    <Text caption2Reg GREY_600 numberOfLines={1} style={styles.words}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, gap: 8 },
  picture: { width: CARD_WIDTH, height: CARD_WIDTH, borderRadius: 12, overflow: 'hidden' },
  cover: { alignItems: 'center', justifyContent: 'center' },
  popular: { position: 'absolute', top: 8, left: 8 },
  lock: { position: 'absolute', top: 8, right: 8 },
  partner: { transform: [{ translateX: 8 }, { translateY: 5 }, { scale: 0.8 }] },
  name: { minHeight: 36 },
  offer: { height: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  words: { flex: 1 },
  tier: { width: 20, height: 20 },
  claim: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 9,
    borderRadius: 14,
  },
});
