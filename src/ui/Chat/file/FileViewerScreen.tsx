import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';
import { getMessageKind } from '@/model/chat/message';
import { NavigationService } from '@/navigation/NavigationService';
import { deleteMessage, getMessages } from '@/store/chat/actions';
import { selectIsArchived } from '@/store/chat/channels';
import { selectMessage, selectMessages } from '@/store/chat/messages';
import { useDispatch, useSelector } from '@/store/hooks';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { useNativeDriver } from '@/ui/commons/motion';
import { ColorPalette } from '@/ui/commons/theme';
import { useLeave } from '@/ui/commons/useLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { FileViewerContent } from './FileViewerContent';

/** A photo or video of a conversation in full size. It closes when it is dragged down, or when its message is deleted. */
export function FileViewerScreen() {
  const dispatch = useDispatch();
  const { channelId, messageId } = useRouteParams<'FileViewerScreen'>();
  const message = useSelector((state) => selectMessage(state, channelId, messageId));
  const { items, error } = useSelector((state) => selectMessages(state, channelId));
  const isArchived = useSelector((state) => selectIsArchived(state, channelId));
  const { offset, handlers } = useDragToClose(NavigationService.back);

  const hasMedia = message !== undefined && getMessageKind(message).startsWith('file.');
  const leave = useEffectEvent(useLeave());
  const isMissing = items === null && error === null;
  useEffect(() => {
    if (isMissing) dispatch(getMessages.request(channelId));
    // The conversation below shows why its messages couldn't be loaded.
    else if (!hasMedia) leave();
  }, [dispatch, channelId, isMissing, hasMedia]);

  return (
    <View BLACK style={styles.screen}>
      <Animated.View {...handlers} style={[styles.screen, { transform: [{ translateY: offset }] }]}>
        {message?.file ? (
          <FileViewerContent
            fileMessage={message}
            isArchived={isArchived}
            onClose={NavigationService.back}
            deleteMessage={() => dispatch(deleteMessage.request({ channelId, messageId }))}
          />
        ) : (
          <LoadingIndicator color={ColorPalette.MINT_400} />
        )}
      </Animated.View>
    </View>
  );
}

/** The shortest move that counts as dragging; anything shorter may be a tap. */
const SLOP = 8;
const FAR_ENOUGH = 100;

/** The content follows the finger. Far enough down it closes, otherwise it slides back. */
function useDragToClose(close: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const [responder] = useState(() => {
    const slideBack = () => Animated.timing(offset, { toValue: 0, duration: 300, useNativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > SLOP && Math.abs(dy) > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => offset.setValue(dy),
      onPanResponderRelease: (_, { dy }) => (dy >= FAR_ENOUGH ? close() : slideBack()),
      onPanResponderTerminate: slideBack,
    });
  });
  return { offset, handlers: responder.panHandlers };
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
