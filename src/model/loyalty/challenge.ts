import type { LoyaltyChallenge } from '@/model/loyalty/loyalty';

/** What a customer has done, and can't do again, isn't offered any more. Campaigns keep their own count. */
export const isOffered = ({ isAccepted, isRepeatable, challengeProfileStatus, currentPoint, metadata }: LoyaltyChallenge) =>
  !isAccepted || isRepeatable || challengeProfileStatus !== 'completed' || currentPoint !== 0 || metadata?.fromSystem === 'campaign';
