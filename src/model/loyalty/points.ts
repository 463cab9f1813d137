/** What happened to coins. */
export const PointTypes = { add: 'add', redeem: 'redeem', expire: 'expire' } as const;
export type PointTypes = (typeof PointTypes)[keyof typeof PointTypes];

/** The reasons for a change of the coins. */
export const POINT_TRANSACTION_REASON = {
  COMPLETE_EVENT: 'complete_event',
  COMPLETE_ORDER: 'complete_order',
  EXPIRE_POINTS: 'expire_points',
  EXCHANGE_TIER: 'exchange_tier',
  CLAIM_REWARD: 'claim_reward',
  ROLLBACK_CLAIM_REWARD: 'rollback_claimed_reward',
  DEDUCT_POINTS: 'deduct_points',
  ROLLBACK_DEDUCTED_POINTS: 'rollback_deducted_points',
  CHALLENGE_COMPLETED: 'complete_challenge',
} as const;
export type PointTransactionReason = (typeof POINT_TRANSACTION_REASON)[keyof typeof POINT_TRANSACTION_REASON];
