import { useEffect, useEffectEvent, useRef } from 'react';
import { setTyping } from '@/store/chat/actions';
import { selectIsChatLineOpen } from '@/store/chat/channels';
import { useDispatch, useSelector } from '@/store/hooks';

/** After this pause the customer no longer counts as typing, in milliseconds. */
const PAUSE = 4000;

/** Shows the rider that the customer is typing. */
export function useTellTyping(channelId: string) {
  const dispatch = useDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useSelector(selectIsChatLineOpen);
  const isTyping = useRef(false);
  function tell(next: boolean) {
    clearTimeout(timer.current);
    if (next) timer.current = setTimeout(tell, PAUSE, false);
    if (next !== isTyping.current) dispatch(setTyping({ channelId, isTyping: next }));
    isTyping.current = next && isOpen;
  }
  // The service forgets who types when the connection closes, so the next letter reports it again.
  useEffect(() => {
    if (!isOpen) isTyping.current = false;
  }, [isOpen]);
  const leave = useEffectEvent(() => tell(false));
  useEffect(() => () => leave(), []);
  return tell;
}
