import type { ChatMessage } from '@/model/chat/message';

/** The content of a bubble. The file of a message that isn't sent yet is still on the phone. */
export type MessageProps = {
  readonly message: ChatMessage;
  readonly isSent: boolean;
  /** Tells screen readers who has written the message: "Hùng:". Others see it by its side. */
  readonly author: string;
};

export const MESSAGE_MEDIA_WIDTH = 240;
export const MESSAGE_MEDIA_HEIGHT = 240;
