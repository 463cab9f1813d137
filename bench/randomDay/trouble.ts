import { endTokens } from '../../service/account/account';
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

export function endTrouble() {
  Object.assign(checkout.state, { refusal: refusals[0] });
  Object.assign(network.state, { delay: 0, failure: 'none', failingPath: '', isOffline: false, costlyAnswer: costlyAnswers[0] });
}
