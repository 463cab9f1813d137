import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { UserChanges } from '@/model/account/user';
import { updateUser } from '@/store/account/actions';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectEditProfileScreenIsLoading } from '@/store/profile/editProfileScreen';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { Screen } from '@/ui/commons/Screen';

type Props = {
  readonly title: string;
  /** The changes to save; undefined while they aren't valid. */
  readonly changes: UserChanges | undefined;
  readonly children: ReactNode;
  /** Shown below the button, where the keyboard would be. */
  readonly foot?: ReactNode;
};

/** The form for one field of the profile. It closes when the change is saved, and keeps the typed value if that fails. */
export function FieldScreen({ title, changes, children, foot }: Props) {
  const dispatch = useDispatch();
  const isLoading = useSelector(selectEditProfileScreenIsLoading);
  return (
    <Screen title={title} leave="Close">
      <ScrollView keyboardShouldPersistTaps="handled" {...dragHidesKeyboard} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <ButtonArea>
        <AnimatedButton
          text={translate('button.save')}
          isLoading={isLoading}
          disabled={isLoading || !changes}
          onPress={() => changes && dispatch(updateUser.request(changes))}
        />
      </ButtonArea>
      {foot}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingVertical: 24 },
});
