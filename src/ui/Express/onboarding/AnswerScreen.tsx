import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Picture } from '@/ui/commons/Picture';
import type { PictureName } from '@/ui/commons/pictures/scenes';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = {
  readonly picture: PictureName;
  readonly pictureWidth: number;
  readonly title: string;
  readonly titleMark?: ReactNode;
  readonly texts: readonly string[];
  readonly button: string;
  readonly onPress: () => void;
  /** Goes back unless told otherwise. */
  readonly onLeave?: () => void;
};

/** Tells customers without access to parcels what happens next. */
export const AnswerScreen = ({ picture, pictureWidth, title, titleMark, texts, button, onPress, onLeave }: Props) => (
  <Screen hasLine={false} onLeave={onLeave}>
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <Picture name={picture} width={pictureWidth} />
      <View style={styles.title}>
        <Text title1Bold GREY_950 role="heading" style={styles.centred}>
          {title}
        </Text>
        {titleMark}
      </View>
      {texts.map((text) => (
        <Text key={text} title3Reg GREY_700 style={styles.centred}>
          {text}
        </Text>
      ))}
    </ScrollView>
    <ButtonArea>
      <AnimatedButton text={button} onPress={onPress} />
    </ButtonArea>
  </Screen>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 20 },
  centred: { textAlign: 'center', flexShrink: 1 },
});
