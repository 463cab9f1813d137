import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyProfiles, getLoyaltyTiers } from '@/store/loyalty/actions';
import { selectLoyaltyProfile, selectLoyaltyTiers } from '@/store/loyalty/loyalty';

/** The customer's tier and coins, and all tiers. If they failed to load after the sign-in, they are loaded again. */
export function useMembership() {
  const dispatch = useDispatch();
  const profile = useSelector(selectLoyaltyProfile);
  const tiers = useSelector(selectLoyaltyTiers);
  const load = useEffectEvent(() => {
    if (!profile) dispatch(getLoyaltyProfiles.request());
    if (!tiers) dispatch(getLoyaltyTiers.request());
  });
  useEffect(() => load(), []);
  return { profile, tiers };
}
