import { translate } from '@/i18n/translate';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { share } from '@/platform/device/share';
import { showToast } from '@/platform/messages/toast';
import { LOW_TOAST } from '@/platform/messages/toastPlace';
import { sendEvent } from '@/platform/vendors/analytics';
import { isIOS } from '@/utils/system';

const say = (text: string) => showToast(text, 2000, LOW_TOAST);

export async function shareMerchant({ name, type, shareLink }: MerchantRecord) {
  sendEvent('Select Merchant Menu Share', { Type: type, isShare: true });
  try {
    const isShared = await share({ title: name, message: shareLink });
    // Only iPhones report whether anything was sent.
    if (isShared && isIOS) say(translate('title.share_success'));
  } catch {
    say(translate('common.error_title'));
  }
}
