import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Dimensions, type View as NativeView, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { useNativeDriver } from '@/ui/commons/motion';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { type Alignment, ARROW_WIDTH, type Frame, isEmpty, placeTooltip } from './placeTooltip';

type BubbleProps = {
  readonly content: ReactNode;
  /** "tooltip" puts the content in a bubble with an arrow; otherwise it has no frame. */
  readonly contentType?: 'tooltip';
  readonly tooltipColor?: string;
  readonly contentStyle?: StyleProp<ViewStyle>;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly alignment?: Alignment;
  /** Shown above its target instead of below. */
  readonly isAbove?: boolean;
  /** How long it is visible, in milliseconds. Without this, it stays until it is pressed. */
  readonly duration?: number;
  /** When this becomes true, it disappears a moment later. */
  readonly hidden?: boolean;
  readonly touchDisabled?: boolean;
  readonly onClose?: () => void;
};

type Props = BubbleProps & {
  /** The view that the arrow points at. */
  readonly target: RefObject<NativeView | null>;
  readonly isVisible: boolean;
};

const FADE = 200;
const HIDE_DELAY = 3000;
const MEASURE_INTERVAL = 1000;

/** A tooltip for another view. To show one only once on each phone, see `useNeedShowTooltip`. */
export function ZRTooltip({ target, isVisible, onClose, ...bubble }: Props) {
  const [frame, setFrame] = useState<Frame>();
  const [isClosed, setIsClosed] = useState(false);
  const isMeasuring = isVisible && !frame;

  useEffect(() => {
    if (!isMeasuring) return;
    const timer = setInterval(() => {
      target.current?.measureInWindow((x, y, width, height) => {
        const measured = { x, y, width, height };
        if (!isEmpty(measured)) setFrame(measured);
      });
    }, MEASURE_INTERVAL);
    return () => clearInterval(timer);
  }, [isMeasuring, target]);

  const close = () => {
    setIsClosed(true);
    onClose?.();
  };
  return isVisible && frame && !isClosed ? <Bubble {...bubble} target={frame} onClose={close} /> : null;
}

function Bubble({
  target,
  content,
  contentType,
  tooltipColor = ColorPalette.MINT_400,
  contentStyle,
  containerStyle,
  alignment,
  isAbove = false,
  duration,
  hidden = false,
  touchDisabled = false,
  onClose,
}: BubbleProps & { readonly target: Frame; readonly onClose: () => void }) {
  const body = useRef<NativeView>(null);
  const [place, setPlace] = useState<{ left: number; top: number; width: number; arrow: number }>();
  const [opacity] = useState(() => new Animated.Value(0));

  const measure = () =>
    body.current?.measureInWindow((x, y, width, height) => {
      const windowWidth = Dimensions.get('window').width;
      const wanted = placeTooltip({ target, bubble: { x, y, width, height }, alignment, isAbove, windowWidth });
      setPlace((known) => known ?? { left: wanted.x - x, top: wanted.y - y, width: Math.ceil(width), arrow: wanted.arrow });
    });

  const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver });
  const hide = () => fade(0).start(({ finished }) => finished && onClose());
  // A timer instead of an animation, because lists draw no further rows while an animation runs.
  const show = useEffectEvent(() => {
    fade(1).start();
    const stay = hidden ? HIDE_DELAY : duration;
    return stay ? setTimeout(hide, FADE + stay) : undefined;
  });

  const isPlaced = place !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: hiding it starts a new time limit.
  useEffect(() => {
    const timer = isPlaced ? show() : undefined;
    return () => clearTimeout(timer);
  }, [isPlaced, hidden]);
  useEffect(() => () => opacity.stopAnimation(), [opacity]);

  const arrow = (
    <Icon
      name={isAbove ? 'TooltipDownArrow' : 'TooltipUpArrow'}
      width={ARROW_WIDTH}
      height={6}
      fill={tooltipColor}
      containerStyle={{ marginLeft: place?.arrow }}
    />
  );
  return (
    <View style={[styles.room, place && { left: place.left, top: place.top, width: place.width }]}>
      <Animated.View ref={body} onLayout={measure} style={[styles.body, { opacity }]}>
        <Pressable disabled={touchDisabled || Boolean(duration)} onPress={hide} style={containerStyle}>
          {contentType === 'tooltip' ? (
            <>
              {!isAbove && arrow}
              <View MINT_400 style={[styles.bubble, contentStyle]}>
                {content}
              </View>
              {isAbove && arrow}
            </>
          ) : (
            content
          )}
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The largest possible width, independent of the parent view. Positioned so that a browser makes no space for it.
  room: { position: 'absolute', left: 0, top: 0, width: DeviceInitialWidth - 20, zIndex: 1000, pointerEvents: 'box-none' },
  body: { alignSelf: 'flex-start' },
  bubble: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 4 },
});
