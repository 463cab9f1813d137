import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { selectEditingCountryCode } from '@/store/account/phoneNumberScreen';
import { selectEnabledCountryCodes } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { type CountryCode as Code, NATIONAL_CODE_KR, NATIONAL_CODE_VN } from '@/utils/phoneNumber';

type Country = { readonly value: Code; readonly shortLabel: string; readonly icon: ReactElement };

const vietnam: Country = {
  value: 'VN',
  shortLabel: NATIONAL_CODE_VN,
  icon: <Picture name="img_vn_flag" width={28} />,
};
const korea: Country = {
  value: 'KR',
  shortLabel: NATIONAL_CODE_KR,
  icon: <Picture name="img_kr_flag" width={28} />,
};

/** The countries that the service has enabled. */
export function useCountries() {
  const enabled = useSelector(selectEnabledCountryCodes);
  return [vietnam, korea]
    .filter(({ value }) => enabled.includes(value))
    .map((country) => ({ ...country, label: `${translate(`country.${country.value}`)} (${country.shortLabel})` }));
}

/** The country code before a phone number. If there are several, the customer can choose. */
export function CountryCode() {
  const offered = useCountries();
  const selected = useSelector(selectEditingCountryCode);
  const { icon, shortLabel } = offered.find(({ value }) => value === selected) ?? offered[0] ?? vietnam;
  return (
    <View style={styles.code}>
      {icon}
      <Text title3Reg GREY_800>
        {shortLabel}
      </Text>
      <Icon name="TooltipDownArrow" width={10} height={5} fill={ColorPalette.GREY_500} />
      <View GREY_300 style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  code: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { width: 1, height: 24, marginLeft: 4 },
});
