import { StyleSheet } from 'react-native';
import { Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { COLUMN, Sample, Samples } from './Samples';

export function ShadowSection() {
  return (
    <Samples>
      {Object.entries(Shadows).map(([name, shadow]) => (
        <Sample key={name} name={name} width={COLUMN}>
          <View WHITE style={[styles.card, shadow]} />
        </Sample>
      ))}
    </Samples>
  );
}

const styles = StyleSheet.create({
  card: { width: 80, height: 64, borderRadius: 12, margin: 8 },
});
