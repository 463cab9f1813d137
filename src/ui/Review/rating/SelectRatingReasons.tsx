import { StyleSheet } from 'react-native';
import type { Choice } from '@/model/app/serverConfigs';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly reasons: readonly Choice[];
  readonly chosen: readonly string[];
  readonly onPress: (id: string) => void;
};

/** A list of reasons, of which any number can be chosen. */
export const SelectRatingReasons = ({ title, reasons, chosen, onPress }: Props) => (
  <View>
    <DividerLine type="thick" />
    <Text title3Med GREY_950 style={styles.title}>
      {title}
    </Text>
    <View style={styles.reasons}>
      {reasons.map(({ id, message }) => {
        const isChosen = chosen.includes(id);
        return (
          <Touchable
            key={id}
            WHITE
            GREY_500={isChosen}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onPress(id)}
            style={[styles.reason, isChosen && styles.chosen]}
          >
            <Text title4Med GREY_500 WHITE={isChosen}>
              {message}
            </Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { marginTop: 24, marginHorizontal: 16, textAlign: 'center' },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10, padding: 16, paddingBottom: 0 },
  reason: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 18, borderWidth: 1, borderColor: ColorPalette.GREY_300, borderRadius: 20 },
  chosen: { borderColor: ColorPalette.GREY_500 },
});
