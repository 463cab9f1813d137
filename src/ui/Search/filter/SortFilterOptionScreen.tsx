import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Selections } from '@/model/search/searchTarget';
import { flatten, getClearedSelections, getFirstSelections, isSameSelection, toggle } from '@/model/search/selection';
import { endChoice } from '@/navigation/chooseOptions';
import { NavigationService } from '@/navigation/NavigationService';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { DividerLine } from '@/ui/commons/DividerLine';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { OptionRow } from './OptionRow';

/** The choices of one sort or filter. They apply when the customer presses "show results". */
export function SortFilterOptionScreen() {
  const { title, data, initSelectedValues, choiceId } = useRouteParams<'SortFilterOptionScreen'>();
  const [changed, setChanged] = useState<Selections | null>(null);
  const selections = changed ?? getFirstSelections(data, initSelectedValues);
  useOnLeave(endChoice, choiceId);

  function confirm() {
    if (changed && !isSameSelection(initSelectedValues, changed)) {
      endChoice(choiceId, Object.fromEntries(Object.entries(changed).map(([key, chosen]) => [key, chosen?.length ? chosen : null])));
    }
    NavigationService.back();
  }

  return (
    <Screen title={title} leave="Close">
      <ScrollView contentContainerStyle={styles.list}>
        {data.map((section, index) => (
          <Fragment key={section.value}>
            {index > 0 && <DividerLine type="separator" />}
            {data.length > 1 && (
              <Text title3Med GREY_950 role="heading" style={styles.heading}>
                {section.label}
              </Text>
            )}
            {section.data.map(({ label, value }) => (
              <OptionRow
                key={value || label}
                label={label}
                isRadioBox={!section.multiple}
                isSelected={selections[section.value]?.includes(value) === true}
                onPress={() => setChanged(toggle(selections, section, value))}
              />
            ))}
          </Fragment>
        ))}
      </ScrollView>
      <ButtonArea>
        <AnimatedButton text={translate('view_results')} onPress={confirm} />
        {data.some(({ multiple }) => multiple) && (
          <OutlinedButton
            text={translate('remove_filters')}
            disabled={flatten(selections).length === 0}
            onPress={() => setChanged(getClearedSelections(data))}
            style={styles.clear}
          />
        )}
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 8, paddingBottom: 24 },
  heading: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  clear: { height: 48, paddingVertical: 0, borderRadius: 8 },
});
