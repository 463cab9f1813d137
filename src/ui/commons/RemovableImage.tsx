import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from './Icon';
import { Image } from './Image';
import type { ImageFit } from './imageProps';
import { Touchable } from './Touchable';
import { extractTestProps } from './testProps';
import { ColorPalette } from './theme';
import { View } from './View';

type Props<Data> = {
  readonly uri?: string;
  readonly width: number;
  readonly height: number;
  readonly resizeMode?: ImageFit;
  readonly borderRadius?: number;
  /** Passed to the handlers. */
  readonly data: Data;
  readonly disabled?: boolean;
  readonly onPress?: (data: Data) => void;
  readonly onLongPress?: (data: Data) => void;
  readonly removeButtonDisabled?: boolean;
  readonly onRemoveButtonPress?: (data: Data) => void;
  readonly renderOverlay?: (data: Data) => ReactNode;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
};

/** A picture that the customer has chosen, with a button to remove it. */
export function RemovableImage<Data>({ uri, width, height, borderRadius, data, onRemoveButtonPress, renderOverlay, testID, ...others }: Props<Data>) {
  const { resizeMode = 'cover', disabled, onPress, onLongPress, removeButtonDisabled, style } = others;
  if (!uri) return null;
  return (
    <View style={[styles.frame, style]} {...extractTestProps({ testID }, 'wrapper')}>
      <View style={onRemoveButtonPress && styles.room}>
        <View style={[styles.picture, { width, height, borderRadius }]}>
          <Touchable
            accessibilityRole={onPress || onLongPress ? 'button' : 'none'}
            activeOpacity={onPress ? 0.8 : 1}
            disabled={disabled || !(onPress || onLongPress)}
            onPress={onPress && (() => onPress(data))}
            onLongPress={onLongPress && (() => onLongPress(data))}
            style={StyleSheet.absoluteFill}
            {...extractTestProps({ testID }, 'content_wrapper')}
          >
            <Image source={uri} contentFit={resizeMode} style={StyleSheet.absoluteFill} {...extractTestProps({ testID }, 'image')} />
          </Touchable>
          {/* Beside the button, so that it can hold one of its own. */}
          {renderOverlay && <View style={[StyleSheet.absoluteFill, styles.overlay]}>{renderOverlay(data)}</View>}
        </View>
        {onRemoveButtonPress && (
          <Touchable
            WHITE
            activeOpacity={1}
            accessibilityLabel={translate('common.clear')}
            disabled={removeButtonDisabled}
            onPress={() => onRemoveButtonPress(data)}
            hitSlop={8}
            style={styles.remove}
            {...extractTestProps({ testID }, 'remove_button')}
          >
            <Icon name="CloseInCircle" width={18} height={18} fill={ColorPalette.GREY_400} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  room: { padding: 5 },
  picture: { overflow: 'hidden' },
  overlay: { pointerEvents: 'box-none' },
  remove: { position: 'absolute', top: 0, right: 0, width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
});
