import { confirmGroupEnd } from '@/dialogs/confirmGroupEnd';
import { translate } from '@/i18n/translate';
import type { Basket } from '@/model/basket/basket';
import { sendEvent } from '@/platform/vendors/analytics';
import { requestRemoveOrLeave } from '@/store/groupOrder/actions';
import { selectIsGroupOrderProcessing, selectIsGuestAlreadyConfirmed } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { ColorPalette } from '@/ui/commons/theme';
import { BasketListSectionHeader } from './BasketListSectionHeader';

/** The headline above the group order. The host can delete it there; a guest can leave until their dishes are confirmed or being ordered. */
export function GroupSectionHeader({ basket }: { readonly basket?: Basket }) {
  const dispatch = useDispatch();
  const hasConfirmed = useSelector(selectIsGuestAlreadyConfirmed);
  const isProcessing = useSelector(selectIsGroupOrderProcessing);
  if (!basket) return null;
  const { isHost = false, merchantId } = basket;

  async function deleteOrLeave() {
    if (!(await confirmGroupEnd(isHost))) return;
    dispatch(requestRemoveOrLeave.request(null));
    sendEvent(`${isHost ? 'Remove' : 'Leave'} Group Order`, { merchantId }, { alsoBraze: true });
  }

  return (
    <BasketListSectionHeader
      title={translate('group_order.title')}
      buttonName={translate(isHost ? 'common.delete' : 'group_order.action.leave_group')}
      buttonColor={ColorPalette.RED_400}
      showButton={isHost || (!hasConfirmed && !isProcessing)}
      onPress={deleteOrLeave}
    />
  );
}
