import { createAction } from '@reduxjs/toolkit';
import type { ChatToken } from '@/model/account/session';
import type { PushTrigger } from '@/model/chat/channel';
import type { Conversation } from '@/model/chat/conversation';
import type { ChatMessage } from '@/model/chat/message';
import type { ChatNews, ChatWelcome, MessagePage } from '@/model/chat/protocol';
import type { Failure } from '@/model/errors';
import { asyncAction } from '@/store/asyncAction';

/** Takes the customer's id. */
export const getSessionToken = asyncAction<string, ChatToken>('[CHAT] GET_SESSION_TOKEN');
/** The chat service has refused the session's token. */
export const refuseSessionToken = createAction('[CHAT] REFUSE_SESSION_TOKEN');
/** Lets messages reach this phone also while the app is closed. */
export const updateDeviceToken = createAction<{ readonly userId: string; readonly deviceToken: string }>('UPDATE_DEVICE_TOKEN');

export const getConversations = asyncAction<void, readonly Conversation[]>('[CHAT] GET_CONVERSATIONS');
/** This and the questions below take the conversation's id, which is also its channel's. */
export const getConversation = asyncAction<string, Conversation>('[CHAT] GET_CONVERSATION', { request: 'GET_CONVERSATION' });

/** Opens the connection to the chat service, unless it is open; a lost one is tried again at once. */
export const openChatLine = createAction('[CHAT] OPEN_LINE');
export const chatLineOpened = createAction('[CHAT] LINE_OPENED', (welcome: ChatWelcome) => ({
  payload: { ...welcome, clockAhead: welcome.now - Date.now() },
}));
export const chatLineLost = createAction<Failure>('[CHAT] LINE_LOST');
export const receiveChatNews = createAction<ChatNews>('[CHAT] RECEIVE_NEWS');

/** The newest messages. */
export const getMessages = asyncAction<string, MessagePage>('[CHAT] GET_MESSAGES');

type InChannel = { readonly channelId: string };
/** The page of messages before the oldest loaded one. */
export const getOlderMessages = asyncAction<InChannel & { readonly before: string }, MessagePage>('[CHAT] GET_OLDER_MESSAGES');
/** A message that is being sent. Its file is still on the phone. */
export type OutgoingMessage = InChannel & { readonly userId: string; readonly message: ChatMessage };
export const sendMessage = asyncAction<OutgoingMessage, ChatMessage>('[CHAT] SEND_MESSAGE');
/** Tries again to send a failed message, and the others that wait behind it. */
export const resendMessages = createAction('[CHAT] RESEND_MESSAGES', (pressed: InChannel & { readonly messageId: string }) => ({
  payload: { ...pressed, at: Date.now() },
}));
export const deleteMessage = asyncAction<InChannel & { readonly messageId: string }>('[CHAT] DELETE_MESSAGE');

/** A push notification reports a new message from a rider. */
export const receiveChatPush = createAction<string>('[CHAT] RECEIVE_PUSH');
export const markRead = createAction<string>('[CHAT] MARK_READ');
export const setTyping = createAction<InChannel & { readonly isTyping: boolean }>('[CHAT] SET_TYPING');
export const setPushTrigger = createAction<InChannel & { readonly option: PushTrigger }>('[CHAT] SET_PUSH_TRIGGER');

/** A conversation with customer service, by the order it is about and who takes part. */
type SupportChat = { readonly orderId?: string; readonly userId?: string; readonly fleetId?: string; readonly channelId?: string };

export const openChatFromNotification = asyncAction<SupportChat>('[CHAT] OPEN_CHAT_FROM_NOTIFICATION');
export const getUnreadCount = asyncAction<SupportChat>('[CHAT] GET_UNREAD_COUNT');
