/*
 * Turns one-line texts into the option groups of a dish, and fills in choices where a group
 * requires them. getOptionGroup looks up the line for a mark, splits it into name, limit and
 * items, and builds a new record from them on each call. takeFirst works on finished records: it
 * leaves a group with a choice as it is and otherwise gives the first items a quantity, up to the
 * group's minimum. Neither changes its input, so the table and the records passed in can be
 * shared.
 */
import type { DishOptionRecord } from '../../../src/model/merchant/dish';
import { readBilingual } from '../../language';

/**
 * Option groups by the mark that adds them: name | how many can be chosen | items with their price in thousands.
 * "1!" is exactly one, the first unless the customer says otherwise; with "1?" and "2?" they must choose themselves.
 * Of an item "25<30" has cost 30 before, and one with "out" is sold out. What stands in two languages is parted by " / ".
 */
const groups = {
  bowl: 'Cỡ tô / Bowl | 1! | Vừa / Regular, Lớn / Large 15',
  pho: 'Thêm vào tô / Into the bowl | 3 | Trứng chần / Poached egg 8, Quẩy / Fried dough 10, Thêm bánh phở / More noodles 10, Thêm thịt / More meat 25<30, Tủy bò / Bone marrow 29 out',
  dry: 'Cách ăn / Served | 1? | Nước / In broth, Khô / Dry',
  spicy: 'Độ cay / How hot | 1? | Không cay / Mild, Cay vừa / Medium, Cay nhiều / Very hot',
  nem: 'Thêm nem / Add fried rolls | 3 | Nem rán / Pork rolls 9, Nem cua bể / Crab rolls 15',
  sauce: 'Nước chấm / Dip | 1? | Mắm tôm / Shrimp paste, Nước mắm / Fish sauce, Nước tương / Soy sauce',
  rice: 'Thêm phần / Extras | 3 | Cơm thêm / More rice 7, Trứng ốp la / Fried egg 8, Chả trứng / Egg meatloaf 10, Bì / Shredded pork 8, Canh / Soup 12',
  pair: 'Hai món kèm / Two sides | 2? | Quẩy / Fried dough, Trứng chần / Poached egg, Chén nước béo / Cup of rich broth, Rau thơm thêm / More herbs',
  bread: 'Thêm nhân / More filling | 3 | Trứng ốp la / Fried egg 8, Pa-tê / Pâté 7, Chả lụa / Pork ham 10, Phô mai / Cheese 10',
  cup: 'Cỡ ly / Cup | 1! | Vừa / Regular, Lớn / Large 10',
  sugar: 'Lượng đường / Sugar | 1! | 100%, 70%, 50%, 30%, Không đường / No sugar',
  ice: 'Lượng đá / Ice | 1! | Bình thường / Regular, Ít đá / Less ice, Không đá / No ice',
  topping:
    'Topping / Toppings | 3 | Trân châu đen / Black pearls 8, Trân châu trắng / White pearls 10, Pudding trứng / Egg pudding 10, Thạch cà phê / Coffee jelly 8, Kem phô mai / Cheese foam 15',
  milk: 'Loại sữa / Milk | 1! | Sữa tươi / Fresh milk, Sữa yến mạch / Oat milk 15, Sữa hạnh nhân / Almond milk 15',
  chicken: 'Vị gà / Flavour | 1? | Giòn nguyên vị / Original, Giòn cay / Spicy, Sốt mật ong / Honey glaze 5, Sốt phô mai / Cheese sauce 10',
  hotpot:
    'Nhúng thêm / More for the pot | 5 | Bún tươi / Rice noodles 10, Mì trứng / Egg noodles 10, Rau muống / Morning glory 15, Nấm kim châm / Enoki 25, Bò Mỹ / Marbled beef 89',
  pizza: 'Cỡ bánh / Size | 1! | 18 cm, 24 cm 70, 30 cm 130',
  dressing: 'Sốt / Dressing | 1? | Mè rang / Roasted sesame, Chanh dây / Passion fruit, Dầu giấm / Vinaigrette',
};

/**
 * Ids come from the mark and the place in the line: the items of "bowl" are bowl-1 and bowl-2. The
 * same mark thus gives equal ids on every dish that uses it, and an item put in the middle of a
 * line shifts the ids of those after it, so add new ones at the end if ids must last.
 */
export function getOptionGroup(mark: string): DishOptionRecord {
  // The cast only quiets the type check, as marks arrive as free text; a mark without a key still
  // gives undefined here.
  const text = groups[mark as keyof typeof groups];
  // Stops at a misspelt mark and names it, instead of letting a dish go on without its choices.
  if (!text) throw new Error(`No option group @${mark}`);
  // The spaces around the bars are part of the separator. For "bowl" this gives "Cỡ tô / Bowl",
  // "1!" and "Vừa / Regular, Lớn / Large 15". All three parts are needed: without a limit,
  // parseInt below would yield NaN.
  const [name = '', limit = '', items = ''] = text.split(' | ');
  // parseInt stops at the first character that isn't a digit, so "1!" gives 1, "2?" gives 2 and a
  // plain "3" gives 3.
  const maxQuantity = Number.parseInt(limit, 10);
  // Either sign makes the group required, and then the minimum below equals the maximum: "pair"
  // with "2?" has both at 2, and since each of its items allows only 1, that means two different
  // sides. A plain number leaves the minimum at 0: "rice" allows 0 to 3 extras, with up to 2 of
  // the same one.
  const isRequired = /[!?]$/.test(limit);
  // Only "!" gives the first item a quantity of 1 from the start; with "?" all items begin at 0.
  const isChosen = limit.endsWith('!');
  return {
    id: mark,
    name: readBilingual(name),
    description: '',
    required: isRequired,
    minQuantity: isRequired ? maxQuantity : 0,
    maxQuantity,
    items: items.split(', ').map((item, index) => {
      // The title matches as little as it can, so a number after a space at the end becomes the
      // price. "Thêm thịt / More meat 25<30" gives 25 and 30, hence 25000 and 30000 below; "24 cm
      // 70" gives the title "24 cm" and 70; "18 cm" and "100%" stay whole and cost 0. Without "<"
      // the original price equals the price, so no reduction shows. "out" must come last, as in
      // "Bone marrow 29 out". Titles can't contain a comma followed by a space, as the line is
      // split there, nor end in a separate number, which would be read as a price.
      const [, title = item, price = 0, originalPrice = price, soldOut] = /^(.+?)(?: (\d+)(?:<(\d+))?)?( out)?$/.exec(item) ?? [];
      return {
        id: `${mark}-${index + 1}`,
        name: readBilingual(title),
        price: Number(price) * 1000,
        originalPrice: Number(originalPrice) * 1000,
        maxQuantity: isRequired ? 1 : 2,
        isAvailable: true,
        isSoldOut: soldOut !== undefined,
        quantity: isChosen && index === 0 ? 1 : 0,
      };
    }),
  };
}

/** The option groups with the first items chosen wherever a choice is required. */
export const takeFirst = (options: readonly DishOptionRecord[] = []): readonly DishOptionRecord[] =>
  options.map((option) => {
    // A group without a minimum counts as optional, so none of its items is picked below.
    const { items, minQuantity = 0 } = option;
    // One item with a quantity above 0 is enough to keep the group, and then the same object is
    // returned. The sum isn't compared with the minimum. This is how a "1!" group keeps what it
    // was given at the start, or what was picked later.
    const isChosen = items.some(({ quantity = 0 }) => quantity > 0);
    // Only the place of an item counts: "spicy" with a minimum of 1 gets "Không cay / Mild",
    // "pair" with 2 gets its first two sides, and an optional group with 0 gets a quantity of 0
    // throughout. So the first items of a required group should be ones that can be ordered. The
    // group and its items are copied, which leaves the originals untouched.
    return isChosen ? option : { ...option, items: items.map((item, index) => ({ ...item, quantity: index < minQuantity ? 1 : 0 })) };
  });
