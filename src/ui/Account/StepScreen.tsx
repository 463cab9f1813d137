import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/navigation/NavigationService';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { KeyboardAvoidingView } from '@/ui/commons/KeyboardAvoidingView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { Text } from '@/ui/commons/Text';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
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

/** One step on the way into the app: a question, its field, and the button that goes on. The keyboard covers none of them. */
export function StepScreen({
  barTitle,
  title,
  onBack = NavigationService.back,
  isLoading,
  buttonLabel,
  isButtonDisabled,
  onButtonPress,
  children,
}: Props) {
  const { stepLabel } = useRouteParams<'PhoneInputScreen' | 'Verification' | 'NameRegistrationScreen' | 'SignupPassword' | 'Email'>();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const height = useRef(Number.POSITIVE_INFINITY);

  /** Why something is refused comes last: beside a keyboard it would lie under the button. */
  function showEnd(next: number) {
    if (next > height.current) scroll.current?.scrollToEnd();
    height.current = next;
  }

  return (
    <View WHITE style={styles.screen}>
      <CustomNavigationBar
        titleText={barTitle}
        leftButton={<Icon name="Back" testID="nav_back" onPress={onBack} />}
        rightButton={
          stepLabel ? (
            <Text title5Med GREY_800 style={styles.step}>
              {stepLabel}
            </Text>
          ) : null
        }
      />
      <LoadingErrorContainer isLoading={isLoading} dim>
        <KeyboardAvoidingView>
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
          <AnimatedButton
            text={capitalizeFirstLetter(buttonLabel)}
            disabled={isButtonDisabled}
            onPress={onButtonPress}
            containerStyle={[styles.button, { marginBottom: 16 + bottom }]}
          />
        </KeyboardAvoidingView>
      </LoadingErrorContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  step: { marginHorizontal: 12 },
  content: { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  button: { marginHorizontal: 16 },
});
