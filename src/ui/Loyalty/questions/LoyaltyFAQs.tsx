import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Key = PlainTextKey extends infer Text ? (Text extends `loyalty.faq_question.${infer Name}` ? Name : never) : never;
type Question = { readonly title: Key; readonly answer: readonly Key[]; readonly points?: readonly Key[] };

/** Some lines of an answer are items of a list. */
const questions: readonly Question[] = [
  { title: 'title_1', answer: ['description_1_1', 'description_1_2', 'description_1_3'], points: ['description_1_2', 'description_1_3'] },
  { title: 'title_2', answer: ['description_2_1', 'description_2_2'] },
  {
    title: 'title_3',
    answer: ['description_3_1', 'description_3_2', 'description_3_3', 'description_3_4', 'description_3_5', 'description_3_6'],
    points: ['description_3_2', 'description_3_3', 'description_3_4', 'description_3_5'],
  },
  { title: 'title_4', answer: ['description_4'] },
  {
    title: 'title_5',
    answer: ['description_5_1', 'description_5_2', 'description_5_3', 'description_5_4'],
    points: ['description_5_3', 'description_5_4'],
  },
];

/** Answers about coins and tiers, one open at a time. */
export function LoyaltyFAQs() {
  const [open, setOpen] = useState<Key | null>('title_1');
  return (
    <Screen title={translate('loyalty.faq')} containerStyle={styles.ground}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: 16 + bottomSpace }}>
        {questions.map((question) => {
          const isOpen = question.title === open;
          return <Answered key={question.title} {...question} isOpen={isOpen} onPress={() => setOpen(isOpen ? null : question.title)} />;
        })}
      </ScrollView>
    </Screen>
  );
}

type AnsweredProps = Question & { readonly isOpen: boolean; readonly onPress: () => void };

const Answered = ({ title, answer, points = [], isOpen, onPress }: AnsweredProps) => (
  <View WHITE style={styles.question}>
    <Touchable aria-expanded={isOpen} onPress={onPress} style={styles.head}>
      <Text title3Med GREY_900 MINT_500={isOpen} style={styles.text}>
        {translate(`loyalty.faq_question.${title}`)}
      </Text>
      <Icon name={isOpen ? 'Minus' : 'Plus'} width={24} height={24} fill={isOpen ? ColorPalette.MINT_500 : ColorPalette.GREY_400} />
    </Touchable>
    <CollapsibleView collapsed={!isOpen} style={styles.answer}>
      {answer.map((line) => (
        <View key={line} style={styles.line}>
          {points.includes(line) && (
            <Text body1Reg GREY_600>
              •
            </Text>
          )}
          <Text body1Reg GREY_600 style={styles.text}>
            {translate(`loyalty.faq_question.${line}`)}
          </Text>
        </View>
      ))}
    </CollapsibleView>
  </View>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  question: { paddingHorizontal: 16, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_200 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  text: { flex: 1 },
  answer: { gap: 8, paddingBottom: 16 },
  line: { flexDirection: 'row', gap: 10 },
});
