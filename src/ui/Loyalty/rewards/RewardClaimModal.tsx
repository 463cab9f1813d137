import { useEffect, useEffectEvent, useState } from 'react';
import { translate } from '@/i18n/translate';
import { getFailureText } from '@/model/errors';
import { getClaimState } from '@/model/loyalty/claim';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { NavigationService } from '@/navigation/NavigationService';
import * as sheet from '@/platform/messages/actionSheet';
import { showToast } from '@/platform/messages/toast';
import { useSelector } from '@/store/hooks';
import { selectLoyaltyTotalPointActive } from '@/store/loyalty/loyalty';
import { useClaimReward } from '@/store/loyalty/useClaimReward';
import { useMembership } from '@/store/loyalty/useMembership';
import { ClaimToast } from './ClaimToast';
import { getClaimWords } from './claimWords';
import { RewardClaimView } from './RewardClaimView';

type Props = {
  readonly reward?: GiftHubReward;
  readonly hideModal?: () => void;
  /** Called instead of `hideModal` after a successful claim. */
  readonly onSuccess?: () => void;
};

/** Claims a gift for coins, or explains why that isn't possible: `showModal(<RewardClaimModal reward={reward} />, { hiddenBottomSafeArea: true })`. */
export function RewardClaimModal({ reward, hideModal = sheet.hideModal, onSuccess = hideModal }: Props) {
  const currentBalance = useSelector(selectLoyaltyTotalPointActive);
  // The balance changes while the sheet is still open, so the old one is kept for its text.
  const [balanceBefore, setBalanceBefore] = useState<number>();
  const balance = balanceBefore ?? currentBalance;
  const { claim, isLoading, hasSucceeded, hasFailed } = useClaimReward(reward);
  const state = getClaimState(reward, balance);
  const { error, load } = useMembership();
  const hasNoBalance = balance === undefined && error !== null;

  const end = useEffectEvent(() => {
    if (hasSucceeded) onSuccess();
    else hideModal();
    showToast(<ClaimToast hasSucceeded={hasSucceeded} />, 5000, { toastContainer: { borderRadius: 12 } });
  });
  const isOver = hasSucceeded || hasFailed;
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  function press() {
    if (state === 'claimable' && !isOver) {
      setBalanceBefore(balance);
      return claim();
    }
    hideModal();
    if (hasSucceeded) NavigationService.navigate('CouponBox');
  }

  if (hasNoBalance) {
    const title = getFailureText(error) ?? translate('common.error_title');
    return (
      <RewardClaimView
        title={title}
        subTitle={translate('common.error_message')}
        button={translate('retry_button')}
        isLoading={false}
        onPress={load}
      />
    );
  }
  return (
    <RewardClaimView
      {...(reward && state !== 'unknown' && getClaimWords(state, reward, Number(balance)))}
      button={translate(state === 'claimable' ? 'gifthub.claim' : 'gifthub.got_it')}
      reward={state === 'claimable' ? reward : undefined}
      isLoading={isLoading}
      onPress={press}
    />
  );
}
