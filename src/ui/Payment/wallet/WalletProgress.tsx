import { useEffect } from 'react';
import { useDispatch } from '@/store/hooks';
import { orderPayment } from '@/store/payment/actions';
import { expressPayment } from '@/store/payment/expressPayment';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { WalletVeil, type WalletVeilProps } from './WalletVeil';

/** Lies over the checkout while a wallet pays. To close it is to give the payment up. */
export function WalletProgress(properties: Omit<WalletVeilProps, 'onClose'>) {
  const { isExpress } = useRouteParams<'ZaloPayment'>();
  const { closePaymentView, leavePaymentView } = isExpress ? expressPayment : orderPayment;
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(leavePaymentView()), [dispatch, leavePaymentView]);
  return <WalletVeil {...properties} onClose={() => dispatch(closePaymentView())} />;
}
