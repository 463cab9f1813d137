import { createAction, isAnyOf } from '@reduxjs/toolkit';
import type { AuthSession } from '@/model/account/user';
import { asyncAction } from '@/store/asyncAction';

export const login = asyncAction<void, AuthSession>('[AUTH] LOGIN');

export const logoutSuccess = createAction('[AUTH] LOGOUT_SUCCESS');
export const logoutFailure = createAction('[AUTH] LOGOUT_FAILURE');
export const expireRefreshTokenSuccess = createAction('[AUTH] EXPIRE_REFRESH_TOKEN_SUCCESS');

/** The three ways in which a session ends. Whatever belongs to the account goes with them. */
export const isSessionEnd = isAnyOf(logoutSuccess, logoutFailure, expireRefreshTokenSuccess);
