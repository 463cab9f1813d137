import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

/** What every card gets: its item, and who wants to hear of presses. */
export type CardProps<Data> = {
  readonly data: Data;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress?: (data: Data) => void;
  readonly onLongPress?: (data: Data) => void;
  readonly testID?: string;
  /** How wide its place is, where that is known before it is drawn. */
  readonly width?: number;
};

type Props<Data> = Omit<CardProps<Data>, 'width'> & { readonly disabled?: boolean; readonly children: ReactNode };

/** Hands its record to whoever listens. Without a listener it is no button. */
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
