import { type RefObject, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { afterTransition } from '@/platform/screen/afterTransition';
import { sendEvent } from '@/platform/vendors/analytics';
import { Animation } from '@/ui/commons/Animation';
import { Icon } from '@/ui/commons/Icon';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { TextInput, type TextInputRef } from '@/ui/commons/TextInput';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly ref: RefObject<TextInputRef | null>;
  readonly value: string;
  /** The text comes from a suggestion, so typing replaces it. */
  readonly isPreset: boolean;
  readonly onChangeText: (text: string) => void;
  /** Called for the keyboard's search key. */
  readonly onSubmitEditing: () => void;
  readonly isLoading: boolean;
  readonly isKessaMarket: boolean;
};

/** The search field. The keyboard opens by itself if the field is empty. */
export function SearchBar({ ref, value, isPreset, onChangeText, onSubmitEditing, isLoading, isKessaMarket }: Props) {
  const { top } = useSafeAreaInsets();
  const placeholder = translate(isKessaMarket ? 'tooltip.subHome_search' : 'placeholder.search_restaurant');
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the screen opens.
  useEffect(() => (value === '' ? afterTransition(() => ref.current?.focus()) : undefined), []);

  function clear() {
    onChangeText('');
    ref.current?.focus();
    sendEvent('Clear Search Input');
  }

  return (
    <View WHITE style={[styles.bar, { paddingTop: top }]}>
      <LeaveButton />
      <TextInput
        ref={ref}
        title3Reg
        GREY_950
        testID="search_field"
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmitEditing}
        placeholder={placeholder}
        autoCorrect={false}
        autoCapitalize="none"
        spellCheck={false}
        onFocus={() => isPreset && onChangeText('')}
        returnKeyType="search"
        clearButtonMode="never"
        style={styles.input}
      />
      {value !== '' && (
        <View style={styles.end}>
          {isLoading ? (
            <Animation name="LOADING_ANIM" size={20} />
          ) : (
            <Icon name="CloseInCircle" width={18} height={18} fill={ColorPalette.GREY_400} testID="clear" onPress={clear} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  input: { flex: 1, height: 48, lineHeight: undefined },
  end: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
