import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '@/ui/commons/Picture';
import type { PictureName } from '@/ui/commons/pictures/scenes';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly picture: PictureName;
  readonly pictureWidth: number;
  /** How far the picture overlaps the card. */
  readonly overlap?: number;
  readonly children: ReactNode;
};

/** A card with offers, and a picture above it. */
export const OffersCard = ({ title, picture, pictureWidth, overlap = 0, children }: Props) => (
  <View>
    <Picture name={picture} width={pictureWidth} style={[styles.picture, { marginBottom: -overlap }]} />
    <View WHITE style={[styles.card, { paddingTop: overlap + 16 }]}>
      <Text title3Med GREY_950 role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  picture: { zIndex: 1, alignSelf: 'center' },
  card: { paddingBottom: 8, borderRadius: 12 },
  title: { marginBottom: 8, paddingHorizontal: 16, textAlign: 'center' },
});
