import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { chatRoutes } from '@/navigation/routes/chat';

const lazy = lazyScreenOf('chat');

export const chatScreens: ScreensOf<typeof chatRoutes> = {
  Inbox: { screen: lazy(() => import('@/ui/Inbox/InboxScreen')), in: ['Home'] },
  InboxItem: { screen: lazy(() => import('@/ui/Inbox/InboxItemScreen')), in: ['Home'] },
  ChatScreen: { screen: lazy(() => import('@/ui/Chat/ChatScreen')), in: ['Home'] },
  FileViewerScreen: { screen: lazy(() => import('@/ui/Chat/file/FileViewerScreen')), in: ['Home'] },
};
