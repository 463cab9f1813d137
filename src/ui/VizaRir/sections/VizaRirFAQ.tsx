import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import type { Hub } from '@/ui/VizaRir/hub';

const questions = [
  { title: 'vip.faq.title_1', text: 'vip.faq.description_1' },
  { title: 'vip.faq.title_2', text: 'vip.faq.description_2' },
  { title: 'vip.faq.title_3', text: 'vip.faq.description_3' },
] as const;

/** Questions and answers, the first one open. Customers who aren't VIPs also get an "order now" button. */
export const VizaRirFAQ = ({ event: { total, totalReward }, isVip }: Hub) => (
  <View>
    <Text title2Bold GREY_950 role="heading" style={styles.heading}>
      {translate('vip.vizarir_faq')}
    </Text>
    {questions.map(({ title, text }, index) => (
      <Answer key={title} title={translate(title)} text={translate(text, { limit: totalReward, total })} isOpenAtFirst={index === 0} />
    ))}
    <View GREY_200 style={styles.line} />
    {!isVip && <OrderNow />}
  </View>
);

type AnswerProps = { readonly title: string; readonly text: string; readonly isOpenAtFirst: boolean };

function Answer({ title, text, isOpenAtFirst }: AnswerProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <>
      <View GREY_200 style={styles.line} />
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.question}>
        <Text body1Med GREY_900 style={styles.title}>
          {title}
        </Text>
        <Icon name={isOpen ? 'Minus' : 'Plus'} width={24} height={24} />
      </Touchable>
      <CollapsibleView collapsed={!isOpen}>
        <Text body1Reg GREY_600 style={styles.answer}>
          {text}
        </Text>
      </CollapsibleView>
    </>
  );
}

const OrderNow = () => (
  <View style={styles.orderNow}>
    <Text tormaBold MINT_500 style={styles.call}>
      {translate('vip.let_become_best_kiv')}
    </Text>
    <View>
      <Picture name="vizarir_cat_holding" width={75} style={styles.cat} />
      <AnimatedButton text={translate('vip.order_now')} onPress={NavigationService.back} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: { marginTop: 20, marginHorizontal: 16, marginBottom: 16 },
  line: { height: 1, marginHorizontal: 16 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
  title: { flex: 1 },
  answer: { paddingHorizontal: 16, paddingBottom: 16 },
  orderNow: { gap: 40, paddingTop: 28, paddingHorizontal: 16, paddingBottom: 24 },
  call: { fontSize: 26, lineHeight: 36, textAlign: 'center' },
  cat: { position: 'absolute', top: -30, right: 24, zIndex: 1 },
});
