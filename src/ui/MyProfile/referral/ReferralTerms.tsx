import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { Icon } from '@/ui/commons/Icon';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** How long the terms take to open or close, in milliseconds. */
const SETTLED = 500;

export function ReferralTerms({ onToggle }: { readonly onToggle: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    setIsOpen(!isOpen);
    setTimeout(onToggle, SETTLED);
  };
  return (
    <View style={styles.area}>
      <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.row}>
        <Text title4Med GREY_600>
          {translate('referral.term_and_condition')}
        </Text>
        <Icon name="Chevron" width={14} height={8} fill={ColorPalette.GREY_600} containerStyle={isOpen && styles.turned} />
      </Touchable>
      <CollapsibleView collapsed={!isOpen} style={styles.terms}>
        <MarkdownText text={translate('referral.term_and_condition_content')} />
        <Icon name="Logo" width={64} height={13} fill={ColorPalette.GREY_400} containerStyle={styles.logo} />
      </CollapsibleView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { marginTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 12 },
  turned: { transform: [{ rotate: '180deg' }] },
  terms: { gap: 24, paddingHorizontal: 17, paddingTop: 8 },
  logo: { alignSelf: 'center' },
});
