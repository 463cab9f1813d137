import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';

type Props = { readonly newCount: number; readonly onPress: () => void };

/** Scrolls to the newest message, and shows how many have come since the customer scrolled up. */
export const NewestButton = ({ newCount, onPress }: Props) =>
  newCount > 0 ? (
    <Touchable MINT_400 onPress={onPress} style={[styles.place, styles.words]}>
      <Text title5Med WHITE>
        {translate(newCount > 1 ? 'chat.new_messages' : 'chat.new_message', { count: newCount })}
      </Text>
    </Touchable>
  ) : (
    <Touchable WHITE accessibilityLabel={translate('chat.to_newest')} onPress={onPress} style={[styles.place, styles.arrow]}>
      <Icon name="Chevron" width={14} height={9} fill={ColorPalette.GREY_700} />
    </Touchable>
  );

const styles = StyleSheet.create({
  place: { ...Shadows.type2, position: 'absolute', bottom: 12, justifyContent: 'center', borderRadius: 20 },
  words: { alignSelf: 'center', height: 36, paddingHorizontal: 16 },
  arrow: { right: 12, width: 40, height: 40, alignItems: 'center' },
});
