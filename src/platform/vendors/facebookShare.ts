import { translate } from '@/i18n/translate';
import { AnalyticsTarget } from '@/model/app/analytics';
import { isPageAddress } from '@/platform/addresses';
import { share } from '@/platform/device/share';
import { ask } from '@/platform/messages/ask';
import { hasVendors } from './askVendor';
import { callVendor } from './callVendor';

/**
 * Lets the customer share a link on Facebook; true once it is posted. In development an alert replaces Facebook's dialog;
 * builds without Facebook's kit open the phone's share sheet.
 */
export async function shareOnFacebook(contentUrl: string, quote = '') {
  if (!isPageAddress(contentUrl)) return false;
  if (!hasVendors()) return share({ message: quote, url: contentUrl });
  const isPosted = await ask({
    title: 'Facebook',
    message: `${quote}\n${contentUrl}`.trim(),
    confirm: translate('alert.button.ok'),
    cancel: translate('alert.button.cancel'),
  });
  if (isPosted) callVendor(AnalyticsTarget.FACEBOOK, 'shareLink', { contentType: 'link', contentUrl, quote });
  return isPosted;
}
