import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The way back, which becomes a bar like others when the events come up to it. */
export function EventHubHeader({ title, scrollY }: { readonly title?: string; readonly scrollY: Animated.Value }) {
  const opacity = scrollY.interpolate({ inputRange: [100, 125], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.header}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity }]} />
      <CustomNavigationBar
        transparent
        titleText={title || translate('event_hub.page_title')}
        titleStyle={{ opacity }}
        leftButton={<Icon name="Back" testID="nav_back" onPress={NavigationService.back} />}
        containerStyle={styles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  ground: { backgroundColor: ColorPalette.WHITE, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200, pointerEvents: 'none' },
  bar: { pointerEvents: 'box-none' },
});
