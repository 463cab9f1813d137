import type { LoyaltyChallenge } from '@/model/loyalty/loyalty';

/** A challenge that the customer has completed and can't repeat is no longer offered. Campaigns count by themselves. */
export const isOffered = ({ isAccepted, isRepeatable, challengeProfileStatus, currentPoint, metadata }: LoyaltyChallenge) =>
  !isAccepted || isRepeatable || challengeProfileStatus !== 'completed' || currentPoint !== 0 || metadata?.fromSystem === 'campaign';
