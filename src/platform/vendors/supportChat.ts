import { translate } from '@/i18n/translate';
import { alert } from '@/platform/alert';
import { hasVendors } from './askVendor';
import { callVendor } from './callVendor';

/** What the support team should know of whoever writes to it. */
type Visitor = { readonly name?: string; readonly phone?: string; readonly email?: string };

const options = {
  agentAvailabilityEnabled: false,
  transcriptPromptEnabled: true,
  preChatFormEnabled: true,
  offlineFormEnabled: true,
  preChatFormOptions: { name: 'required', email: 'optional', phone: 'optional', department: 'optional' },
};

/**
 * Opens the support team's chat, and ends when the customer closes it. In development an alert stands for the window of the chat's own kit;
 * a build without that kit gives the team's number.
 */
export async function startChat(visitor: Visitor) {
  if (!hasVendors()) return alert({ title: translate('help_msg_button'), message: translate('express.contact_our_hotline') });
  const closeButton = translate('alert.button.close');
  callVendor('zendesk', 'startChat', { ...visitor, ...options, closeButton });
  const { name, phone, email } = visitor;
  await alert({
    title: translate('help_msg_button'),
    message: [name, phone, email].filter(Boolean).join('\n'),
    buttons: [{ text: closeButton }],
  });
}
