import { route } from '@/navigation/route';

export const chatRoutes = {
  Inbox: route({ link: {} }),
  InboxItem: route<{ readonly inboxItemId?: string }>({ link: { inboxItemId: 'may' } }),
  ChatScreen: route<{ readonly channelId: string }>({ link: { channelId: 'must' } }),
  /** A photo or video of a conversation. */
  FileViewerScreen: route<{ readonly channelId: string; readonly messageId: string }>({
    presentation: 'risingContainedModal',
    hasLightStatusBar: true,
  }),
};
