import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
import { openDialog } from '@/platform/messages/dialog';
import { sendEvent } from '@/platform/vendors/analytics';
import type { RootState } from '@/store';
import { selectIsCorrectAddress, selectOrderToAddress } from '@/store/address/address';
import { selectValidatedOrder } from '@/store/checkout/checkout';
import { selectChosenDeliveryType } from '@/store/merchant/merchantScreen';
import { selectMerchantInfo } from '@/store/merchant/merchantState';

/** Asks the questions that have to be answered before the order. Returns whether to order. */
export async function confirmOrder(getState: () => RootState, merchantId: string) {
  const address = selectOrderToAddress(getState());
  if (!(await confirmPlace(getState(), merchantId))) return false;
  if (selectValidatedOrder(getState())?.hasDuplicateOrder && !(await confirmAnother())) return false;
  // During the questions the delivery address can follow its saved one to another place.
  return selectOrderToAddress(getState()) === address || confirmPlace(getState(), merchantId);
}

/** Asks the customer to confirm the address, or the self-pickup. An address that is surely right needs no question. */
async function confirmPlace(state: RootState, merchantId: string) {
  const isPickup = selectChosenDeliveryType(state, merchantId) === 'SELF_PICKUP';
  if (!isPickup && selectIsCorrectAddress(state)) return true;

  const answer = await openDialog(
    isPickup
      ? {
          image: 'img_self_pickup',
          title: translate('pickup_alert.title', { eta: selectMerchantInfo(state, merchantId)?.prepareTimeInMinutes ?? '' }),
          subtitle: selectValidatedOrder(state)?.fromName,
          confirmButtonTitle: translate('confirm_button'),
          cancelButtonTitle: translate('cancel_button'),
        }
      : {
          image: 'location_alert',
          title: selectOrderToAddress(state),
          confirmButtonTitle: translate('address_alert.ok'),
          cancelButtonTitle: translate('address_alert.cancel'),
        },
  );
  if (answer === 'closed') return false;
  sendEvent(isPickup ? 'Self Pickup Alert Button Pressed' : 'Location Alert Button Pressed', { type: answer });
  return answer === 'confirm';
}

/** The customer has an unfinished order at this merchant: asks whether to place another one. */
async function confirmAnother() {
  const answer = await alert({
    title: translate('duplicate_order.title'),
    message: translate('duplicate_order.description'),
    buttons: [
      { text: translate('duplicate_order.ok'), style: 'destructive' },
      { text: translate('duplicate_order.cancel'), style: 'cancel' },
    ],
  });
  sendEvent(answer === 0 ? 'Place duplicated order' : 'Cancel duplicated order');
  return answer === 0;
}
