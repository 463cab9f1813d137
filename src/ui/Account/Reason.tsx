import { StyleSheet } from 'react-native';
import { type Failure, getFailureText } from '@/model/errors';
import { AlertText } from '@/ui/commons/AlertText';

/** Shows a failure below its field. */
export function Reason({ of: failure }: { readonly of: Failure | null }) {
  const text = getFailureText(failure);
  return text ? <AlertText captionReg RED_800 text={text} style={styles.reason} /> : null;
}

const styles = StyleSheet.create({ reason: { marginTop: 8 } });
