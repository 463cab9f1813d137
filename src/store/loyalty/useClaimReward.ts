import { useState } from 'react';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { useDispatch, useSelector, useStore } from '@/store/hooks';
import { claimReward } from '@/store/loyalty/actions';
import { selectClaimUnderWay, selectGiftHubClaims } from '@/store/loyalty/giftHubState';

/** Claims a gift and follows the result. A screen that is opened again during the claim finds it here. */
export function useClaimReward(reward: GiftHubReward | undefined) {
  const dispatch = useDispatch();
  const store = useStore();
  const { claiming, claimed, claimError } = useSelector(selectGiftHubClaims);
  const [requestId, setRequestId] = useState(() => selectClaimUnderWay(store.getState(), reward?.id)?.requestId);

  function claim() {
    if (!reward) return;
    // A second press can come before the button shows the first one: the gift is paid for once.
    const underWay = selectClaimUnderWay(store.getState(), reward.id);
    if (underWay) return setRequestId(underWay.requestId);
    const { id: rewardId, eventId, type: rewardType, campaign, tierId } = reward;
    const question = { requestId: String(Date.now()), rewardId, eventId, rewardType, campaign, tierId };
    setRequestId(question.requestId);
    dispatch(claimReward.request(question));
  }

  const isOwn = (request?: { readonly requestId: string }) => requestId !== undefined && request?.requestId === requestId;
  return { claim, isLoading: claiming.some(isOwn), hasSucceeded: claimed.some(isOwn), hasFailed: isOwn(claimError?.request) };
}
