import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { type IconName, IconSet } from '@/ui/commons/icons/IconSet';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { Sample, Samples } from './Samples';

const LARGEST = 260;

/** Every icon as large as its own box; white ones stand on grey. */
export function IconSection() {
  return (
    <Samples>
      {(Object.keys(IconSet) as IconName[]).map((name) => {
        const { viewBox, shape } = IconSet[name];
        const [, , boxWidth = 0, boxHeight = 0] = viewBox.split(' ').map(Number);
        const width = Math.min(boxWidth, LARGEST);
        return (
          <Sample key={name} name={name} width={Math.max(width, 104)}>
            <View GREY_500={shape.props.fill === ColorPalette.WHITE} style={styles.ground}>
              <Icon name={name} width={width} height={(boxHeight * width) / boxWidth} />
            </View>
          </Sample>
        );
      })}
    </Samples>
  );
}

const styles = StyleSheet.create({
  ground: { minHeight: 36, minWidth: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
