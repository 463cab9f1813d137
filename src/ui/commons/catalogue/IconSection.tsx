import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import type { Drawing } from '@/ui/commons/icons/draw';
import { type IconName, IconSet } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { COLUMN, Sample, Samples } from './Samples';

const LARGEST = 260;

export function IconSection() {
  return (
    <>
      <Buttons />
      <Samples title="Icons">{(Object.entries(IconSet) as [IconName, Drawing][]).map(drawSample)}</Samples>
    </>
  );
}

/** Each icon in its original size; white ones have a grey background. */
function drawSample([name, { viewBox, shape }]: [IconName, Drawing]) {
  const [, , boxWidth = 0, boxHeight = 0] = viewBox.split(' ').map(Number);
  const width = Math.min(boxWidth, LARGEST);
  return (
    <Sample key={name} name={name} width={Math.max(width, COLUMN)}>
      <View GREY_500={shape.props.fill === ColorPalette.WHITE} style={styles.ground}>
        <Icon name={name} width={width} height={(boxHeight * width) / boxWidth} />
      </View>
    </Sample>
  );
}

function Buttons() {
  const [presses, setPresses] = useState(0);
  const onPress = () => setPresses(presses + 1);
  return (
    <Samples title="Icon buttons">
      <Sample name="button">
        <Icon name="Refresh" fill={ColorPalette.MINT_500} width={24} height={24} onPress={onPress} testID="icon_button" />
      </Sample>
      <Sample name="disabled">
        <Icon name="Refresh" fill={ColorPalette.GREY_300} width={24} height={24} onPress={onPress} disabled testID="icon_disabled" />
      </Sample>
      <Sample name="unknown name">
        <Icon name={'Nothing' as IconName} onPress={onPress} containerStyle={styles.unknown} testID="icon_unknown" />
      </Sample>
      <Sample name="by address">
        <Icon uri="/favicon.svg" width={24} height={24} testID="icon_address" />
      </Sample>
      <Sample name="presses">
        <Text title2Bold MINT_500 testID="icon_presses">
          {presses}
        </Text>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  ground: { minHeight: 36, minWidth: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  unknown: { borderWidth: 1, borderRadius: 8, borderColor: ColorPalette.GREY_200 },
});
