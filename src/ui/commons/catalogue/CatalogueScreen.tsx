import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionSheetRoot } from '@/ui/commons/actionSheet/ActionSheetRoot';
import { Layered } from '@/ui/commons/Layered';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { BarSection } from './BarSection';
import { ColourSection } from './ColourSection';
import { ControlSection } from './ControlSection';
import { IconSection } from './IconSection';
import { MotionSection } from './MotionSection';
import { OverlaySection } from './OverlaySection';
import { PictureSection } from './PictureSection';
import { ShadowSection } from './ShadowSection';
import { StateSection } from './StateSection';
import { TextSection } from './TextSection';
import { VideoSection } from './VideoSection';

/** Each group of components adds its section here. */
const sections: Readonly<Record<string, ComponentType>> = {
  Icons: IconSection,
  Pictures: PictureSection,
  Motion: MotionSection,
  Texts: TextSection,
  Colours: ColourSection,
  Shadows: ShadowSection,
  Controls: ControlSection,
  Bars: BarSection,
  States: StateSection,
  Overlays: OverlaySection,
  Videos: VideoSection,
};

/** All components of the kit on one screen: `/?kit` in a browser. */
export function CatalogueScreen() {
  const [current, setCurrent] = useState('Icons');
  const { top } = useSafeAreaInsets();
  const Section = sections[current];
  return (
    <Layered above={<ActionSheetRoot />}>
      <View WHITE style={[styles.screen, { paddingTop: top }]}>
        <View style={styles.bar}>
          {Object.keys(sections).map((name) => (
            <Touchable key={name} MINT_400={name === current} GREY_100={name !== current} style={styles.tab} onPress={() => setCurrent(name)}>
              <Text title4Med GREY_800 WHITE={name === current}>
                {name}
              </Text>
            </Touchable>
          ))}
        </View>
        <ScrollView contentContainerStyle={styles.section}>{Section && <Section />}</ScrollView>
      </View>
    </Layered>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12 },
  tab: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16 },
  section: { padding: 12, paddingBottom: 48 },
});
