import type { ChatFile } from '@/model/chat/file';
import { selectUserId } from '@/store/account/auth';
import { sendMessage } from '@/store/chat/actions';
import { selectChatUserId } from '@/store/chat/channels';
import { useStore } from '@/store/hooks';
import { getUniqueString } from '@/utils/uniqueString';

type Words = { readonly text: string } | { readonly file: ChatFile };

/** Sends a message. The chat service recognises it by its id, so that trying again doesn't send it twice. */
export function useSendMessage(channelId: string) {
  const { dispatch, getState } = useStore();
  return (words: Words) => {
    const createdAt = Date.now();
    const message = {
      ...words,
      id: `${createdAt.toString(36)}-${getUniqueString()}`,
      type: 'file' in words ? 'file' : 'user',
      createdAt,
      sender: { userId: selectChatUserId(getState()) },
    };
    dispatch(sendMessage.request({ userId: selectUserId(getState()) ?? '', channelId, message }));
  };
}
