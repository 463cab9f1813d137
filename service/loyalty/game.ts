import { tellApps } from '../app/apps';
import { type Area, defineArea } from '../area';
import { createPrize, prizes } from '../seed/game';
import { GAME_EVENT } from '../seed/promotion';
import { promotion } from './promotion';

type GameState = { rounds: number };

/** The game with the flying ghost. Its reward is drawn here, before the game starts. */
export const game: Area<GameState> = defineArea({
  name: 'game',
  seed: () => ({ rounds: 0 }),
  routes() {},
  desk: {
    messages: [
      {
        kind: 'button',
        id: 'fly',
        label: 'Let a ghost fly over the app',
        hint: 'A reward game: who catches it gets a coupon',
        press: startRound,
      },
    ],
  },
});

/** Each round has its own reward, which a customer can get once. */
function startRound() {
  game.state.rounds += 1;
  const eventKey = `ghost${game.state.rounds}`;
  const rewardType = String(1 + Math.floor(Math.random() * prizes.length));
  const prize = createPrize(`${eventKey}_${rewardType}`);
  promotion.state.rewards = [prize, ...promotion.state.rewards];
  tellApps('inAppMessage', {
    extras: {
      campaign: 'flying',
      hideInitialToast: 'true',
      eventId: GAME_EVENT,
      eventKey,
      rewardType,
      showToast: 'true',
      navigate: 'true',
      uri: '/pages/prize',
    },
  });
}
