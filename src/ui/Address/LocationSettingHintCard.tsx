import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = { readonly onClose: () => void; readonly onOpenSettingButton: () => void };

/** Explains where to allow the position in the phone's settings. */
export const LocationSettingHintCard = ({ onClose, onOpenSettingButton }: Props) => (
  <View WHITE style={styles.card}>
    <Icon name="Close" testID="close_button" onPress={onClose} containerStyle={styles.close} />
    <Picture name="img_zorbin_setting" style={styles.picture} />
    <View style={styles.texts}>
      <Text title2Bold GREY_900 style={styles.text}>
        {translate('location_permission.button.allowDesc')}
      </Text>
      <Text body1Reg GREY_600 style={styles.text}>
        {translate('location_permission.button.hint')}
      </Text>
    </View>
    <Touchable MINT_50 onPress={onOpenSettingButton} style={styles.button}>
      <Text title3Med MINT_500>
        {translate('alert.button.open_setting')}
      </Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: { width: '80%', paddingHorizontal: 16, paddingBottom: 16, borderRadius: 16 },
  close: { alignSelf: 'flex-end', marginRight: -13 },
  picture: { width: '88%', alignSelf: 'center' },
  texts: { gap: 8, marginVertical: 24 },
  text: { textAlign: 'center' },
  button: { alignItems: 'center', paddingVertical: 14, borderRadius: 8 },
});
