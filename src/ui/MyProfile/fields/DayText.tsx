import { StyleSheet } from 'react-native';
import { DATE_FORMAT } from '@/model/account/birthday';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';

type Props = {
  readonly day: string;
  /** A press opens one. */
  readonly hasCalendar?: boolean;
};

export const DayText = ({ day, hasCalendar }: Props) => (
  <View style={styles.line}>
    <Text title2Reg GREY_400 GREY_900={day !== ''} testID="birthday">
      {getFormattedDateString(day, DATE_FORMAT) || DATE_FORMAT}
    </Text>
    {hasCalendar && <Icon name="CalendarOutlined" width={24} height={24} fill={ColorPalette.MINT_500} />}
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.MINT_400,
  },
});
