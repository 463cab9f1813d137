import type { ChatMessage } from '@/model/chat/message';

/** What a bubble holds. The file of a message that isn't sent yet lies on the phone. */
export type MessageProps = { readonly message: ChatMessage; readonly isSent: boolean };

export const MESSAGE_MEDIA_WIDTH = 240;
export const MESSAGE_MEDIA_HEIGHT = 240;
