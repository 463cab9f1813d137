import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { useNews } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

export function ClaimToast({ hasSucceeded }: { readonly hasSucceeded: boolean }) {
  const text = translate(hasSucceeded ? 'gifthub.claim_success' : 'gifthub.claim_fail');
  useNews(text);
  return (
    <View style={styles.block}>
      <Icon name={hasSucceeded ? 'GifthubClaimSuccess' : 'GifthubClaimFail'} width={32} height={32} fill={ColorPalette.WHITE} opacity={0.8} />
      <Text title4Reg WHITE style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingVertical: 20, paddingHorizontal: 16 },
  text: { maxWidth: 160, textAlign: 'center' },
});
