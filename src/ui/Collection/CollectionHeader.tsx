import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CollectionInfo } from '@/model/search/collection';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/** The collection's picture and description. */
export function CollectionHeader({ info }: { readonly info?: CollectionInfo }) {
  const { imageUrl, longDescription, description } = info ?? {};
  const [hasFailed, setHasFailed] = useState(false);
  const text = longDescription || description;
  return (
    <View>
      {imageUrl && !hasFailed ? <Image source={imageUrl} contentFit="cover" onError={() => setHasFailed(true)} style={styles.cover} /> : null}
      {text ? (
        <View style={styles.words}>
          <View GREY_300 style={styles.rule} />
          <Text body1Reg GREY_700 numberOfLines={3} style={styles.text}>
            {text}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 2 },
  words: { alignItems: 'center', gap: 10, paddingHorizontal: 24, paddingVertical: 16 },
  rule: { width: 20, height: 2 },
  text: { textAlign: 'center' },
});
