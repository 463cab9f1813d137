import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isOffered } from '@/model/loyalty/challenge';
import type { LoyaltyChallenge } from '@/model/loyalty/loyalty';
import { isAppDeeplink } from '@/navigation/links';
import { NavigationService } from '@/navigation/NavigationService';
import { isPageAddress } from '@/platform/addresses';
import { selectLoyaltyChallengeDynamicLink } from '@/store/app/remoteConfigs';
import { useDispatch, useSelector } from '@/store/hooks';
import { getFeatureLoyaltyChallenges, getLoyaltyChallenges } from '@/store/loyalty/actions';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { LoyaltyChallengeCard } from './LoyaltyChallengeCard';

/** The challenges that earn coins. Hidden if there are none. */
export function LoyaltyChallengeSection() {
  const dispatch = useDispatch();
  const { featureChallenge, challenge } = useSelector((state) => state.loyalty);
  const pages = useSelector(selectLoyaltyChallengeDynamicLink);
  useEffect(() => {
    dispatch(getFeatureLoyaltyChallenges.request());
    dispatch(getLoyaltyChallenges.request());
  }, [dispatch]);

  const challenges = [...(featureChallenge.data ?? []), ...(challenge.data ?? [])].filter(isOffered);
  if (challenges.length === 0) return null;

  function openChallenge({ id, metadata }: LoyaltyChallenge) {
    const address = metadata?.navigationUrl;
    const page = pages['challenge-detail'];
    if (!address && page) NavigationService.navigate('WebView', { uri: `${page}?challengeId=${id}` });
    else if (address && isPageAddress(address)) NavigationService.navigate('WebView', { uri: address });
    else if (address && isAppDeeplink(address)) NavigationService.openUrl(address);
  }

  return (
    <View style={styles.section}>
      <Touchable onPress={() => pages.challenges && NavigationService.navigate('WebView', { uri: pages.challenges })} style={styles.head}>
        <View style={styles.words}>
          <View style={styles.title}>
            <Text title2Bold GREY_950 role="heading">
              {translate('gifthub.loyalty_challenge_section_title')}
            </Text>
            <Picture name="gifthub_heart" width={20} />
          </View>
          <Text title4Reg GREY_600>
            {translate('gifthub.loyalty_challenge_section_description')}
          </Text>
        </View>
        <Icon name="ChevonRightLoyaltyWallet" width={24} height={24} />
      </Touchable>
      {featureChallenge.isLoading || challenge.isLoading ? (
        <ActivityIndicator color={ColorPalette.MINT_400} style={styles.cards} />
      ) : (
        // Browsers snap to each page; phones need a fixed step.
        <ScrollView
          horizontal
          pagingEnabled
          snapToInterval={PAGE_WIDTH}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          style={styles.cards}
          contentContainerStyle={styles.pages}
        >
          {challenges.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a challenge can be both featured and highlighted.
            <View key={`${item.id}${index}`} style={styles.page}>
              <LoyaltyChallengeCard item={item} onPress={openChallenge} />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const PAGE_WIDTH = 0.85 * DeviceInitialWidth;

const styles = StyleSheet.create({
  section: { paddingBottom: 20 },
  head: { flexDirection: 'row', alignItems: 'center', padding: 16, paddingBottom: 12 },
  words: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  cards: { height: 128 },
  // Lets the last card scroll to the left edge too.
  pages: { paddingRight: DeviceInitialWidth - PAGE_WIDTH },
  page: { width: PAGE_WIDTH, paddingLeft: 16 },
});
