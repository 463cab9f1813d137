import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { sendEvent } from '@/platform/vendors/analytics';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { type FeeInfo, FeeInfoList } from './FeeInfoList';

type FeeExplanation = { readonly title: string; readonly infos: readonly FeeInfo[] };

/** The parts of a fee, in the sheet from the bottom. */
export function FeeExplanationSheet({ title, infos }: FeeExplanation) {
  useEffect(() => sendEvent('Fee Explanation Tooltip', { title }), [title]);
  return (
    <View WHITE style={styles.sheet}>
      <Text title2Bold GREY_950 role="heading" style={styles.heading}>
        {title}
      </Text>
      <FeeInfoList infos={infos} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingHorizontal: 24, paddingBottom: 32 },
  heading: { textAlign: 'center' },
});
