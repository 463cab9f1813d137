import { useEffect, useEffectEvent, useState } from 'react';
import { readFlyingCampaign } from '@/model/loyalty/flyingCampaign';
import { NavigationService } from '@/navigation/NavigationService';
import { showToast } from '@/platform/messages/toast';
import type { InAppMessage } from '@/platform/vendors/inAppMessages';
import { useDispatch, useSelector } from '@/store/hooks';
import { claimGameReward } from '@/store/loyalty/actions';
import { selectGameReward } from '@/store/loyalty/gameReward';
import { ColorPalette } from '@/ui/commons/theme';
import { FlyingCampaign } from './FlyingCampaign';
import { FlyingCampaignToast } from './FlyingCampaignToast';

type Props = { readonly extras: NonNullable<InAppMessage['extras']>; readonly onComplete: () => void };

const TOAST = {
  noOverlay: true,
  animationName: 'slideUp',
  toastContainer: { bottom: 36, backgroundColor: ColorPalette.TRANSPARENT },
} as const;

/** Shows a game, and claims the reward that the customer has caught. */
export function FlyingCampaignContainer({ extras, onComplete }: Props) {
  const dispatch = useDispatch();
  const [campaign] = useState(() => readFlyingCampaign(extras));
  const [isCaught, setIsCaught] = useState(false);
  const { isLoading, error } = useSelector(selectGameReward);

  const end = useEffectEvent(() => {
    if (campaign && isCaught && !error) celebrate(campaign);
    onComplete();
  });
  const isOver = !campaign || (isCaught && !isLoading);
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  if (!campaign) return null;
  function finish(hasCaught: boolean) {
    if (!campaign || !hasCaught) return onComplete();
    const { eventId, rewardId } = campaign;
    dispatch(claimGameReward.request({ eventId, rewardId }));
    setIsCaught(true);
  }
  return <FlyingCampaign campaign={campaign} onComplete={finish} />;
}

function celebrate({ showsToast, winningTitle, winningButton, page, isPageFullScreen }: NonNullable<ReturnType<typeof readFlyingCampaign>>) {
  const openPage = page ? () => NavigationService.navigate('WebView', { uri: page, fullscreen: isPageFullScreen }) : undefined;
  if (showsToast) showToast(<FlyingCampaignToast title={winningTitle} button={winningButton} onPress={openPage} />, 3000, TOAST);
  else openPage?.();
}
