import { Animated, StyleSheet } from 'react-native';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { trackScroll } from '@/ui/commons/motion';
import { View } from '@/ui/commons/View';
import { HEADER_LARGER_HEIGHT, HEADER_MARGIN } from './layout';
import { WalletSections } from './WalletSections';

/** The scrolling content, whose position moves all other parts. */
export const WalletContent = ({ scrollY }: { readonly scrollY: Animated.Value }) => (
  <Animated.ScrollView showsVerticalScrollIndicator={false} {...trackScroll(scrollY)} style={styles.list} contentContainerStyle={styles.content}>
    <View WHITE style={styles.panel}>
      <WalletSections />
    </View>
  </Animated.ScrollView>
);

const styles = StyleSheet.create({
  list: { marginTop: HEADER_MARGIN },
  content: { paddingTop: HEADER_LARGER_HEIGHT },
  // High enough to scroll up to the bar.
  panel: { minHeight: Math.max(500, DeviceInitialHeight - HEADER_MARGIN), borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
});
