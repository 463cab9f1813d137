import { translate } from '@/i18n/translate';
import type { GroupCart } from '@/model/groupOrder/groupCart';
import { getInvitationLink } from '@/navigation/groupOrderLink';
import { copyText } from '@/platform/device/clipboard';
import { share } from '@/platform/device/share';
import { hideModal } from '@/platform/messages/actionSheet';
import { tellFailure } from '@/platform/messages/tellFailure';
import { showToast } from '@/platform/messages/toast';
import { LOW_TOAST } from '@/platform/messages/toastPlace';
import { sendEvent } from '@/platform/vendors/analytics';
import { isIOS } from '@/utils/system';

/** The event leaves out the link, because anyone who has it can join. */
const track = (name: string, { id: groupCartId, merchantName }: GroupCart) => sendEvent(name, { merchantName, groupCartId }, { alsoBraze: true });

export async function copyInvitation(cart: GroupCart) {
  if (!(await copyText(getInvitationLink(cart)))) return;
  showToast(translate('group_order.invite_link_copied'), 3000, LOW_TOAST);
  hideModal();
  track('Copy Invitation Link', cart);
}

export async function shareInvitation(cart: GroupCart) {
  const link = getInvitationLink(cart);
  const message = translate('group_order.share_message', { merchant: cart.merchantName });
  const title = translate('group_order.invitation_modal.button_share');
  try {
    await share(isIOS ? { title, message: link } : { title, message, url: link });
    track('Share Invitation Link', cart);
  } catch {
    tellFailure();
  }
}
