import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { build } from '@/platform/build';
import { INTRO_PAGE_URL } from '@/platform/pages';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The logo; in development builds with a link to the developer settings. */
export const MyPageLogo = () => (
  <View style={styles.area}>
    <Icon
      name="Logo"
      testID="icon_logo"
      accessibilityLabel="ZORBIN"
      width={80}
      height={17}
      fill={ColorPalette.MINT_400}
      onPress={() => NavigationService.navigate('WebView', { uri: INTRO_PAGE_URL })}
    />
    {build.environment === 'development' && (
      <Touchable RED_500 onPress={() => NavigationService.navigate('DevConfigView')} style={styles.config}>
        <Text overline1Med WHITE>
          Config
        </Text>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingTop: 16, paddingBottom: Math.max(8, bottomSpace - 12) },
  config: { position: 'absolute', top: 16, right: 16, width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
});
