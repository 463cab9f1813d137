import { MessageBubbleWithText } from './MessageBubbleWithText';
import { MessageUserOpenGraph } from './MessageUserOpenGraph';
import type { MessageProps } from './messageProps';

export const MessageUser = (properties: MessageProps) =>
  properties.message.preview ? <MessageUserOpenGraph {...properties} /> : <MessageBubbleWithText {...properties} />;
