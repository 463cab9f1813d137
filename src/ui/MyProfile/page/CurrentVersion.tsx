import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { build } from '@/platform/build';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { isIOS } from '@/utils/system';
import { Group } from './Group';
import { useStoreLink } from './useStoreLink';

const buildNumber = build.environment === 'development' ? ` dev ${isIOS ? build.iosBuildNumber : build.androidBuildNumber}` : '';

/** The app's version, and a link to the store for a newer one. */
export function CurrentVersion() {
  const openStore = useStoreLink();
  return (
    <Group>
      <DataTouchable testID="current_version" disabled={!openStore} onPress={openStore} style={styles.row}>
        <Text title3Reg GREY_950 style={styles.text}>
          {`${translate('my_page.current_version')} v${build.version}${buildNumber}`}
        </Text>
        {openStore && <Icon name="Arrow" width={24} height={24} fill={ColorPalette.GREY_600} />}
      </DataTouchable>
    </Group>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  text: { flex: 1 },
});
