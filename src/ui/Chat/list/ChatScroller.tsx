import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { StyleSheet } from 'react-native';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { type ChatScrollerProps, NEWEST_MARGIN, OLDEST_MARGIN } from './chatScrollerProps';

/** Shows messages from the newest up. Older ones are added above without moving the visible ones. */
export function ChatScroller<Row>({ ref, rows, getKey, getType, renderRow, head, foot, onNearOldest, onNewestChange }: ChatScrollerProps<Row>) {
  const list = useRef<FlashListRef<Row>>(null);
  const isInSight = useRef(true);
  useImperativeHandle(ref, () => ({ scrollToNewest: () => void list.current?.scrollToEnd({ animated: false }) }));

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isNear = contentSize.height - layoutMeasurement.height - contentOffset.y < NEWEST_MARGIN;
    if (isNear !== isInSight.current) onNewestChange(isNear);
    isInSight.current = isNear;
    if (contentOffset.y < OLDEST_MARGIN) onNearOldest();
  }

  return (
    <FlashList
      {...dragHidesKeyboard}
      ref={list}
      data={rows}
      keyExtractor={getKey}
      getItemType={getType}
      renderItem={({ item, index }) => renderRow(item, rows[index - 1], rows[index + 1])}
      maintainVisibleContentPosition={{ startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.1 }}
      ListHeaderComponent={head}
      ListFooterComponent={foot}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={follow}
      onLoad={onNearOldest}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 12, paddingVertical: 8 } });
