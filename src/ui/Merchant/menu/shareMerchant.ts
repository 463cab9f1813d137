import { translate } from '@/i18n/translate';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { share } from '@/platform/device/share';
import { tellFailure } from '@/platform/messages/tellFailure';
import { showToast } from '@/platform/messages/toast';
import { LOW_TOAST } from '@/platform/messages/toastPlace';
import { sendEvent } from '@/platform/vendors/analytics';
import { isIOS } from '@/utils/system';

export async function shareMerchant({ name, type, shareLink }: MerchantRecord) {
  sendEvent('Select Merchant Menu Share', { Type: type, isShare: true });
  try {
    const isShared = await share({ title: name, message: shareLink });
    // Only iPhones report whether anything was sent.
    if (isShared && isIOS) showToast(translate('title.share_success'), 2000, LOW_TOAST);
  } catch {
    tellFailure();
  }
}
