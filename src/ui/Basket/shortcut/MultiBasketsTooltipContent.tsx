import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

export const MultiBasketsTooltipContent = ({ onClose }: { readonly onClose: () => void }) => (
  <View style={styles.row}>
    <View>
      <Picture name="ic_sparkle" width={48} height={40} />
      <View PURPLE_TAG_NEW style={styles.tag}>
        <Text overline1Med WHITE>
          {translate('basket_list.tag_new')}
        </Text>
      </View>
    </View>
    <Text title4Med WHITE numberOfLines={2} style={styles.text}>
      {translate('basket_list.onboard_text')}
    </Text>
    <Icon name="Close" width={14} height={14} fill={ColorPalette.WHITE} noPadding hitSlop={8} onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  row: { width: 216, flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: { position: 'absolute', left: 8, bottom: -4, paddingHorizontal: 4, borderRadius: 4 },
  text: { flex: 1 },
});
