import { StyleSheet } from 'react-native';
import { getOwnText } from '@/i18n/ownText';
import { translate } from '@/i18n/translate';
import { openPage } from '@/navigation/openPage';
import { selectLoyaltyDynamicLink } from '@/store/app/remoteConfigs';
import { useSelector } from '@/store/hooks';
import { bottomSpace } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { LoyaltyChallengeSection } from '@/ui/Loyalty/challenges/LoyaltyChallengeSection';
import { QuestionsLink } from '@/ui/Loyalty/questions/QuestionsLink';
import { LoyalSectionContainer } from '@/ui/Loyalty/rewards/LoyalSectionContainer';

/** Ways to spend and earn coins, and answers to questions. */
export const WalletSections = () => (
  <>
    <LoyalSectionContainer />
    <Band />
    <LoyaltyChallengeSection />
    <Band />
    <CoinGuide />
    <Questions />
  </>
);

const Band = () => <View GREY_100 style={styles.band} />;

function CoinGuide() {
  const address = getOwnText(useSelector(selectLoyaltyDynamicLink));
  return (
    <View MINT_900 style={styles.guide}>
      <Picture name="img_loyalty_get_point" width={375} style={styles.art} />
      <Text title2Bold WHITE role="heading">
        {translate('loyalty.get_coin')}
      </Text>
      {address ? (
        <Touchable BLACK hitSlop={4} onPress={() => openPage(address)} style={styles.button}>
          <Text title4Med WHITE>
            {translate('loyalty.learn_now')}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const Questions = () => (
  <View GREY_100 style={styles.questions}>
    <Band />
    <QuestionsLink />
  </View>
);

const styles = StyleSheet.create({
  band: { height: 7 },
  guide: { minHeight: 102, justifyContent: 'space-between', gap: 12, padding: 16, overflow: 'hidden' },
  art: { position: 'absolute', right: 0, bottom: 0 },
  button: {
    width: 147,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ColorPalette.WHITE,
    borderRadius: 8,
  },
  questions: { paddingBottom: 16 + bottomSpace },
});
