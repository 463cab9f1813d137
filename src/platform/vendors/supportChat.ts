import { translate } from '@/i18n/translate';
import { callPhone } from '@/platform/device/callPhone';
import { ask } from '@/platform/messages/ask';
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

/** Opens the support team's chat. Its kit isn't part of this build, so the customer is offered a call to the hotline. */
export async function startChat(visitor: Visitor, hotline: string) {
  callVendor('zendesk', 'startChat', { ...visitor, ...options, closeButton: translate('alert.button.close') });
  const wantsToCall = await ask({
    message: translate('express.contact_our_hotline'),
    confirm: translate('help_action_sheet_options.call_to_us'),
    cancel: translate('alert.button.close'),
  });
  if (wantsToCall) callPhone(hotline);
}
