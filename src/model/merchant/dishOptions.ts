import { DishOptionButtonType, type DishOptionItem, type DishOptionRecord, getDishOptionButtonType } from '@/model/merchant/dish';

/** An option group while the customer chooses from it. */
export type OptionChoice = DishOptionRecord & {
  /** How many more units can be chosen in this group. */
  readonly room: number;
};

export const isRadio = (option: DishOptionRecord) => getDishOptionButtonType(option) === DishOptionButtonType.RADIO;

/** How many units the customer has to choose at least. */
export const getMinimum = ({ minQuantity, required }: DishOptionRecord) => minQuantity ?? (required ? 1 : 0);

const countChosen = ({ items }: DishOptionRecord) => items.reduce((sum, { quantity = 0 }) => sum + quantity, 0);

export const startChoosing = (options: readonly DishOptionRecord[] = []): readonly OptionChoice[] =>
  options.map((option) => ({
    ...option,
    ...(isRadio(option) && { items: keepFirst(option.items) }),
    room: (option.maxQuantity ?? 0) - countChosen(option),
  }));

export const finishChoosing = (choices: readonly OptionChoice[]): readonly DishOptionRecord[] => choices.map(({ room: _, ...option }) => option);

export const isRequired = ({ minQuantity = 0, required = false }: DishOptionRecord) => minQuantity > 0 || required;

function keepFirst(items: readonly DishOptionItem[]) {
  const first = items.find(({ quantity = 0 }) => quantity > 0);
  return items.map((item) => ({ ...item, quantity: item === first ? 1 : 0 }));
}

/** Whether one more unit of an item may be chosen. */
export const canAdd = ({ room }: OptionChoice, { isSoldOut, quantity = 0, maxQuantity = 0 }: DishOptionItem) =>
  !isSoldOut && room > 0 && quantity < maxQuantity;

/** Changes the quantity of an item. In a group that allows one choice, it replaces the old one. */
export const chooseItem = (choices: readonly OptionChoice[], optionId: string, itemId: string, quantity: number): readonly OptionChoice[] =>
  choices.map((choice) => {
    if (choice.id !== optionId) return choice;
    const { items, room, maxQuantity = 0 } = choice;
    const before = items.find(({ id }) => id === itemId)?.quantity ?? 0;
    return {
      ...choice,
      room: Math.max(0, room + before - quantity),
      items: items.map((item) => (item.id === itemId ? { ...item, quantity } : maxQuantity <= 1 ? { ...item, quantity: 0 } : item)),
    };
  });

/** Whether each group has enough chosen items, and none of them is sold out by now. */
export const isChoiceComplete = (choices: readonly OptionChoice[]) =>
  choices.every(
    (choice) => countChosen(choice) >= getMinimum(choice) && !choice.items.some(({ isSoldOut, quantity = 0 }) => isSoldOut && quantity > 0),
  );
