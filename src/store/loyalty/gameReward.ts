import type { RootState } from '@/store';
import { createLoadedReducer } from '@/store/loaded';
import { claimGameReward } from '@/store/loyalty/actions';

export const gameRewardReducer = createLoadedReducer(claimGameReward);

export const selectGameReward = (state: RootState) => state.gameReward;
