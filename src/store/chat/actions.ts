import type { ChatToken } from '@/model/account/session';
import { asyncAction } from '@/store/asyncAction';

/** Takes the customer's id. */
export const getSessionToken = asyncAction<string, ChatToken>('[CHAT] GET_SESSION_TOKEN');

/** A conversation with customer service, by the order it is about and who takes part. */
type SupportChat = { readonly orderId?: string; readonly userId?: string; readonly fleetId?: string; readonly channelId?: string };

export const openChatFromNotification = asyncAction<SupportChat>('[CHAT] OPEN_CHAT_FROM_NOTIFICATION');
export const getUnreadCount = asyncAction<SupportChat>('[CHAT] GET_UNREAD_COUNT');
