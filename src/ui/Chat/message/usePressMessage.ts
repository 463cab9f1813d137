import { type ChatMessage, getMessageKind } from '@/model/chat/message';
import { NavigationService } from '@/navigation/NavigationService';
import { isPageAddress } from '@/platform/addresses';
import { openOutside } from '@/platform/device/links';
import { sendEvent } from '@/platform/vendors/analytics';
import { resendMessages } from '@/store/chat/actions';
import type { SendingState } from '@/store/chat/outbox';
import { useDispatch } from '@/store/hooks';

/** What pressing a message does: it sends a failed one again, or opens a file. Undefined for all others. */
export function usePressMessage(channelId: string, message: ChatMessage, state?: SendingState) {
  const dispatch = useDispatch();
  const { id: messageId, file } = message;
  if (state === 'PENDING') return undefined;
  if (state) return () => void dispatch(resendMessages({ channelId, messageId }));
  switch (getMessageKind(message)) {
    case 'file.image':
    case 'file.video':
    case 'file.audio':
      return () => {
        sendEvent('Open Media Message', { from: 'ChatScreen' });
        NavigationService.navigate('FileViewerScreen', { channelId, messageId });
      };
    case 'file':
      return file && isPageAddress(file.url) ? () => void openOutside(file.url) : undefined;
    default:
      return undefined;
  }
}
