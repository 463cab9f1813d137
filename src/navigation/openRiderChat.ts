import { NavigationService } from './NavigationService';

/** Opens a conversation above the current screen, so that no form or payment is lost. It replaces a conversation that is in front. */
export function openRiderChat(channelId: string) {
  const isInFront = NavigationService.getCurrentScreenName() === 'ChatScreen';
  NavigationService[isInFront ? 'navigate' : 'push']('ChatScreen', { channelId });
}
