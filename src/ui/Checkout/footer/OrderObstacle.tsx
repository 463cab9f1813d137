import { translate } from '@/i18n/translate';
import { CommonError, getFailureText } from '@/model/errors';
import { selectHasAdultDish, selectIsCashRefused } from '@/store/checkout/canOrder';
import { selectCheckoutDishes, selectCheckoutError } from '@/store/checkout/checkout';
import { useDispatch, useSelector } from '@/store/hooks';
import { useIsSelfPickup } from '@/store/merchant/merchantScreen';
import { getSavedPayments } from '@/store/payment/actions';
import { selectHasWalletFailed } from '@/store/payment/paymentManagementScreen';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';
import { ObstacleBand } from './ObstacleBand';

type Props = { readonly merchantId: string; readonly onRetry: () => void };

/** The reason why the order button is disabled, if there is one. */
export function OrderObstacle({ merchantId, onRetry }: Props) {
  const error = useSelector(selectCheckoutError);
  const failure = getFailureText(error);
  const hasProblem = useSelector(selectCheckoutDishes).some(({ errorReason }) => errorReason);
  const isCashRefused = useSelector(selectIsCashRefused);
  const hasAdultDish = useSelector(selectHasAdultDish);
  const isPickup = useIsSelfPickup(merchantId);

  const dispatch = useDispatch();
  const hasWalletFailed = useSelector(selectHasWalletFailed);
  const readWallets = () => void dispatch(getSavedPayments.request());
  // A refusal would only be told again.
  useRetryOnReturn(onRetry, error === CommonError.NETWORK_FAILED);
  useRetryOnReturn(readWallets, hasWalletFailed);

  const text =
    (hasProblem && translate('checkout.check_items')) ||
    failure ||
    (hasWalletFailed && translate('checkout.wallet_unknown')) ||
    (isCashRefused && translate(isPickup && !hasAdultDish ? 'checkout.no_cash_for_pickup' : 'checkout.no_cash_for_adults'));
  if (!text) return null;
  const retry = failure ? onRetry : readWallets;
  return <ObstacleBand text={text} onRetry={(failure || hasWalletFailed) && !hasProblem ? retry : undefined} />;
}
