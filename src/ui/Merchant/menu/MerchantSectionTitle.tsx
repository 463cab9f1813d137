import { StyleSheet } from 'react-native';
import { MerchantLayoutType } from '@/model/merchant/merchant';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { isValidUrl } from '@/utils/text';

type Props = {
  readonly title: string;
  readonly iconUrl?: string | null;
  /** The group's position in the menu. */
  readonly index: number;
  readonly isRecommended?: boolean;
  readonly layoutType?: MerchantLayoutType;
  /** Without this, the arrow is hidden. */
  readonly onPressSeeAll?: (index: number) => void;
};

/** The title of a group of the menu. */
export function MerchantSectionTitle({ title, iconUrl, index, isRecommended = false, layoutType, onPressSeeAll }: Props) {
  const canSeeAll = !isRecommended && layoutType === MerchantLayoutType.HORIZONTAL && onPressSeeAll;
  return (
    <View WHITE style={styles.row}>
      {iconUrl && isValidUrl(iconUrl) ? <NetworkImage uri={iconUrl} style={styles.icon} /> : null}
      <Text title2Bold GREY_950 role="heading" numberOfLines={2} style={isRecommended ? styles.besideBadge : styles.title}>
        {title}
      </Text>
      {isRecommended && <Picture name="img_recommended" width={74} height={48} />}
      {canSeeAll && (
        <Icon
          name="Arrow"
          width={32}
          height={32}
          fill={ColorPalette.GREY_500}
          noPadding
          accessibilityLabel={title}
          onPress={() => onPressSeeAll(index)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 74, flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 22, paddingBottom: 12, paddingHorizontal: 16 },
  icon: { width: 40, height: 40, borderRadius: 20 },
  title: { flex: 1 },
  besideBadge: { flexShrink: 1, top: 9 },
});
