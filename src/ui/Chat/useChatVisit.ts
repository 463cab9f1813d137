import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppStateTypes } from '@/model/app/appState';
import { selectAppState } from '@/store/app/appScreen';
import { markRead, setPushTrigger } from '@/store/chat/actions';
import { selectChannel, selectIsChatLineOpen } from '@/store/chat/channels';
import { useDispatch, useSelector } from '@/store/hooks';

/** While a conversation is open, its new messages are marked as read and cause no push notifications. */
export function useChatVisit(channelId: string) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isActive = useSelector(selectAppState) === AppStateTypes.active;
  const isOpen = useSelector(selectIsChatLineOpen);
  const unreadCount = useSelector((state) => selectChannel(state, channelId)?.unreadCount);
  const isVisit = isFocused && isActive && isOpen;

  useEffect(() => {
    if (!isVisit) return;
    dispatch(setPushTrigger({ channelId, option: 'off' }));
    return () => void dispatch(setPushTrigger({ channelId, option: 'default' }));
  }, [dispatch, channelId, isVisit]);

  useEffect(() => {
    if (isVisit && unreadCount) dispatch(markRead(channelId));
  }, [dispatch, channelId, isVisit, unreadCount]);
}
