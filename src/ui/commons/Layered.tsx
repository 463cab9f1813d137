import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CoverContext } from './CoverContext';
import { View } from './View';

type Props = {
  /** What can open above the children, made with `useModalLayer`. */
  readonly above: ReactNode;
  readonly children: ReactNode;
};

/** `<Layered above={<ActionSheetRoot />}>`: while a layer is open above the children, Android's screen reader skips them. */
export function Layered({ above, children }: Props) {
  const [isCovered, setIsCovered] = useState(false);
  return (
    <>
      {/* Not collapsable: Android would build the children anew at each opening, and their fields would lose the keyboard. */}
      <View collapsable={false} importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'} style={styles.below}>
        {children}
      </View>
      <CoverContext value={setIsCovered}>{above}</CoverContext>
    </>
  );
}

const styles = StyleSheet.create({ below: { flex: 1 } });
