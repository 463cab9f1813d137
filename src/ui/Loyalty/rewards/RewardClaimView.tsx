import { ActivityIndicator, StyleSheet } from 'react-native';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { bottomSpace } from '@/ui/commons/layout';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import type { ClaimWords } from './claimWords';
import { RewardPrice } from './RewardPrice';

type Props = Partial<ClaimWords> & {
  readonly button: string;
  /** Set if the gift can be claimed. */
  readonly reward?: GiftHubReward;
  readonly isLoading: boolean;
  readonly onPress: () => void;
};

/** The content of the sheet; without a text it shows a loading state. */
export const RewardClaimView = ({ title, subTitle, image, imageStyle, reward, button, isLoading, onPress }: Props) => (
  <View>
    {title ? (
      <>
        <Text title2Bold GREY_950 role="heading" style={styles.text}>
          {title}
        </Text>
        <Text title4Reg GREY_600 style={[styles.text, styles.subTitle]}>
          {subTitle}
        </Text>
        {reward && <RewardCard reward={reward} />}
        {image && <Picture name={image} width={167} height={161} style={[styles.image, imageStyle]} />}
      </>
    ) : (
      <ActivityIndicator color={ColorPalette.MINT_400} style={styles.spinner} />
    )}
    <View WHITE style={styles.foot}>
      <AnimatedButton testID="claim_button" text={button} isLoading={isLoading} onPress={() => isLoading || onPress()} />
    </View>
  </View>
);

const RewardCard = ({ reward }: { readonly reward: GiftHubReward }) => (
  <View WHITE style={styles.card}>
    <NetworkImage uri={reward.asset?.imageUrl} default={{ color: ColorPalette.GREY_100 }} style={styles.picture} />
    <View style={styles.words}>
      <Text title4Med GREY_900 numberOfLines={2}>
        {reward.name}
      </Text>
      <RewardPrice reward={reward} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  text: { marginHorizontal: 32, textAlign: 'center' },
  subTitle: { marginTop: 10 },
  image: { alignSelf: 'center' },
  spinner: { marginVertical: 40 },
  card: {
    ...Shadows.black06Top,
    width: 302,
    maxWidth: '92%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 40,
    marginBottom: 45,
    padding: 8,
    borderRadius: 12,
  },
  picture: { width: 87, height: 87, borderRadius: 8 },
  words: { flex: 1, gap: 8 },
  foot: { padding: 16, paddingBottom: 16 + bottomSpace },
});
