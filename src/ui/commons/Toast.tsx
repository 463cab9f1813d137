import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { onToast, type ToastContent } from '@/platform/messages/toast';
import { AboveSheets } from './AboveSheets';
import { glide, useNativeDriver } from './motion';
import { useNews } from './speech';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { View } from './View';

const FADE_MS = 150;

/** Shows the toasts of `showToast` above everything else. The app has one of these. */
export function Toast() {
  const [toast, setToast] = useState<ToastContent>();
  useEffect(() => onToast(setToast), []);
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(undefined), toast.duration);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast) return null;
  const { noOverlay, style, onPress, rightButtonTitle } = toast.options;
  const hasButton = Boolean(onPress && rightButtonTitle);
  return (
    <AboveSheets opening={toast.id}>
      {noOverlay ? (
        <Box key={toast.id} toast={toast} />
      ) : (
        <View style={[StyleSheet.absoluteFill, styles.layer, !hasButton && styles.untouchable, style]}>
          <Box key={toast.id} toast={toast} hasButton={hasButton} onPressed={() => setToast(undefined)} />
        </View>
      )}
    </AboveSheets>
  );
}

type BoxProps = {
  readonly toast: ToastContent;
  readonly hasButton?: boolean;
  /** Called before the button's own action, which may show another toast. */
  readonly onPressed?: () => void;
};

function Box({ toast, hasButton = false, onPressed }: BoxProps) {
  const { message, duration, options } = toast;
  const text = typeof message === 'string' ? message : undefined;
  // A message that is a view has its own `useNews`.
  useNews(text);
  const [offset] = useState(() => new Animated.Value(options.animationName === 'slideUp' ? 36 : 0));
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const motion = Animated.parallel([
      glide(offset, 0, duration * 0.04),
      Animated.timing(opacity, { toValue: 0, duration: FADE_MS, delay: duration - FADE_MS, useNativeDriver }),
    ]);
    motion.start();
    return () => motion.stop();
  }, [offset, opacity, duration]);

  return (
    <Animated.View
      role="alert"
      // An iPhone leads its screen reader to each new layer. It would read the text twice, and then lose its place.
      accessibilityElementsHidden={text !== undefined && !hasButton}
      style={[styles.box, hasButton && styles.row, options.toastContainer, { opacity, transform: [{ translateY: offset }] }]}
    >
      {text !== undefined ? (
        <Text GREY_50 style={[styles.message, hasButton ? styles.besideButton : styles.alone, options.messageStyle]}>
          {text}
        </Text>
      ) : (
        message
      )}
      {hasButton && (
        <Touchable
          hitSlop={12}
          onPress={() => {
            onPressed?.();
            options.onPress?.();
          }}
        >
          <Text title3Med GREY_50 style={[styles.message, styles.button]}>
            {options.rightButtonTitle}
          </Text>
        </Touchable>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  box: {
    position: 'absolute',
    left: 28,
    right: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(43, 52, 61, 0.9)',
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  message: { margin: 10, marginHorizontal: 8 },
  alone: { alignSelf: 'stretch', textAlign: 'center' },
  besideButton: { flexShrink: 1 },
  button: { fontFamily: 'Roboto-Bold' },
});
