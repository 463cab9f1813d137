import { useState } from 'react';
import { getSaveChoice, type PaymentMethodTypes, type SaveChoices, type SavedCard } from '@/model/payment/method';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { updatePaymentMethod } from '@/store/app/actions';
import { selectPaymentCard } from '@/store/app/appScreen';
import { selectStoredCardLimit } from '@/store/app/configs';
import { clearRiderTip, validateOrder } from '@/store/checkout/actions';
import { checkCoupon } from '@/store/coupon/actions';
import { selectAppliedCouponCode } from '@/store/coupon/coupons';
import { useDispatch, useSelector } from '@/store/hooks';
import { updateDCCardSaveChecked, updateICCardSaveChecked, updateZalopayNapasSaveChecked } from '@/store/payment/actions';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { selectSaveChoices, selectUserCards } from '@/store/payment/payment';

const keepChoice = {
  icCardSaveChecked: updateICCardSaveChecked,
  dcCardSaveChecked: updateDCCardSaveChecked,
  zaloNapasSaveChecked: updateZalopayNapasSaveChecked,
};

const savesNone: SaveChoices = { icCardSaveChecked: false, dcCardSaveChecked: false, zaloNapasSaveChecked: false };

/** What a customer is about to choose. It begins with what holds now, and holds itself once it is confirmed. */
export function usePaymentChoice() {
  const dispatch = useDispatch();
  const currentMethod = useSelector(selectPaymentMethodType);
  const currentCard = useSelector(selectPaymentCard);
  const couponCode = useSelector(selectAppliedCouponCode);
  const limit = useSelector(selectStoredCardLimit);
  const cards = useSelector(selectUserCards);
  const hasReachedLimit = cards.length >= limit;
  const kept = useSelector(selectSaveChoices);
  const [chosenMethod, setMethod] = useState(currentMethod);
  const [chosenCard, setCard] = useState(currentCard);
  // A card that was deleted meanwhile can't pay.
  const isGone = chosenMethod === 'SAVED' && !cards.some(({ id }) => id === chosenCard?.id);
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

  /** With no room for another card the way leads to those that could go. */
  function turnSaving(of: PaymentMethodTypes) {
    const choice = getSaveChoice(of);
    if (!choice) return;
    const value = !saveChoices[choice];
    if (value && hasReachedLimit) return NavigationService.navigate('PaymentManagement');
    setSaveChoices({ ...saveChoices, [choice]: value });
    sendEvent('Save Card Information', { method: of, value }, { alsoBraze: true });
  }

  function confirm() {
    dispatch(updatePaymentMethod({ paymentMethod: method, paymentCard: card }));
    const choice = getSaveChoice(method);
    if (choice) dispatch(keepChoice[choice](saveChoices[choice]));
    if (method === 'CASH') dispatch(clearRiderTip());
    sendEvent('Select Payment Method', { method }, { alsoBraze: true });
    NavigationService.back();
    if (couponCode) dispatch(checkCoupon.request({ code: couponCode }));
    else if (currentMethod !== method || currentCard?.cardNo !== card?.cardNo) dispatch(validateOrder.request());
  }

  return { method, card, saveChoices, hasReachedLimit, chooseCard, chooseMethod, turnSaving, confirm };
}
