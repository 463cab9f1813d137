import { StyleSheet } from 'react-native';
import { Pulsing } from '@/ui/commons/Pulsing';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Step = { readonly title: string; readonly dateText: string };

type Props = {
  readonly steps: readonly Step[];
  /** The index of the current step; -1 for none. */
  readonly current: number;
};

/** The steps of an order or a parcel, with the time of each finished one. */
export const ProgressSteps = ({ steps, current }: Props) => (
  <View style={styles.area}>
    <View style={styles.line}>
      {steps.map(({ title }, index) =>
        index === current ? (
          <Pulsing key={title} style={[styles.part, styles.done]} />
        ) : (
          <View key={title} GREY_200 MINT_400={index < current} style={styles.part} />
        ),
      )}
    </View>
    <View style={styles.steps}>
      {steps.map((step, index) => (
        <StepCell key={step.title} {...step} isCurrent={index === current} />
      ))}
    </View>
  </View>
);

const StepCell = ({ title, dateText, isCurrent }: Step & { readonly isCurrent: boolean }) => (
  <View aria-current={isCurrent ? 'step' : undefined} style={styles.cell}>
    {[title, dateText].map((text) => (
      <Text key={text} caption2Reg={!isCurrent} GREY_600={!isCurrent} tagline={isCurrent} BLACK={isCurrent} style={styles.text} testID={text}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  area: { gap: 10, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flexDirection: 'row', gap: 4 },
  part: { flex: 1, height: 3, borderRadius: 1.5 },
  done: { backgroundColor: ColorPalette.MINT_400 },
  steps: { flexDirection: 'row', gap: 4 },
  // The times stand on one line, also below titles of different heights.
  cell: { flex: 1, justifyContent: 'space-between', gap: 4 },
  text: { textAlign: 'center' },
});
