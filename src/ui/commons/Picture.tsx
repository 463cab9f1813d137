import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type PictureName, useScene } from './pictures/scenes';
import { Scene } from './Scene';
import { Stamp } from './Stamp';

type Props = {
  readonly name: PictureName;
  readonly width?: number;
  /** Follows from the width and the picture's own proportions when left out. Without either, `style` says how large. */
  readonly height?: number;
  /** "cover" fills the whole area and cuts what stands out. */
  readonly fit?: 'contain' | 'cover';
  /** It stands on each card of a list, and holds no other pictures. */
  readonly isRepeated?: boolean;
  readonly style?: StyleProp<ViewStyle>;
};

const notYet = { size: [1, 1], drawing: null } as const;

/** `<Picture name="img_error_cat" width={204} />`: a picture that ships with the app, sharp at any size. */
export function Picture({ name, width, height, fit = 'contain', isRepeated = false, style }: Props) {
  const { size, drawing } = useScene(name) ?? notYet;
  const frame = {
    width: '100%',
    height: '100%',
    viewBox: `0 0 ${size[0]} ${size[1]}`,
    preserveAspectRatio: fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
  };
  return (
    <View style={[{ width, height, aspectRatio: width && !height ? size[0] / size[1] : undefined }, style]}>
      {isRepeated ? (
        <Stamp name={name} {...frame}>
          {drawing}
        </Stamp>
      ) : (
        <Scene {...frame}>{drawing}</Scene>
      )}
    </View>
  );
}
