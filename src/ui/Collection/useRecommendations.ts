import { useEffect } from 'react';
import { selectAbTestRecommendMerchant } from '@/store/app/remoteConfigs';
import { useSelector, useStore } from '@/store/hooks';
import { getRecommendMerchant, resetRecommendMerchant } from '@/store/merchant/actions';
import { selectRecommendedMerchants } from '@/store/merchant/recommendedMerchants';

/** The merchant's own page comes first. */
const PAUSE = 200;

/** Merchants like the one that was opened last from a list, for when the customer comes back to it. */
export function useRecommendations(isWanted: boolean) {
  const { getState, dispatch } = useStore();
  const recommended = useSelector(selectRecommendedMerchants);
  useEffect(() => () => void dispatch(resetRecommendMerchant()), [dispatch]);

  function recommend(merchantId: string) {
    if (isWanted && selectAbTestRecommendMerchant(getState())) setTimeout(() => dispatch(getRecommendMerchant.request(merchantId)), PAUSE);
  }
  return { ...recommended, recommend };
}
