import type { SortFilterSection } from '@/model/app/remoteConfigs';
import type { Selections } from '@/model/search/searchTarget';
import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const choices = createWaiters<Selections>();

type Choice = { readonly title: string; readonly data: readonly SortFilterSection[]; readonly initSelectedValues: Selections };

/** Opens the choice of sorts or filters: `const chosen = await chooseOptions({ … })`. Undefined when nothing has changed. */
export const chooseOptions = (choice: Choice) =>
  choices.wait((choiceId) => NavigationService.open('SortFilterOptionScreen', { ...choice, choiceId }));

/** Called by the screen with the customer's choice. */
export const endChoice = choices.answer;
