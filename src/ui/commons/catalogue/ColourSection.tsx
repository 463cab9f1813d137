import { StyleSheet } from 'react-native';
import { type ColorName, ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { Sample, Samples } from './Samples';

export function ColourSection() {
  return (
    <Samples>
      {(Object.keys(ColorPalette) as ColorName[]).map((name) => (
        <Sample key={name} name={name}>
          <View {...{ [name]: true }} style={styles.swatch} />
        </Sample>
      ))}
    </Samples>
  );
}

const styles = StyleSheet.create({
  swatch: { width: 64, height: 48, borderRadius: 12, borderWidth: 1, borderColor: ColorPalette.BLACK_BORDER_RGB },
});
