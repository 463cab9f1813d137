import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

type Props<Data> = Omit<PressableProps, 'onPress' | 'onLongPress' | 'style'> & {
  /** Passed to the handlers. */
  readonly data?: Data;
  readonly onPress?: (data: Data) => void;
  readonly onLongPress?: (data: Data) => void;
  readonly underlayColor?: string;
  readonly style?: StyleProp<ViewStyle>;
};

/** A row or cell that darkens while pressed, and passes its data to the handlers. */
export function DataTouchable<Data>({ data, onPress, onLongPress, underlayColor = PRESSED, style, ...properties }: Props<Data>) {
  return (
    <Pressable
      role="button"
      {...properties}
      onPress={onPress && (() => onPress(data as Data))}
      onLongPress={onLongPress && (() => onLongPress(data as Data))}
      style={({ pressed }) => [style, pressed && { backgroundColor: underlayColor }]}
    />
  );
}

/** Almost transparent dark grey. */
const PRESSED = 'rgba(33, 39, 47, 0.06)';
