import type { ReferenceId } from '@/model/account/session';
import type { UserSettings } from '@/model/account/user';
import { API } from '@/services/API';
import { path } from '@/services/path';

type SentSettings = Omit<UserSettings, 'infoSharing'> & { readonly infoSharing?: Readonly<Record<string, boolean>> };

/** Reports data about the customer's phone and settings. */
class AppService extends API {
  postUserInfo = (userId: string, info: { readonly referenceIds: readonly ReferenceId[] }) => this.post(path`users/${userId}/userInfo`, info);
  deleteUserStateMessage = (userId: string, messageIds: readonly string[]) => this.delete(path`users/${userId}/state/messages`, { messageIds });
  postUserSettings = (userId: string, settings: SentSettings) => this.put(path`users/${userId}/settings`, settings);
}

export const appService = new AppService();
