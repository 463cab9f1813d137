import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly title?: string; readonly style?: StyleProp<ViewStyle> };

export const PopularBadge = ({ title, style }: Props) => (
  <View ORANGE_50 style={[styles.badge, style]}>
    <Text overline1Med ORANGE_900>
      {title ?? translate('gifthub.popular')}
    </Text>
    {title === undefined && <Picture name="gifthub_fire" width={12} />}
  </View>
);

const styles = StyleSheet.create({
  badge: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 3, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 32 },
});
