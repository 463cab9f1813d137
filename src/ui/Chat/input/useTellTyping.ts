import { useEffect, useEffectEvent, useRef } from 'react';
import { setTyping } from '@/store/chat/actions';
import { useDispatch } from '@/store/hooks';

/** After this pause the customer no longer counts as typing, in milliseconds. */
const PAUSE = 4000;

/** Shows the rider that the customer is typing. */
export function useTellTyping(channelId: string) {
  const dispatch = useDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isTyping = useRef(false);
  function tell(next: boolean) {
    clearTimeout(timer.current);
    if (next) timer.current = setTimeout(tell, PAUSE, false);
    if (next !== isTyping.current) dispatch(setTyping({ channelId, isTyping: next }));
    isTyping.current = next;
  }
  const leave = useEffectEvent(() => tell(false));
  useEffect(() => () => leave(), []);
  return tell;
}
