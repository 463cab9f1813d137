import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { capitalizeFirstLetter } from '@/utils/text';

type Props = {
  readonly barTitle?: string;
  readonly title?: string;
  readonly onBack?: () => void;
  readonly isLoading: boolean;
  readonly buttonLabel: string;
  readonly isButtonDisabled: boolean;
  readonly onButtonPress: () => void;
  readonly children: ReactNode;
};

/** One step of signing in or up: a question, its field, and the button that continues. The keyboard covers none of them. */
export function StepScreen({ barTitle, title, onBack, isLoading, buttonLabel, isButtonDisabled, onButtonPress, children }: Props) {
  const { stepLabel } = useRouteParams<'PhoneInputScreen' | 'Verification' | 'NameRegistrationScreen' | 'SignupPassword' | 'Email'>();
  const scroll = useRef<ScrollView>(null);
  const height = useRef(Number.POSITIVE_INFINITY);
  const titleEnd = useRef(0);
  const [minHeight, setMinHeight] = useState(0);

  /** Scrolls down when a reason appears below the field, because the button would cover it. */
  function showEnd(next: number) {
    if (next > height.current) scroll.current?.scrollToEnd();
    height.current = next;
  }

  /** When the keyboard leaves too little space, the content gets just long enough that its end hides the whole title, not half of it. */
  const makeRoom = (visible: number) => setMinHeight(visible < height.current ? visible + titleEnd.current : 0);

  return (
    <Screen
      title={barTitle}
      hasLine={false}
      onLeave={onBack}
      buttons={
        stepLabel ? (
          <Text title5Med GREY_800 style={styles.step}>
            {stepLabel}
          </Text>
        ) : null
      }
      isLoading={isLoading}
      dim
    >
      <ScrollView
        ref={scroll}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={(_, next) => showEnd(next)}
        onLayout={({ nativeEvent }) => makeRoom(nativeEvent.layout.height)}
        contentContainerStyle={[styles.content, { minHeight }]}
      >
        {title ? (
          <Text
            title1Bold
            GREY_800
            role="heading"
            onLayout={({ nativeEvent: { layout } }) => {
              titleEnd.current = layout.y + layout.height;
            }}
          >
            {title}
          </Text>
        ) : null}
        {children}
      </ScrollView>
      <ButtonArea>
        <AnimatedButton text={capitalizeFirstLetter(buttonLabel)} disabled={isButtonDisabled} onPress={onButtonPress} />
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  step: { marginHorizontal: 12 },
  content: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
});
