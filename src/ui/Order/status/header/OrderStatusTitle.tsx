import { StyleSheet } from 'react-native';
import type { getOrderStatusText } from '@/model/order/statusTexts';
import { useLiveText } from '@/ui/commons/speech';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = Partial<ReturnType<typeof getOrderStatusText>> & {
  /** For the parent firm's couriers the most important line comes first. */
  readonly isKXDelivery?: boolean;
};

/** Up to three lines about the current status. Screen readers announce their changes. */
export function OrderStatusTitle({ subTitle = '', title = '', description = '', isKXDelivery = false }: Props) {
  const text = [subTitle, title, description].filter(Boolean).join('\n');
  return (
    <View {...useLiveText(text)} style={styles.area}>
      {subTitle !== '' && (
        <Text
          body1Reg={!isKXDelivery}
          GREY_600={!isKXDelivery}
          title1Bold={isKXDelivery}
          GREY_950={isKXDelivery}
          style={styles.line}
          testID={subTitle}
        >
          {subTitle}
        </Text>
      )}
      {title !== '' && (
        <Text title1Bold GREY_950 role="heading" style={styles.line} testID={title}>
          {title}
        </Text>
      )}
      {description !== '' && (
        <Text title3Reg GREY_600 style={[styles.line, styles.description]} testID={description}>
          {description}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: 16 },
  line: { textAlign: 'center' },
  description: { marginTop: 8 },
});
