import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { selectEmailScreenIsLoading } from '@/store/account/emailScreen';
import { useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { capitalizeFirstLetter } from '@/utils/text';

type Props = {
  readonly barTitle?: string;
  readonly title?: string;
  readonly onBack?: () => void;
  readonly isLoading?: boolean;
  readonly buttonLabel: string;
  readonly isButtonDisabled: boolean;
  readonly onButtonPress: () => void;
  readonly children: ReactNode;
};

/** One step of signing in or up: a question, its field, and the button that continues. The keyboard covers none of them. */
export function StepScreen({ barTitle, title, onBack, isLoading = false, buttonLabel, isButtonDisabled, onButtonPress, children }: Props) {
  const { stepLabel } = useRouteParams<'PhoneInputScreen' | 'Verification' | 'NameRegistrationScreen' | 'SignupPassword' | 'Email'>();
  // What is changed in an earlier step while the account is being opened would be lost.
  const isSigningUp = useSelector(selectEmailScreenIsLoading);
  const scroll = useRef<ScrollView>(null);
  const [visible, setVisible] = useState(Number.POSITIVE_INFINITY);
  const [titleEnd, setTitleEnd] = useState(0);
  const [needed, setNeeded] = useState(0);
  // With the keyboard open on a small phone the content is too long. Its end then hides the whole title, not half of it.
  const isCramped = needed > visible;
  const minHeight = isCramped ? visible + titleEnd : 0;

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
      isLoading={isLoading || isSigningUp}
      dim
    >
      <ScrollView
        ref={scroll}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        // The end is also where the reason for a refusal appears: the button would cover it.
        onContentSizeChange={() => isCramped && scroll.current?.scrollToEnd({ animated: false })}
        onLayout={({ nativeEvent }) => setVisible(nativeEvent.layout.height)}
        contentContainerStyle={[styles.whole, { minHeight }]}
      >
        <View onLayout={({ nativeEvent }) => setNeeded(nativeEvent.layout.height)} style={styles.content}>
          {title ? (
            <Text title1Bold GREY_800 role="heading" onLayout={({ nativeEvent: { layout } }) => setTitleEnd(layout.y + layout.height)}>
              {title}
            </Text>
          ) : null}
          {children}
        </View>
      </ScrollView>
      <ButtonArea>
        <AnimatedButton text={capitalizeFirstLetter(buttonLabel)} disabled={isButtonDisabled} onPress={onButtonPress} />
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  step: { marginHorizontal: 12 },
  // The layer of an open menu is longer, and a browser would scroll to its end.
  whole: { flexGrow: 1, overflow: 'hidden' },
  content: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
});
