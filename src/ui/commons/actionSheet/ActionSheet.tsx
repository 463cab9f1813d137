import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hideModal, type Sheet } from '@/platform/messages/actionSheet';
import { Backdrop } from '@/ui/commons/Backdrop';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { KeyboardAvoidingView } from '@/ui/commons/KeyboardAvoidingView';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { glide } from '@/ui/commons/motion';
import { ColorPalette } from '@/ui/commons/theme';
import { useBottomSpace } from '@/ui/commons/useBottomSpace';
import { useDragDown } from '@/ui/commons/useDragDown';
import { useModalLayer } from '@/ui/commons/useModalLayer';
import { View } from '@/ui/commons/View';

type Props = Sheet & { readonly isOpen: boolean; readonly onGone: () => void };

export function ActionSheet({ content, options, isOpen, onGone }: Props) {
  const { title, hiddenNavigationBar, gestureEnabled = true, keyboardHandlerEnabled = true } = options;
  const { top } = useSafeAreaInsets();
  const bottom = useBottomSpace();
  const scrolled = useRef(0);
  const [height, setHeight] = useState(0);
  // From 0 (closed) to 1 (open).
  const [presence] = useState(() => new Animated.Value(0));

  const isLaidOut = height > 0;
  useEffect(() => {
    if (!isLaidOut && isOpen) return;
    const motion = glide(presence, isOpen ? 1 : 0, isOpen ? 260 : 200);
    motion.start(({ finished }) => finished && !isOpen && onGone());
    return () => motion.stop();
  }, [isLaidOut, isOpen, presence, onGone]);
  const layer = useModalLayer(title, isOpen);

  const drag = {
    onMove: (distance: number) => presence.setValue(1 - distance / height),
    onEnd: (distance: number, speed: number) => {
      if (speed > 0.5 || (speed > -0.2 && distance > height / 3)) hideModal();
      else glide(presence, 1, 160).start();
    },
  };
  const barDrag = useDragDown({ ...drag, canStart: () => gestureEnabled });
  const contentDrag = useDragDown({ ...drag, canStart: () => gestureEnabled && !options.scrollsItself && scrolled.current <= 0 });

  return (
    <View {...layer} style={[StyleSheet.absoluteFill, styles.layer]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: presence }]}>
        <Backdrop onPress={hideModal} />
      </Animated.View>
      <KeyboardAvoidingView enabled={keyboardHandlerEnabled} style={[styles.room, { paddingTop: top + 24 }]}>
        <Animated.View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[
            styles.sheet,
            { transform: [{ translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [height || DeviceInitialHeight, 0] }) }] },
          ]}
        >
          {hiddenNavigationBar ? null : (
            <View {...barDrag}>
              <CustomNavigationBar
                statusBar={{ hidden: true }}
                titleText={title}
                leftButton={<LeaveButton name="Close" onPress={hideModal} />}
                containerStyle={options.navigationBarContainerStyle}
              />
            </View>
          )}
          <View {...contentDrag} style={styles.content}>
            {options.scrollsItself ? (
              content
            ) : (
              <ScrollView
                bounces={false}
                {...dragHidesKeyboard}
                keyboardShouldPersistTaps="handled"
                scrollEventThrottle={16}
                onScroll={({ nativeEvent }) => {
                  scrolled.current = nativeEvent.contentOffset.y;
                }}
              >
                {content}
              </ScrollView>
            )}
          </View>
          {options.hiddenBottomSafeArea ? null : <View style={{ height: bottom }} />}
        </Animated.View>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 1 },
  backdrop: { backgroundColor: ColorPalette.BLACK_BACKGROUND_RGB },
  room: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: { maxHeight: '100%', overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: ColorPalette.WHITE },
  content: { flexShrink: 1 },
});
