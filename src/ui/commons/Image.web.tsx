import type { ComponentProps, ReactElement } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, unstable_createElement } from 'react-native';
import type { ImageProps } from './imageProps';

declare module 'react-native' {
  /** The browser's own element in this toolkit's styles. */
  const unstable_createElement: (tag: 'img', properties: Omit<ComponentProps<'img'>, 'style'> & Pick<ImageProps, 'style' | 'testID'>) => ReactElement;
}

/**
 * `<Image source={imageUrl} accessibilityLabel="" style={styles.picture} />`: a picture from elsewhere.
 * One element and nothing to draw anew when it comes: lists hold hundreds.
 */
export const Image = ({ source, contentFit = 'cover', accessibilityLabel, placeholder, onLoad, onError, style, testID }: ImageProps) =>
  unstable_createElement('img', {
    alt: accessibilityLabel,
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

/** A browser draws a mark of its own over whatever stands in for a picture that fails. One that the connection holds back is asked for again. */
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
  /** Between the edges of its place a picture would keep its own size. */
  whole: { width: '100%', height: '100%' },
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  fill: { objectFit: 'fill' },
  none: { objectFit: 'none' } as object,
  'scale-down': { objectFit: 'scale-down' },
});
