import { Image as NativeImage } from 'expo-image';
import type { ImageProps } from './imageProps';

/** `<Image source={imageUrl} style={styles.picture} />`: a picture from the network, which fades in. */
export const Image = ({ contentFit, onLoad, ...properties }: ImageProps) => (
  <NativeImage
    {...properties}
    contentFit={contentFit}
    placeholderContentFit={contentFit}
    transition={150}
    onLoad={onLoad && (({ source }) => onLoad(source))}
  />
);
