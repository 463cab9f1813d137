import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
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

/** Opens the support team's chat. Its kit isn't part of this build, so an alert names the team's phone number. */
export async function startChat(visitor: Visitor) {
  callVendor('zendesk', 'startChat', { ...visitor, ...options, closeButton: translate('alert.button.close') });
  await alert({ title: translate('help_msg_button'), message: translate('express.contact_our_hotline') });
}
