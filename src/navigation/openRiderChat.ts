import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
import { hasVendors } from '@/platform/vendors/askVendor';
import { NavigationService } from './NavigationService';

/** Opens a conversation above the current screen, so that no form or payment is lost. It replaces a conversation that is in front. */
export function openRiderChat(channelId: string) {
  if (!hasVendors()) return void alert({ message: translate('chat.missing') });
  const isInFront = NavigationService.getCurrentScreenName() === 'ChatScreen';
  NavigationService[isInFront ? 'navigate' : 'push']('ChatScreen', { channelId });
}
