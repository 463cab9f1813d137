import type { ComponentProps, ReactElement } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, unstable_createElement } from 'react-native';
import type { ImageProps } from './imageProps';

declare module 'react-native' {
  /** Creates an HTML element with React Native styles. */
  const unstable_createElement: (tag: 'img', properties: Omit<ComponentProps<'img'>, 'style'> & Pick<ImageProps, 'style' | 'testID'>) => ReactElement;
}

/**
 * `<Image source={imageUrl} style={styles.picture} />`: a picture from the network.
 * A single element that isn't drawn again when the picture has loaded, because lists contain hundreds of them.
 */
export const Image = ({ source, contentFit = 'cover', accessibilityLabel, placeholder, onLoad, onError, style, testID }: ImageProps) =>
  unstable_createElement('img', {
    // An empty description keeps screen readers from reading the file's name, and browsers from framing a picture without an address.
    alt: (source && accessibilityLabel) || '',
    src: source,
    decoding: 'async',
    draggable: false,
    onLoad({ currentTarget: image }) {
      image.style.content = '';
      onLoad?.({ width: image.naturalWidth, height: image.naturalHeight });
    },
    onError({ currentTarget: image }) {
      leaveEmpty(image);
      onError?.();
    },
    style: [
      styles.image,
      StyleSheet.flatten(style)?.position === 'absolute' && styles.whole,
      styles[contentFit],
      placeholder ? { backgroundImage: `url(${JSON.stringify(placeholder)})` } : undefined,
      style,
    ] as StyleProp<ImageStyle>,
    testID,
  });

/** Hides the browser's icon for broken pictures. If the phone is offline, the picture loads again later. */
function leaveEmpty(image: HTMLImageElement) {
  image.style.content = 'url("data:image/svg+xml,%3Csvg xmlns=%27http://www.w3.org/2000/svg%27/%3E")';
  if (navigator.onLine) return;
  const askAgain = () => {
    if (image.isConnected) image.src = image.getAttribute('src') ?? '';
  };
  window.addEventListener('online', askAgain, { once: true });
}

const styles = StyleSheet.create({
  image: {
    position: 'relative',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    boxSizing: 'border-box',
    borderStyle: 'solid',
    borderWidth: 0,
    backgroundSize: 'cover',
  } as ImageStyle,
  /** Without a size, a picture between fixed edges would keep its own. */
  whole: { width: '100%', height: '100%' },
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  fill: { objectFit: 'fill' },
  none: { objectFit: 'none' } as object,
  'scale-down': { objectFit: 'scale-down' },
});
