import { selectAbTestRecommendMerchant } from '@/store/app/remoteConfigs';
import { useSelector, useStore } from '@/store/hooks';
import { getRecommendMerchant } from '@/store/merchant/actions';
import { selectRecommendedMerchants } from '@/store/merchant/recommendedMerchants';

/** Lets the merchant's own page load first, in milliseconds. */
const PAUSE = 200;

/** Merchants similar to the last one that was opened from a list, shown when the customer returns to the list. */
export function useRecommendations(isWanted: boolean) {
  const { getState, dispatch } = useStore();
  const recommended = useSelector(selectRecommendedMerchants);

  function recommend(merchantId: string) {
    if (isWanted && selectAbTestRecommendMerchant(getState())) setTimeout(() => dispatch(getRecommendMerchant.request(merchantId)), PAUSE);
  }
  return { ...recommended, recommend };
}
