import { useState } from 'react';
import type { GiftHubReward } from '@/model/loyalty/giftHub';
import { useDispatch, useSelector, useStore } from '@/store/hooks';
import { claimReward } from '@/store/loyalty/actions';
import { selectGiftHubClaims } from '@/store/loyalty/giftHubState';

/** Claims a gift and follows the result. A screen that is opened again during the claim finds it here. */
export function useClaimReward(reward: GiftHubReward | undefined) {
  const dispatch = useDispatch();
  const store = useStore();
  const { claiming, claimed, claimError } = useSelector(selectGiftHubClaims);
  const [requestId, setRequestId] = useState(() => (claiming && claiming.rewardId === reward?.id ? claiming.requestId : null));

  function claim() {
    // A second press can come before the button shows the first one.
    if (!reward || selectGiftHubClaims(store.getState()).claiming?.rewardId === reward.id) return;
    const { id: rewardId, eventId, type: rewardType, campaign, tierId } = reward;
    const question = { requestId: String(Date.now()), rewardId, eventId, rewardType, campaign, tierId };
    setRequestId(question.requestId);
    dispatch(claimReward.request(question));
  }

  const isOwn = (request?: { readonly requestId: string } | null) => requestId !== null && request?.requestId === requestId;
  return { claim, isLoading: isOwn(claiming), hasSucceeded: claimed.some(isOwn), hasFailed: isOwn(claimError?.request) };
}
