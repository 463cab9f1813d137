import { type ReactNode, useRef, useState } from 'react';
import { Dimensions, Modal, type View as NativeView, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { useBackPress } from '@/ui/commons/useBackPress';
import { View } from '@/ui/commons/View';
import { type Frame, placeTooltip } from './placeTooltip';

type Props = {
  /** Pressing this opens the text. */
  readonly children: ReactNode;
  readonly tooltipText: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly containerTextStyle?: StyleProp<TextStyle>;
  /** The space beside and above the text, both sides added. */
  readonly paddingHorizontal?: number;
  readonly paddingVertical?: number;
  readonly withOverlay?: boolean;
  readonly overlayColor?: string;
  readonly onOpen?: () => void;
  readonly onClose?: () => void;
};

const GAP = 4;

/** A short explanation that opens when its content is pressed: `<Tooltip tooltipText={text}><Icon name="Help" accessibilityLabel={label} /></Tooltip>`. */
export function Tooltip({ children, onOpen, onClose, ...bubble }: Props) {
  const anchor = useRef<NativeView>(null);
  const [target, setTarget] = useState<Frame>();

  const open = () =>
    anchor.current?.measureInWindow((x, y, width, height) => {
      setTarget({ x, y: y - GAP, width, height: height + 2 * GAP });
      onOpen?.();
    });
  const close = () => {
    setTarget(undefined);
    onClose?.();
  };

  return (
    <>
      <Touchable ref={anchor} hitSlop={14} onPress={open}>
        {children}
      </Touchable>
      {target && <Bubble {...bubble} target={target} onClose={close} />}
    </>
  );
}

type BubbleProps = Omit<Props, 'children' | 'onOpen' | 'onClose'> & { readonly target: Frame; readonly onClose: () => void };

function Bubble({
  target,
  tooltipText,
  containerStyle,
  containerTextStyle,
  paddingHorizontal,
  paddingVertical,
  withOverlay = false,
  overlayColor = ColorPalette.BLACK_BACKGROUND_TRANSPARENT_24,
  onClose,
}: BubbleProps) {
  const [place, setPlace] = useState<{ left: number; top: number }>();
  useBackPress(onClose);
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <Pressable style={[styles.layer, withOverlay && { backgroundColor: overlayColor }]} onPress={onClose}>
        <View
          WHITE
          onLayout={({ nativeEvent: { layout: bubble } }) => {
            const window = Dimensions.get('window');
            const isAbove = target.y + target.height + bubble.height > window.height;
            const { x, y } = placeTooltip({ target, bubble, isAbove, windowWidth: window.width });
            setPlace({ left: x, top: y });
          }}
          style={[
            styles.bubble,
            { paddingHorizontal: (paddingHorizontal || 32) / 2, paddingVertical: (paddingVertical || 16) / 2 },
            containerStyle,
            place ?? styles.unplaced,
          ]}
        >
          <Text captionReg GREY_600 aria-live="polite" style={[styles.text, containerTextStyle]}>
            {tooltipText}
          </Text>
        </View>
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  bubble: {
    ...Shadows.black02,
    position: 'absolute',
    maxWidth: DeviceInitialWidth - 20,
    borderWidth: 1,
    borderColor: ColorPalette.BLACK_BORDER_RGB2,
    borderRadius: 4,
  },
  unplaced: { opacity: 0 },
  text: { maxWidth: 300, textAlign: 'center' },
});
