import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { EventHubCard } from '@/model/loyalty/eventHub';
import { NavigationService } from '@/navigation/NavigationService';
import { Icon } from '@/ui/commons/Icon';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** Opens the page of all events from home. */
export function EventHubHomeSection({ data }: { readonly data?: EventHubCard | null }) {
  if (!data) return null;
  return (
    <View WHITE>
      <SectionSeparator />
      <Touchable activeOpacity={0.9} onPress={() => NavigationService.navigate('EventHub', data)} style={styles.card}>
        <Picture name="event_hub_background" fit="cover" style={StyleSheet.absoluteFill} />
        <View style={styles.words}>
          <View style={styles.title}>
            <Text title2Bold WHITE numberOfLines={2} style={styles.text}>
              {data.title || translate('event_hub.home_section_title')}
            </Text>
            <Icon name="Sparkle" width={13} height={13} fill={ColorPalette.WHITE} />
          </View>
          <Text title4Reg WHITE numberOfLines={2}>
            {data.description || translate('event_hub.home_section_description')}
          </Text>
        </View>
        <NetworkImage uri={data.imageUrl} default={{ image: 'event_hub_home' }} resizeMode="contain" style={styles.picture} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { height: 94, flexDirection: 'row', alignItems: 'center', marginVertical: 18, marginHorizontal: 16, borderRadius: 4, overflow: 'hidden' },
  words: { flex: 1, gap: 4, paddingLeft: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
  picture: { width: 140, height: 100 },
});
