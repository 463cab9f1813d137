import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type PictureName, useScene } from './pictures/scenes';
import { Scene } from './Scene';
import { Stamp } from './Stamp';

type Props = {
  readonly name: PictureName;
  readonly width?: number | '100%';
  /** By default calculated from the width and the picture's proportions. Without a width, `style` sets the size. */
  readonly height?: number;
  /** "cover" fills the whole area and cuts the rest of the picture. */
  readonly fit?: 'contain' | 'cover';
  /** Set for pictures on each card of a list, which are drawn in a faster way. They can't contain other pictures. */
  readonly isRepeated?: boolean;
  readonly style?: StyleProp<ViewStyle>;
};

const notYet = { size: [1, 1], drawing: null } as const;

/** `<Picture name="img_error_cat" width={204} />`: one of the app's own pictures, drawn as vectors. */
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
