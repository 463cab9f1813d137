import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { showToast } from '@/platform/messages/toast';
import { Icon } from '@/ui/commons/Icon';
import { useNews } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

export const showPaymentAdded = () =>
  showToast(<Message text={translate('add_payment.add_success_message')} />, 3000, { animationName: 'slideUp', toastContainer: styles.place });

function Message({ text }: { readonly text: string }) {
  useNews(text);
  return (
    <View GREEN_700 style={styles.message}>
      <Icon name="CircleCheckedTransparent" width={15} height={15} fill={ColorPalette.WHITE} />
      <Text title4Med WHITE style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { bottom: 50, left: 16, right: 16, backgroundColor: 'transparent' },
  message: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, borderRadius: 8 },
  text: { flexShrink: 1 },
});
