import { endTokens } from '../../service/account/account';
import { refusals } from '../../service/checkout/checkedBasket';
import { checkout } from '../../service/checkout/checkout';
import { costlyAnswers, network } from '../../service/desk';
import type { Random } from './random';

/** Starts a random problem for the next order or parcel, whose requests contain this path. */
export function startTrouble({ pick }: Random, failingPath: string) {
  const troubles = [
    () => Object.assign(checkout.state, { refusal: pick(refusals) }),
    () => Object.assign(network.state, { delay: pick([5000, 40_000, 80_000, 200_000]), failingPath }),
    () => Object.assign(network.state, { failure: pick(['500', 'empty body']), failingPath }),
    () => Object.assign(network.state, { isOffline: true }),
    endTokens,
    () => Object.assign(network.state, { costlyAnswer: pick(costlyAnswers) }),
  ];
  pick(troubles)();
}

export function endTrouble() {
  Object.assign(checkout.state, { refusal: refusals[0] });
  Object.assign(network.state, { delay: 0, failure: 'none', failingPath: '', isOffline: false, costlyAnswer: costlyAnswers[0] });
}
