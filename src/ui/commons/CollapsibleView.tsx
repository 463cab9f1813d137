import { Children, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { View } from './View';

type Props = {
  readonly collapsed: boolean;
  /** The indices of the children that stay visible when it is closed. */
  readonly activeIndices?: readonly number[];
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
};

/** Opens and closes its content with an animation that moves everything below. Closed content isn't drawn. */
export function CollapsibleView({ collapsed, activeIndices = [], style, children }: Props) {
  const all = Children.toArray(children);
  const staying = all.length > 1 ? activeIndices.flatMap((position) => all[position] ?? []) : [];
  const isOpen = all.length > 0 && (!collapsed || staying.length > 0);

  const [openness] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState(0);
  const [wasOpen, setWasOpen] = useState(isOpen);
  const [isMoving, setIsMoving] = useState(false);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setIsMoving(true);
  }

  useEffect(() => {
    if (!isMoving || (isOpen && height === 0)) return;
    const motion = Animated.timing(openness, { toValue: isOpen ? 1 : 0, duration: 250, easing: Easing.inOut(Easing.ease), useNativeDriver: false });
    motion.start(({ finished }) => finished && setIsMoving(false));
    return () => motion.stop();
  }, [openness, isOpen, isMoving, height]);

  if (!isOpen && !isMoving) return null;
  return (
    <Animated.View style={isMoving && { overflow: 'hidden', height: openness.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) }}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <View style={style}>{collapsed && staying.length > 0 ? staying : children}</View>
      </View>
    </Animated.View>
  );
}
