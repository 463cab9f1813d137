import { findCouponRule } from './coupons';
import { GAME_EVENT, type VipReward } from './promotion';

/** The coupons that the ghost can carry, by number. */
export const prizes = ['XU10', 'XU15', 'XU20', 'XU25', 'XU30'] as const;

const findRule = (rewardId: string) => findCouponRule(prizes[Number(rewardId.split('_')[1]) - 1] ?? '');

/** The reward with an id: "ghost3_2" is the second prize of the third round. */
export function createPrize(rewardId: string): VipReward {
  const rule = findRule(rewardId) ?? findRule('_1');
  return {
    id: rewardId,
    eventId: GAME_EVENT,
    code: rule?.code ?? '',
    name: rule?.name ?? '',
    detail: rule?.condition,
    type: 'PERSONAL',
    category: 'ZORBIN',
    asset: { imageUrl: rule?.coverUrl },
    publishCount: 0,
    publishLimit: 1000,
    isHot: false,
  };
}
