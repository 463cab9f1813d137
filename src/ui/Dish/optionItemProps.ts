import type { DishOptionItem } from '@/model/merchant/dish';
import type { OptionChoice } from '@/model/merchant/dishOptions';

export type OptionItemProps = {
  /** The group of the option. */
  readonly choice: OptionChoice;
  readonly item: DishOptionItem;
  readonly isSoldOutDish: boolean;
  readonly isLast: boolean;
  readonly onChange: (quantity: number) => void;
};
