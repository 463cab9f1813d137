import { translate } from '@/i18n/translate';
import { isFinished } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { isOrderCompleted } from '@/model/order/status';
import { showModal } from '@/platform/messages/actionSheet';
import { startCsChatAction } from '@/store/app/actions';
import { pressed } from '@/store/asyncAction';
import { useDispatch, useSelector } from '@/store/hooks';
import { getOrder } from '@/store/order/actions';
import { selectIsOrderLoading } from '@/store/order/orderStatusScreen';
import { selectIsCancelPaymentProcessing } from '@/store/payment/payment';
import { OptionSheet } from '@/ui/commons/actionSheet/OptionSheet';
import { useCallHelp } from '@/ui/Order/useCallHelp';
import { useIsHost } from '@/ui/Order/useIsHost';
import { BarIcon, ReloadButton } from './BarIcon';

type Props = { readonly orderId: string; readonly order?: Order };

/** Buttons to load an ongoing order again, and to get help. Only the customer who has placed the order gets the second one. */
export function OrderStatusButtons({ orderId, order }: Props) {
  const isHost = useIsHost(order);
  if (!order) return null;
  return (
    <>
      {!isOrderCompleted(order.status) && <OrderReloadButton orderId={orderId} />}
      {isHost && <OrderHelpButton order={order} />}
    </>
  );
}

function OrderReloadButton({ orderId }: { readonly orderId: string }) {
  const dispatch = useDispatch();
  const reload = () => dispatch(pressed(getOrder.request({ orderId })));
  const isLoading = useSelector((state) => selectIsOrderLoading(state, orderId));
  return <ReloadButton isLoading={isLoading} onPress={reload} />;
}

/** An ongoing order has its help button at the lower edge instead. */
function OrderHelpButton({ order }: { readonly order: Order }) {
  const dispatch = useDispatch();
  const callHelp = useCallHelp(order);
  const isCancelling = useSelector(selectIsCancelPaymentProcessing);
  if (isCancelling || !(isFinished(order) || order.deliveryType === 'SELF_PICKUP')) return null;
  const options = [
    { label: translate('help_action_sheet_options.chat_with_us'), onPress: () => dispatch(startCsChatAction()) },
    { label: translate('help_action_sheet_options.call_to_us'), onPress: callHelp },
  ];
  return (
    <BarIcon
      name="HeadPhone"
      accessibilityLabel={translate('help_msg_button')}
      testID="help"
      onPress={() => showModal(<OptionSheet options={options} />, { hiddenNavigationBar: true })}
    />
  );
}
