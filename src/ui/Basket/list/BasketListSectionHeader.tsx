import { StyleSheet } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly buttonName: string;
  readonly buttonColor: string;
  readonly showButton?: boolean;
  readonly onPress: () => void;
};

export const BasketListSectionHeader = ({ title, buttonName, buttonColor, showButton = true, onPress }: Props) => (
  <View style={styles.row}>
    <Text title2Bold GREY_950 role="heading">
      {title}
    </Text>
    {showButton && (
      <Touchable hitSlop={{ top: 20, right: 12, bottom: 4, left: 12 }} onPress={onPress}>
        <Text title4Med style={{ color: buttonColor }}>
          {buttonName}
        </Text>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 24, paddingBottom: 4 },
});
