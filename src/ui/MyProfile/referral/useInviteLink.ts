import { useEffect, useReducer, useState } from 'react';
import { generateReferralLink } from '@/platform/vendors/attribution';
import { selectIsLoggedIn, selectUserId } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';

type Answer = { readonly userId: string; readonly attempt: number; readonly link?: string };

/** The signed-in customer's referral link. It is created again for each visit. */
export function useInviteLink() {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const userId = useSelector(selectUserId);
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);
  const [answer, setAnswer] = useState<Answer>();

  useEffect(() => {
    if (!isLoggedIn || !userId) return;
    let isWanted = true;
    const tell = (link?: string) => isWanted && setAnswer({ userId, attempt, link });
    generateReferralLink({ channel: 'referral', customerID: userId, userParams: { referralUserId: userId } }).then(tell, () => tell());
    return () => {
      isWanted = false;
    };
  }, [isLoggedIn, userId, attempt]);

  const isCurrent = isLoggedIn && answer?.userId === userId && answer?.attempt === attempt;
  const link = isCurrent ? answer?.link : undefined;
  return { link, hasFailed: isCurrent && !link, retry };
}
