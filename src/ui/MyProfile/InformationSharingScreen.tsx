import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { updateInformationSharingSettings } from '@/store/account/actions';
import { selectLanguageSetting, selectUserInfoSharing } from '@/store/account/auth';
import { useDispatch, useSelector, useStore } from '@/store/hooks';
import { chooseSharing } from '@/store/profile/actions';
import { selectSharingChoices } from '@/store/profile/sharing';
import { Icon } from '@/ui/commons/Icon';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, DSTypography } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { throttle } from '@/utils/throttle';
import { CustomSwitch } from './CustomSwitch';

/** The restaurants with which the service may share the customer's data. */
export function InformationSharingScreen() {
  const dispatch = useDispatch();
  const stored = useSelector(selectUserInfoSharing) ?? {};
  const choices = useSelector(selectSharingChoices);
  const language = useSelector(selectLanguageSetting);
  const save = useSaving();
  const change = (purpose: string, value: boolean) => {
    dispatch(chooseSharing({ [purpose]: value }));
    save();
  };

  return (
    <Screen title={translate('information_sharing_title')} containerStyle={styles.ground}>
      <ScrollView>
        <View WHITE style={styles.block}>
          <MarkdownText text={translate('information_sharing.description')} styles={words} containerStyle={styles.description} />
          {Object.entries(stored).map(([purpose, { value, [language]: label = '' }], index) => (
            <View key={purpose} style={[styles.row, index > 0 && styles.divided]}>
              <Text title3Reg GREY_950 style={styles.label}>
                {label}
              </Text>
              <CustomSwitch label={label} value={choices[purpose] ?? value} onChangeValue={(isOn) => change(purpose, isOn)} />
            </View>
          ))}
        </View>
        <View WHITE style={styles.hint}>
          <Icon name="HelpDarkGrey" />
          <Text title4Reg GREY_700 style={styles.label}>
            {translate('information_sharing.hint')}
          </Text>
        </View>
      </ScrollView>
    </Screen>
  );
}

const PERIOD = 3000;

/** Sends changes at most once in a while, and the last ones when the customer leaves the screen. */
function useSaving() {
  const dispatch = useDispatch();
  const store = useStore();
  const [save] = useState(() => throttle(() => dispatch(updateInformationSharingSettings.request(selectSharingChoices(store.getState()))), PERIOD));
  useEffect(() => save.flush, [save]);
  return save;
}

const words = { text: DSTypography.title3Reg };

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  block: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 4 },
  description: { marginBottom: 8 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16 },
  divided: { borderTopWidth: 1, borderTopColor: ColorPalette.GREY_200 },
  label: { flex: 1 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: 16, padding: 16, borderRadius: 8 },
});
