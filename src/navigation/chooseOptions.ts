import type { SortFilterSection } from '@/model/app/remoteConfigs';
import type { Selections } from '@/model/search/searchTarget';
import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const choices = createWaiters<Selections>();

type Choice = { readonly title: string; readonly data: readonly SortFilterSection[]; readonly initSelectedValues: Selections };

/** Lets the customer choose sorts or filters: `const chosen = await chooseOptions({ … })`. Nothing when all stays as it was. */
export const chooseOptions = (choice: Choice) =>
  choices.wait((choiceId) => {
    NavigationService.navigate('SortFilterOptionScreen', { ...choice, choiceId });
    return NavigationService.getCurrentScreenName() === 'SortFilterOptionScreen';
  });

/** For the screen on which they choose. */
export const endChoice = choices.answer;
