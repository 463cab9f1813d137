import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { sendEvent } from '@/platform/vendors/analytics';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

export type FeeExplanation = {
  readonly title: string;
  readonly infos: readonly { readonly title: string; readonly price: string; readonly description: string }[];
};

/** What a fee consists of, for the sheet from the bottom. */
export function FeeExplanationSheet({ title, infos }: FeeExplanation) {
  useEffect(() => sendEvent('Fee Explanation Tooltip', { title }), [title]);
  return (
    <View WHITE style={styles.sheet}>
      <Text title2Bold GREY_950 role="heading" style={styles.heading}>
        {title}
      </Text>
      {infos.map((info) => (
        <View key={info.title} style={styles.info}>
          <View style={styles.words}>
            <Text title4Med GREY_950>
              {info.title}
            </Text>
            <Text captionReg GREY_600>
              {info.description}
            </Text>
          </View>
          <Text title4Med GREY_950>
            {info.price}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingHorizontal: 24, paddingBottom: 32 },
  heading: { textAlign: 'center' },
  info: { flexDirection: 'row', gap: 16 },
  words: { flex: 1, gap: 4 },
});
