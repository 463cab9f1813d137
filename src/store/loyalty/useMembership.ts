import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from '@/store/hooks';
import { getLoyaltyProfiles, getLoyaltyTiers } from '@/store/loyalty/actions';

/** The customer's tier and coins, and all tiers. If they failed to load after the sign-in, they are loaded again; `error` says why the first of them is missing. */
export function useMembership() {
  const dispatch = useDispatch();
  const { data: profile, error } = useSelector((state) => state.loyalty.loyaltyProfiles);
  const { data: tiers, error: tiersError } = useSelector((state) => state.loyalty.tiers);
  const load = () => {
    if (!profile) dispatch(getLoyaltyProfiles.request());
    if (!tiers) dispatch(getLoyaltyTiers.request());
  };
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);
  return { profile, tiers, error: profile ? tiersError : error, load };
}
