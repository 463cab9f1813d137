import { NavigationService } from './NavigationService';

/** Lies over whatever is open, so that no form and no payment is lost. A conversation in front makes way for it. */
export function openRiderChat(channelId: string) {
  const isInFront = NavigationService.getCurrentScreenName() === 'ChatScreen';
  NavigationService[isInFront ? 'navigate' : 'push']('ChatScreen', { channelId });
}
