import { checkLocationEnabled } from '@/platform/place/checkLocationEnabled';
import { sendScreen } from '@/platform/vendors/analytics';

/** The screen parameters that analytics may receive: ids and origins, nothing that was typed and nothing about payments. */
const allowedParams = new Set([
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
    Object.entries(params).filter(([name, value]) => allowedParams.has(name) && typeof value !== 'object' && typeof value !== 'function'),
  );

/** These screens send an event of their own, with data that they load first. */
const ownEvent: readonly string[] = ['Merchant', 'Basket'];

type Visit = { readonly name: string; readonly params?: object; readonly previous?: string };

export async function trackScreen({ name, params, previous }: Visit) {
  const isDialogOfReview = [name, previous].sort().join() === 'GroupOrderReview,ModalDialog';
  if (ownEvent.includes(name) || isDialogOfReview) return;
  const properties = { ...getHarmlessParams(params), ...(previous && { 'previous screen': previous }) };
  if (name !== 'OrderStatus') return sendScreen(name, properties);
  sendScreen(name, { ...properties, location: await checkLocationEnabled() });
}
