import { type PlainTextKey, translate } from '@/i18n/translate';
import type { DishErrorReason } from '@/model/merchant/dish';

const texts: Record<DishErrorReason, PlainTextKey> = {
  'dish sold out': 'order_validation_dish_error_reason.dish_sold_out',
  'dish option is invalid': 'order_validation_dish_error_reason.invalid_dish_option',
  'dish option item is invalid': 'order_validation_dish_error_reason.invalid_dish_option_item',
  'under required option item count': 'order_validation_dish_error_reason.under_required_option_item_count',
  "exceeded item's quantity limit": 'order_validation_dish_error_reason.exceeded_dish_option_item_limit',
  "exceeded option's quantity limit": 'order_validation_dish_error_reason.exceeded_dish_option_limit',
  'dish not found': 'order_validation_dish_error_reason.dish_not_found',
};

/** Why a dish can't be ordered; nothing for reasons that this version doesn't know. */
export function getDishErrorText(reason: DishErrorReason | undefined) {
  const key = reason && texts[reason];
  return key && translate(key);
}
