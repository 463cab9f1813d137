import { account } from '../../service/account/account';
import { refusals } from '../../service/checkout/checkedBasket';
import { checkout } from '../../service/checkout/checkout';
import { costlyAnswers, network } from '../../service/desk';
import type { Customer } from './customer';

/** Starts a random problem for the next order or parcel, whose requests contain this path. It comes on top of earlier ones. */
export function startTrouble({ random: { pick }, trail }: Customer, failingPath: string) {
  const set = (state: object, changes: object) => {
    trail.write('Trouble:', changes);
    Object.assign(state, changes);
  };
  const troubles = [
    () => set(checkout.state, { refusal: pick(refusals) }),
    () => set(network.state, { delay: pick([300, 1000]), failingPath: '' }),
    () => set(network.state, { delay: pick([5000, 40_000, 80_000, 200_000]), failingPath }),
    () => set(network.state, { failure: pick(['500', 'empty body']), failingPath }),
    () => set(network.state, { isOffline: true }),
    () => set(network.state, { costlyAnswer: pick(costlyAnswers) }),
    endTokens,
  ];
  pick(troubles)();
}

/** The app gives a session up if the service refuses a token that is less than a minute old, so newer ones stay. */
function endTokens() {
  const { accessTokens, tokenLifeInSeconds } = account.state;
  const ofLastMinute = Date.now() + (tokenLifeInSeconds - 61) * 1000;
  for (const token of accessTokens.values()) if (token.endsAt < ofLastMinute) token.endsAt = 0;
}

export function endTrouble() {
  Object.assign(checkout.state, { refusal: refusals[0] });
  Object.assign(network.state, { delay: 0, failure: 'none', failingPath: '', isOffline: false, costlyAnswer: costlyAnswers[0] });
}
