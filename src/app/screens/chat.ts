import { lazyScreenOf, type ScreensOf } from '@/app/screensOf';
import type { chatRoutes } from '@/navigation/routes/chat';

const lazy = lazyScreenOf('chat', () => import('@/app/areas/chat'));

export const chatScreens: ScreensOf<typeof chatRoutes> = {
  Inbox: { screen: undefined, in: ['Home'] },
  InboxItem: { screen: undefined, in: ['Home'] },
  ChatScreen: { screen: lazy(() => import('@/ui/Chat/ChatScreen')), in: ['Home'] },
  FileViewerScreen: { screen: lazy(() => import('@/ui/Chat/file/FileViewerScreen')), in: ['Home'] },
};
