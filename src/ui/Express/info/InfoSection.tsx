import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly testID: string;
  readonly isOpenAtFirst: boolean;
  /** Shown instead of the fields while the section is closed. */
  readonly summary: ReactNode;
  readonly onOpen?: () => void;
  readonly children: ReactNode;
};

/** A section of the form that can be closed. */
export function InfoSection({ title, testID, isOpenAtFirst, summary, onOpen, children }: Props) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  function toggle() {
    setIsOpen(!isOpen);
    if (!isOpen) onOpen?.();
  }
  return (
    <View WHITE>
      <Touchable testID={testID} aria-expanded={isOpen} onPress={toggle} style={styles.header}>
        <View style={styles.words}>
          <Text title3Med GREY_950>
            {title}
          </Text>
          {!isOpen && summary}
        </View>
        <Icon name={isOpen ? 'ChevronDownFilled' : 'ChevronUpFilled'} fill={ColorPalette.GREY_500} />
      </Touchable>
      <CollapsibleView collapsed={!isOpen} style={styles.fields}>
        {children}
      </CollapsibleView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
  fields: { gap: 16, paddingHorizontal: 16, paddingBottom: 20 },
});
