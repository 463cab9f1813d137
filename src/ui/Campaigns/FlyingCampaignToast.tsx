import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { useNews } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly title?: string; readonly button?: string; readonly onPress?: () => void };

/** Shows that the customer has won something, with a button to the reward. */
export function FlyingCampaignToast({ title, button, onPress }: Props) {
  const text = title || translate('game_campaigns.flying.catched_message');
  useNews(text);
  return (
    <Touchable YELLOW_KV activeOpacity={0.9} onPress={onPress} style={styles.row}>
      <Picture name="game_object_icon" width={28} />
      <View style={styles.words}>
        <Text title4Med BLACK>
          {text}
        </Text>
        <Text RED_KV style={styles.button}>
          {button || translate('game_campaigns.flying.learn_more')}
        </Text>
      </View>
      <Icon name="Chevron" width={14} height={8} fill={ColorPalette.BLACK} containerStyle={styles.chevron} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: Math.min(343, DeviceInitialWidth - 56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 8,
  },
  words: { flex: 1, gap: 2 },
  button: { fontFamily: 'Roboto-Bold', fontSize: 14 },
  chevron: { transform: [{ rotate: '-90deg' }] },
});
