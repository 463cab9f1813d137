import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** Samples side by side, as many as fit. */
export function Samples({ title, children }: { readonly title?: string; readonly children: ReactNode }) {
  return (
    <>
      {title && (
        <Text title2Bold GREY_900 style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.samples}>{children}</View>
    </>
  );
}

/** The width at which three samples fit side by side on a phone. */
export const COLUMN = 111;

/** A component of the kit with its name. */
export function Sample({ name, width = 80, children }: { readonly name: string; readonly width?: number | '100%'; readonly children: ReactNode }) {
  return (
    <View style={[styles.sample, { width }]}>
      {children}
      <Text caption2Reg GREY_600 style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 20, marginBottom: 12 },
  samples: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, rowGap: 16 },
  sample: { alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  name: { maxWidth: '100%', textAlign: 'center' },
});
