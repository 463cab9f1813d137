import { useDispatch } from '@/store/hooks';
import { orderPayment } from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { WalletVeil, type WalletVeilProps } from './WalletVeil';

/** Covers the checkout while a wallet pays. Closing it cancels the payment. */
export function WalletProgress(properties: Omit<WalletVeilProps, 'onClose'>) {
  const { isExpress } = useRouteParams<'ZaloPayment'>();
  const { closePaymentView, leavePaymentView } = isExpress ? expressPayment : orderPayment;
  const dispatch = useDispatch();
  useOnLeave(() => dispatch(leavePaymentView()));
  return <WalletVeil {...properties} onClose={() => dispatch(closePaymentView())} />;
}
