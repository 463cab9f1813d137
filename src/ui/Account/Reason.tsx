import { StyleSheet } from 'react-native';
import { type Failure, getFailureText } from '@/model/errors';
import { useNews } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';

/** Shows a failure below its field. */
export function Reason({ of: failure }: { readonly of: Failure | null }) {
  const text = getFailureText(failure);
  useNews(text);
  return text ? (
    <Text captionReg RED_800 role="alert" style={styles.reason}>
      {text}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({ reason: { marginTop: 8 } });
