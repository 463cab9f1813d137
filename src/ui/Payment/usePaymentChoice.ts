import { useState } from 'react';
import { getSaveChoice, type PaymentMethodTypes, type SaveChoices, type SavedCard } from '@/model/payment/method';
import { NavigationService } from '@/navigation/NavigationService';
import { canOfferUnlinked } from '@/platform/vendors/canPayBy';
import { updatePaymentMethod } from '@/store/app/actions';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectStoredCardLimit } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { updateDCCardSaveChecked, updateICCardSaveChecked, updateZalopayNapasSaveChecked } from '@/store/payment/actions';
import { selectLinkedApps, selectSaveChoices, selectUserCards } from '@/store/payment/payment';

const keepChoice = {
  icCardSaveChecked: updateICCardSaveChecked,
  dcCardSaveChecked: updateDCCardSaveChecked,
  zaloNapasSaveChecked: updateZalopayNapasSaveChecked,
};
const savesNone: SaveChoices = { icCardSaveChecked: false, dcCardSaveChecked: false, zaloNapasSaveChecked: false };

/** The choice in a list of payment methods. It begins with the current method, and applies when it is confirmed. */
export function usePaymentChoice(currentMethod: PaymentMethodTypes) {
  const dispatch = useDispatch();
  const currentCard = useSelector(selectPaymentCard);
  const limit = useSelector(selectStoredCardLimit);
  const cards = useSelector(selectUserCards);
  const hasReachedLimit = cards.length >= limit;
  const kept = useSelector(selectSaveChoices);
  const [chosenMethod, setMethod] = useState(currentMethod);
  const [chosenCard, setCard] = useState(currentCard);
  const linkedApps = useSelector(selectLinkedApps);
  // The chosen card was deleted in the meantime, or the wallet was unlinked and can't be linked here again.
  const isGone =
    chosenMethod === 'SAVED'
      ? !cards.some(({ id }) => id === chosenCard?.id)
      : !canOfferUnlinked(chosenMethod) && !linkedApps.some(({ name }) => name === chosenMethod);
  const [method, card] = isGone ? [currentMethod, currentCard] : [chosenMethod, chosenCard];
  const [saveChoices, setSaveChoices] = useState(hasReachedLimit ? savesNone : kept);

  function chooseCard(chosen: SavedCard) {
    setMethod('SAVED');
    setCard(chosen);
  }

  function chooseMethod(chosen: PaymentMethodTypes) {
    setMethod(chosen);
    setCard(null);
    const choice = getSaveChoice(chosen);
    if (choice) setSaveChoices({ ...saveChoices, [choice]: !hasReachedLimit });
  }

  /** Turns saving new cards on or off, and returns the new choice. Once no more cards can be saved, opens the saved ones instead, to delete one. */
  function turnSaving(of: PaymentMethodTypes) {
    const choice = getSaveChoice(of);
    if (!choice) return undefined;
    const value = !saveChoices[choice];
    if (value && hasReachedLimit) return void NavigationService.navigate('PaymentManagement');
    setSaveChoices({ ...saveChoices, [choice]: value });
    return value;
  }

  function confirm() {
    dispatch(updatePaymentMethod({ paymentMethod: method, paymentCard: card }));
    const choice = getSaveChoice(method);
    if (choice) dispatch(keepChoice[choice](saveChoices[choice]));
    NavigationService.back();
  }

  return { method, card, saveChoices, hasReachedLimit, chooseCard, chooseMethod, turnSaving, confirm };
}
