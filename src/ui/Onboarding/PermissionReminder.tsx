import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { DeviceInitialHeight, DeviceInitialWidth } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import type { PictureName } from '@/ui/commons/pictures/scenes';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useStepBack } from '@/ui/commons/useStepBack';
import { View } from '@/ui/commons/View';

type Props = {
  readonly picture: PictureName;
  readonly title: IconName;
  readonly description: string;
  readonly buttonLabel: string;
  readonly onButtonPress: () => void;
};

/** Explains a permission before the phone asks for it. The customer can't go back from here. */
export function PermissionReminder({ picture, title, description, buttonLabel, onButtonPress }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  useStepBack(true, () => true);
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingTop: 16 + top, paddingBottom: 16 + bottom }]}
    >
      <View style={styles.gap} />
      {/* In a low window it leaves room for the button. */}
      <Picture name={picture} width={Math.min(DeviceInitialWidth * 0.8, height * 0.48)} />
      <View style={styles.title}>
        <Icon name={title} width={DeviceInitialWidth * 0.8} height={DeviceInitialHeight * 0.115} fill={ColorPalette.GREY_900} />
      </View>
      <Text title3Reg GREY_600 style={styles.description}>
        {description}
      </Text>
      <View style={styles.rest} />
      <AnimatedButton text={buttonLabel} onPress={onButtonPress} containerStyle={styles.button} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ColorPalette.WHITE },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 16 },
  gap: { flexGrow: 1, minHeight: 8, maxHeight: 80 },
  title: { marginTop: 14 },
  description: { marginTop: 28, textAlign: 'center' },
  rest: { flex: 1 },
  button: { alignSelf: 'stretch', marginTop: 16, marginBottom: 24 },
});
