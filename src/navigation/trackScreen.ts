import { checkLocationEnabled } from '@/platform/checkLocationEnabled';
import { sendScreen } from '@/platform/vendors/analytics';

/** What analytics may hear of a screen's parameters: ids and origins, nothing that was typed and nothing that belongs to a payment. */
const harmless = new Set([
  'merchantId',
  'orderId',
  'bookingId',
  'dishId',
  'collectionId',
  'menuSectionId',
  'eventId',
  'rewardId',
  'presentDishId',
  'presentCategoryId',
  'presentCategoryIndex',
  'subHomeType',
  'merchantType',
  'target',
  'from',
  'fromScreen',
  'from_section',
  'index_merchant',
  'stepLabel',
  'verificationType',
  'isAfterOnboarding',
  'isFromDeeplink',
]);

const getHarmlessParams = (params: object = {}) =>
  Object.fromEntries(
    Object.entries(params).filter(([name, value]) => harmless.has(name) && typeof value !== 'object' && typeof value !== 'function'),
  );

/** These send an event of their own, with what they have loaded. */
const ownEvent: readonly string[] = ['Merchant', 'Basket'];

type Visit = { readonly name: string; readonly params?: object; readonly previous?: string };

export async function trackScreen({ name, params, previous }: Visit) {
  const isDialogOfReview = [name, previous].sort().join() === 'GroupOrderReview,ModalDialog';
  if (ownEvent.includes(name) || isDialogOfReview) return;
  const properties = { ...getHarmlessParams(params), ...(previous && { 'previous screen': previous }) };
  if (name !== 'OrderStatus') return sendScreen(name, properties);
  sendScreen(name, { ...properties, location: await checkLocationEnabled() });
}
