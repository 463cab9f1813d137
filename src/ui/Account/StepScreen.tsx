import { type ReactNode, useRef } from 'react';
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

  /** Scrolls down when a reason appears below the field, because the button would cover it. */
  function showEnd(next: number) {
    if (next > height.current) scroll.current?.scrollToEnd();
    height.current = next;
  }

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
        contentContainerStyle={styles.content}
      >
        {title ? (
          <Text title1Bold GREY_800 role="heading">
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
