import type { RootState } from '@/store';
import { createLoadedReducer } from '@/store/loaded';
import { claimGameReward } from '@/store/loyalty/actions';

/** The reward of the last game. */
export const gameRewardReducer = createLoadedReducer(claimGameReward);

export const selectGameReward = (state: RootState) => state.gameReward;
