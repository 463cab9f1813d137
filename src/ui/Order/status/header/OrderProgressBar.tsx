import { translate } from '@/i18n/translate';
import { isKxDelayed } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { getDateText, getOrderProgressStep, getStepTitleKey, needShowOrderProgress, orderProgressSteps } from '@/model/order/progress';
import { selectTransitionScreenDelayInSecond } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { ProgressSteps } from './ProgressSteps';

/** The four steps of an order. */
export function OrderProgressBar({ order }: { readonly order: Order }) {
  const delay = useSelector(selectTransitionScreenDelayInSecond);
  if (!needShowOrderProgress(order.deliveryType)) return null;
  const current = getOrderProgressStep(isKxDelayed(order, delay) ? { ...order, status: 'ACCEPTED' } : order);
  const steps = orderProgressSteps.map((step) => ({
    title: translate(getStepTitleKey(step, order.deliveryType)),
    dateText: getDateText(order, step),
  }));
  return <ProgressSteps steps={steps} current={current ? orderProgressSteps.indexOf(current) : -1} />;
}
