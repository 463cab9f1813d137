import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MerchantRecord, OpeningSlot } from '@/model/merchant/merchant';
import { getOpeningHoursInfoForDisplay } from '@/model/merchant/openingHours';
import { Text } from '@/ui/commons/Text';
import { useNow } from '@/ui/commons/useNow';
import { View } from '@/ui/commons/View';
import { toHourText } from '@/utils/date';

const dayNames = ['week.0', 'week.1', 'week.2', 'week.3', 'week.4', 'week.5', 'week.6'] as const;

/** This week's opening hours, one line for each day; today is highlighted. */
export function OpeningHours({ merchant }: { readonly merchant: MerchantRecord }) {
  const week = getOpeningHoursInfoForDisplay(merchant, useNow());
  return week.map(({ hours, isUnknown, isToday, isTemp }, day) => {
    const name = dayNames[day];
    return (
      name &&
      !isUnknown && (
        <View key={name} style={styles.day}>
          <Text body1Reg body1Med={isToday} GREY_500 BLACK={isToday} style={styles.name}>
            {translate(name)}
          </Text>
          <View>
            <Text body1Reg body1Med={isToday} GREY_500 BLACK={isToday} style={styles.hours}>
              {hours.map(getSlotText).join('\n') || translate('merchant_hours_dayoff')}
            </Text>
            {isTemp && (
              <Text captionReg ORANGE_900>
                {translate('merchant_temporary_changed')}
              </Text>
            )}
          </View>
        </View>
      )
    );
  });
}

const getSlotText = ({ openAt, closeAt }: OpeningSlot) => `${toHourText(openAt)} - ${toHourText(closeAt)}`;

const styles = StyleSheet.create({
  day: { flexDirection: 'row', marginBottom: 10 },
  name: { minWidth: 120 },
  hours: { fontVariant: ['tabular-nums'] },
});
