import { translate } from '@/i18n/translate';
import { CommonError, getFailureText } from '@/model/errors';
import { selectHasAdultDish, selectIsCashRefused } from '@/store/checkout/canOrder';
import { selectCheckoutDishes, selectCheckoutError } from '@/store/checkout/checkout';
import { useSelector } from '@/store/hooks';
import { useIsSelfPickup } from '@/store/merchant/merchantScreen';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';
import { ObstacleBand } from './ObstacleBand';
import { useLostWallets } from './useLostWallets';

type Props = { readonly merchantId: string; readonly onRetry: () => void };

/** The reason why the order button is disabled, if there is one. */
export function OrderObstacle({ merchantId, onRetry }: Props) {
  const error = useSelector(selectCheckoutError);
  const failure = getFailureText(error);
  const hasProblem = useSelector(selectCheckoutDishes).some(({ errorReason }) => errorReason);
  const isCashRefused = useSelector(selectIsCashRefused);
  const hasAdultDish = useSelector(selectHasAdultDish);
  const isPickup = useIsSelfPickup(merchantId);

  const readWallets = useLostWallets();
  // A refusal would only be told again.
  useRetryOnReturn(onRetry, error === CommonError.NETWORK_FAILED);

  const text =
    (hasProblem && translate('checkout.check_items')) ||
    failure ||
    (readWallets && translate('checkout.wallet_unknown')) ||
    (isCashRefused && translate(isPickup && !hasAdultDish ? 'checkout.no_cash_for_pickup' : 'checkout.no_cash_for_adults'));
  if (!text) return null;
  const retry = failure ? onRetry : readWallets;
  return <ObstacleBand text={text} onRetry={hasProblem ? undefined : retry} />;
}
