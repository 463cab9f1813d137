import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isId } from '@/navigation/links';
import { NavigationService } from '@/navigation/NavigationService';
import { hideInAppMessage, type InAppMessage, onInAppMessage } from '@/platform/vendors/inAppMessages';
import { lazyView } from '@/ui/commons/lazyView';

const FlyingCampaignContainer = lazyView(() => import('./FlyingCampaignContainer'));

const GameEventName = { FLYING: 'flying' } as const;

type Game = { readonly name?: string; readonly extras: NonNullable<InAppMessage['extras']> };
/** A game is shown only on the screen that was open when its message came. */
type Pending = { readonly screen?: string; timer?: ReturnType<typeof setTimeout> };

/** Starts games from marketing messages, on any screen. Part of the first download, so that it misses no message; only the games load later. */
export function GameCampaignTrigger() {
  const [game, setGame] = useState<Game | null>(null);
  const pending = useRef<Pending | null>(null);

  function stop() {
    clearTimeout(pending.current?.timer);
    pending.current = null;
    setGame(null);
  }

  const receive = useEffectEvent(async (message: InAppMessage, closed: Promise<void>) => {
    const { campaign: name, hideInitialToast, ...extras } = message.extras ?? {};
    if (!isId(extras.eventId)) return;
    if (hideInitialToast) hideInAppMessage(message);
    clearTimeout(pending.current?.timer);
    const own: Pending = { screen: NavigationService.getCurrentScreenName() };
    pending.current = own;
    // The message would cover the game.
    await closed;
    if (pending.current !== own) return;
    own.timer = setTimeout(
      // A running game with the same name isn't started again.
      () => setGame((current) => (current && current.name === name ? current : { name, extras })),
      (Number(extras.delay) || 0) * 1000,
    );
  });
  const leave = useEffectEvent((screen?: string) => {
    if (pending.current && pending.current.screen !== screen) stop();
  });
  useEffect(() => {
    const endings = [
      onInAppMessage((message, closed) => void receive(message, closed)),
      NavigationService.onScreenChanged(({ currentScreen }) => leave(currentScreen)),
    ];
    return () => {
      for (const end of endings) end();
      clearTimeout(pending.current?.timer);
    };
  }, []);

  return game?.name === GameEventName.FLYING ? <FlyingCampaignContainer extras={game.extras} onComplete={stop} /> : null;
}
