import { useDispatch, useSelector } from '@/store/hooks';
import { getSavedPayments } from '@/store/payment/actions';
import { selectHasWalletFailed } from '@/store/payment/paymentManagementScreen';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';

/** If the linked wallets couldn't be read: a function that tries again. That also happens by itself when the line is back. */
export function useLostWallets() {
  const dispatch = useDispatch();
  const hasFailed = useSelector(selectHasWalletFailed);
  const retry = () => void dispatch(getSavedPayments.request());
  useRetryOnReturn(retry, hasFailed);
  return hasFailed ? retry : undefined;
}
