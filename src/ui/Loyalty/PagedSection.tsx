import type { Key, ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { ErrorBoundary } from '@/ui/commons/ErrorBoundary';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly titleKey: PlainTextKey;
  readonly descriptionKey: PlainTextKey;
  /** Without it the title has no arrow. */
  readonly onPressTitle?: () => void;
  readonly isLoading: boolean;
  /** Of a page; while it loads, of the room that is kept for it. */
  readonly height: number;
  readonly pages: readonly { readonly key: Key; readonly page: ReactNode }[];
};

/** A title that leads further, above pages to flick through. */
export function PagedSection({ titleKey, descriptionKey, onPressTitle, isLoading, height, pages }: Props) {
  const Head = onPressTitle ? Touchable : View;
  return (
    <View style={styles.section}>
      <Head onPress={onPressTitle} style={styles.head}>
        <View style={styles.words}>
          <View style={styles.title}>
            <Text title2Bold GREY_950 role="heading">
              {translate(titleKey)}
            </Text>
            <Picture name="gifthub_heart" width={20} />
          </View>
          <Text title4Reg GREY_600>
            {translate(descriptionKey)}
          </Text>
        </View>
        {onPressTitle && <Icon name="ChevonRightLoyaltyWallet" width={24} height={24} />}
      </Head>
      {isLoading ? (
        <ActivityIndicator color={ColorPalette.MINT_400} style={{ height }} />
      ) : (
        // Browsers snap to each page; phones need a fixed step.
        <ScrollView
          horizontal
          pagingEnabled
          snapToInterval={PAGE_WIDTH}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.pages}
        >
          {pages.map(({ key, page }) => (
            <View key={key} style={{ width: PAGE_WIDTH, minHeight: height }}>
              <ErrorBoundary record={page}>{page}</ErrorBoundary>
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const PAGE_WIDTH = 0.85 * DeviceInitialWidth;

const styles = StyleSheet.create({
  section: { paddingBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', padding: 16, paddingBottom: 12 },
  words: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Lets the last page scroll to the left edge too.
  pages: { paddingRight: DeviceInitialWidth - PAGE_WIDTH },
});
