import { route } from '@/navigation/route';

export const chatRoutes = {
  Inbox: route({ link: {} }),
  InboxItem: route<{ readonly inboxItemId?: string }>({ link: { inboxItemId: 'may' } }),
  ChatScreen: route<{ readonly channelId: string }>({ link: { channelId: 'must' } }),
  FileViewerScreen: route({ presentation: 'risingContainedModal' }),
};
