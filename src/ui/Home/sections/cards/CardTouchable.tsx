import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

/** The properties of all cards: the item, and the callbacks for presses. */
export type CardProps<Data> = {
  readonly data: Data;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress?: (data: Data) => void;
  readonly onLongPress?: (data: Data) => void;
  readonly testID?: string;
  /** The width of its place, if it is known before drawing. */
  readonly width?: number;
};

type Props<Data> = Omit<CardProps<Data>, 'width'> & { readonly disabled?: boolean; readonly children: ReactNode };

/** Passes the card's item to the callbacks. Without any, the card isn't a button. */
export function CardTouchable<Data>({ data, onPress, onLongPress, disabled = false, ...properties }: Props<Data>) {
  if (disabled || !(onPress || onLongPress)) return <View {...properties} />;
  return (
    <Touchable
      activeOpacity={0.8}
      {...properties}
      onPress={onPress && (() => onPress(data))}
      onLongPress={onLongPress && (() => onLongPress(data))}
    />
  );
}
