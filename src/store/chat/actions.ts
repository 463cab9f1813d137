import type { ChatToken } from '@/model/account/session';
import { asyncAction } from '@/store/asyncAction';

/** Takes the customer's id. */
export const getSessionToken = asyncAction<string, ChatToken>('[CHAT] GET_SESSION_TOKEN');
