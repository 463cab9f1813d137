import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly isVip: boolean; readonly scrollToEnd: () => void };

/** The terms at the end of the hub. Opening them scrolls down to them. */
export function VizaRirTermsAndConditions({ isVip, scrollToEnd }: Props) {
  const [isOpen, setIsOpen] = useState(false);

  function toggle() {
    setIsOpen(!isOpen);
    setTimeout(scrollToEnd, 500);
  }

  return (
    <View GREY_100 style={{ paddingBottom: bottomSpace + (isVip ? 80 : 0) }}>
      <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.row}>
        <Text body1Med GREY_700 style={styles.title}>
          {translate('vip.term_and_condition')}
        </Text>
        <View style={isOpen && styles.turned}>
          <Icon name="Chevron" width={14} height={8} fill={ColorPalette.GREY_700} />
        </View>
      </Touchable>
      <CollapsibleView collapsed={!isOpen} style={styles.content}>
        <MarkdownText text={translate('vip.term_and_condition_content')} />
        <Icon name="Logo" width={64} height={13} fill={ColorPalette.GREY_400} containerStyle={styles.logo} />
      </CollapsibleView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { gap: 20, paddingHorizontal: 16, paddingBottom: 20 },
  logo: { alignSelf: 'center' },
});
