import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { translate } from '@/i18n/translate';
import { isWithinReach } from '@/model/loyalty/claim';
import { showModal } from '@/platform/messages/actionSheet';
import { sendEvent } from '@/platform/vendors/analytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { type GiftId, getGiftDetail } from '@/store/loyalty/actions';
import { selectGiftHub, useGift } from '@/store/loyalty/giftHubState';
import { selectLoyaltyTotalPointActive } from '@/store/loyalty/loyalty';
import { useMembership } from '@/store/loyalty/useMembership';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { FadingBar } from '@/ui/commons/FadingBar';
import { trackScroll } from '@/ui/commons/motion';
import { Screen } from '@/ui/commons/Screen';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { RewardClaimModal } from '@/ui/Loyalty/rewards/RewardClaimModal';
import { COVER_HEIGHT, GiftCover } from './GiftCover';
import { GiftTerms } from './GiftTerms';
import { RewardBlock } from './RewardBlock';

/** One gift, and the way to claim it. */
export function GiftDetail() {
  const { eventId, rewardId } = useRouteParams<'GiftDetail'>();
  return <Gift key={`${eventId} ${rewardId}`} eventId={eventId} rewardId={rewardId} />;
}

function Gift(id: GiftId) {
  const dispatch = useDispatch();
  const reward = useGift(id);
  const { isLoading, error } = useSelector(selectGiftHub).detail;
  useMembership();
  const balance = useSelector(selectLoyaltyTotalPointActive);
  const [scrollY] = useState(() => new Animated.Value(0));
  const load = useLoadOnOpen(() => dispatch(getGiftDetail.request(id)));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a visit counts once, even if the gift loads again.
  useEffect(() => {
    if (!reward) return;
    const { id: rewardId, type: rewardType, name, campaign, tierId, eventId } = reward;
    sendEvent('Gift Visit', { rewardId, rewardType, name, campaign, tierId, eventId }, { alsoBraze: true });
  }, [reward?.id]);

  if (!reward) return <Screen title={translate('gifthub.gift_detail_page_title')} isLoading={isLoading || !error} error={error} onRetry={load} />;
  return (
    <Screen bar={<FadingBar isOnDark title={translate('gifthub.gift_detail_page_title')} scrollY={scrollY} edge={COVER_HEIGHT - 56} />}>
      <GiftCover reward={reward} scrollY={scrollY} />
      <Animated.ScrollView showsVerticalScrollIndicator={false} {...trackScroll(scrollY)} contentContainerStyle={{ paddingTop: COVER_HEIGHT }}>
        <View WHITE>
          <RewardBlock reward={reward} balance={balance} />
          <GiftTerms reward={reward} />
        </View>
      </Animated.ScrollView>
      <ButtonArea>
        <AnimatedButton
          text={translate('gifthub.claim')}
          // It explains itself when pressed, also for a gift that has run out.
          disabled={!isWithinReach(reward, balance)}
          forceTouchable
          onPress={() => showModal(<RewardClaimModal reward={reward} />, { hiddenBottomSafeArea: true })}
        />
      </ButtonArea>
    </Screen>
  );
}
