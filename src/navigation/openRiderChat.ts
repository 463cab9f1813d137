import { NavigationService } from './NavigationService';
import { RouteName } from './routes';

/** Lies over whatever is open, so that no form and no payment is lost. A conversation in front makes way for it. */
export function openRiderChat(channelId: string) {
  const isInFront = NavigationService.getCurrentScreenName() === RouteName.ChatScreen;
  NavigationService[isInFront ? 'navigate' : 'push'](RouteName.ChatScreen, { channelId });
}
