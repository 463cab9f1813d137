import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { transformCoins } from '@/model/loyalty/loyalty';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly pointsEarned?: number; readonly coinUrl?: string };

export const CoinsEarnedBanner = ({ pointsEarned, coinUrl }: Props) =>
  typeof pointsEarned === 'number' ? (
    <View ORANGE_50 style={styles.box}>
      {coinUrl && <NetworkImage uri={coinUrl} resizeMode="contain" style={styles.coin} />}
      <Text body1Reg ORANGE_900 style={styles.text}>
        {translate('loyalty.order_payment.order_details.left_message_content')}
        <Text body1Med ORANGE_900>
          {translate('loyalty.order_payment.order_details.center_message_content', { pointsEarned: transformCoins(pointsEarned) })}
        </Text>
        {translate('loyalty.order_payment.order_details.right_message_content')}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    marginHorizontal: 16,
    marginTop: 8,
    marginBottom: 24,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  coin: { width: 34, height: 34 },
  text: { flexShrink: 1 },
});
