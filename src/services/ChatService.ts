import type { ChatToken } from '@/model/account/session';
import type { Conversation } from '@/model/chat/conversation';
import { API } from '@/services/API';
import { asList } from '@/services/asList';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';
import { withId } from '@/services/withId';
import { isIOS } from '@/utils/system';

class ChatService extends API {
  getSessionToken = (userId: string) => this.get<ChatToken>(path`chat/users/${userId}/token`).then(withFields('token'));
  getListConversations = (userId: string) => this.get<readonly Conversation[]>(path`chat/users/${userId}/channels`).then(asList);
  getConversationById = (userId: string, channelId: string) =>
    this.get<Conversation>(path`chat/users/${userId}/channels/${channelId}`).then(withId(channelId));
  updateDeviceToken = (userId: string, deviceToken: string) => this.put(path`chat/users/${userId}`, { deviceToken, type: isIOS ? 'apns' : 'gcm' });
}

export const chatService = new ChatService();
