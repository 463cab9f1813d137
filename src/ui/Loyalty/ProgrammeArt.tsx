import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

const { YELLOW_LIGHT } = ColorPalette;

/** The invitation to the loyalty programme on home. */
export const HomeArt = () => (
  <View style={styles.tall}>
    <Picture name="img_loyalty_background" fit="cover" style={StyleSheet.absoluteFill} />
    <Text title4Med YELLOW_LIGHT>
      {translate('loyalty.new')}
    </Text>
    <Text tormaBold YELLOW_LIGHT style={styles.name}>
      {`${translate('loyalty.program')}\n${translate('loyalty.member')}`}
    </Text>
    <View style={styles.way}>
      <Text title4Med YELLOW_LIGHT>
        {translate('loyalty.dicover')}
      </Text>
      <Icon name="Arrow" fill={YELLOW_LIGHT} />
    </View>
  </View>
);

/** The invitation on the customer's own page. */
export const MyPageArt = () => (
  <View style={styles.low}>
    <Picture name="img_my_page_loyalty" fit="cover" style={styles.lowPicture} />
    <View style={styles.words}>
      <Text caption2Reg YELLOW_LIGHT>
        {translate('loyalty.new')}
      </Text>
      <Text tormaBold YELLOW_LIGHT numberOfLines={2} style={styles.lowName}>
        {translate('loyalty.new_tier')}
      </Text>
    </View>
    <Icon name="Arrow" width={20} height={20} fill={YELLOW_LIGHT} />
  </View>
);

const styles = StyleSheet.create({
  tall: { height: 132, justifyContent: 'space-between', alignItems: 'flex-start', padding: 16 },
  name: { fontSize: 24, lineHeight: 26 },
  way: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  low: { height: 76, flexDirection: 'row', alignItems: 'center', padding: 16 },
  // A narrow phone cuts it on the left: on the right it leaves room for the arrow.
  lowPicture: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '100%', minWidth: 343 },
  words: { flex: 1, gap: 2, alignItems: 'flex-start' },
  lowName: { maxWidth: '62%', fontSize: 18, lineHeight: 23 },
});
