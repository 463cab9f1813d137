import type { ScreensOf } from '@/app/screensOf';
import type { chatRoutes } from '@/navigation/routes/chat';

export const chatScreens: ScreensOf<typeof chatRoutes> = {
  Inbox: { screen: undefined, in: ['Home'] },
  InboxItem: { screen: undefined, in: ['Home'] },
  ChatScreen: { screen: undefined, in: ['Home'] },
  FileViewerScreen: { screen: undefined, in: ['Home'] },
};
