import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
import { hasVendors } from './askVendor';
import { callVendor } from './callVendor';

/** The customer's contact data, shown to the support team. */
type Visitor = { readonly name?: string; readonly phone?: string; readonly email?: string };

const options = {
  agentAvailabilityEnabled: false,
  transcriptPromptEnabled: true,
  preChatFormEnabled: true,
  offlineFormEnabled: true,
  preChatFormOptions: { name: 'required', email: 'optional', phone: 'optional', department: 'optional' },
};

/**
 * Opens the support team's chat, and resolves when the customer closes it. In development an alert replaces the window of the chat's kit;
 * builds without that kit show the team's phone number.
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
