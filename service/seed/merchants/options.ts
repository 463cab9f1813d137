import type { DishOptionRecord } from '../../../src/model/merchant/dish';

/**
 * Option groups by the mark that adds them: name | how many can be chosen | items with their price in thousands.
 * "1!" is exactly one, the first unless the customer says otherwise; with "1?" and "2?" they must choose themselves.
 * Of an item "25<30" has cost 30 before, and one with "out" is sold out.
 */
const groups = {
  bowl: 'Cỡ tô | 1! | Vừa, Lớn 15',
  pho: 'Thêm vào tô | 3 | Trứng chần 8, Quẩy 10, Thêm bánh phở 10, Thêm thịt 25<30, Tủy bò 29 out',
  dry: 'Cách ăn | 1? | Nước, Khô',
  spicy: 'Độ cay | 1? | Không cay, Cay vừa, Cay nhiều',
  nem: 'Thêm nem | 3 | Nem rán 9, Nem cua bể 15',
  sauce: 'Nước chấm | 1? | Mắm tôm, Nước mắm, Nước tương',
  rice: 'Thêm phần | 3 | Cơm thêm 7, Trứng ốp la 8, Chả trứng 10, Bì 8, Canh 12',
  pair: 'Hai món kèm | 2? | Quẩy, Trứng chần, Chén nước béo, Rau thơm thêm',
  bread: 'Thêm nhân | 3 | Trứng ốp la 8, Pa-tê 7, Chả lụa 10, Phô mai 10',
  cup: 'Cỡ ly | 1! | Vừa, Lớn 10',
  sugar: 'Lượng đường | 1! | 100%, 70%, 50%, 30%, Không đường',
  ice: 'Lượng đá | 1! | Bình thường, Ít đá, Không đá',
  topping: 'Topping | 3 | Trân châu đen 8, Trân châu trắng 10, Pudding trứng 10, Thạch cà phê 8, Kem phô mai 15',
  milk: 'Loại sữa | 1! | Sữa tươi, Sữa yến mạch 15, Sữa hạnh nhân 15',
  chicken: 'Vị gà | 1? | Giòn nguyên vị, Giòn cay, Sốt mật ong 5, Sốt phô mai 10',
  hotpot: 'Nhúng thêm | 5 | Bún tươi 10, Mì trứng 10, Rau muống 15, Nấm kim châm 25, Bò Mỹ 89',
  pizza: 'Cỡ bánh | 1! | 18 cm, 24 cm 70, 30 cm 130',
  dressing: 'Sốt | 1? | Mè rang, Chanh dây, Dầu giấm',
};

export function getOptionGroup(mark: string): DishOptionRecord {
  const text = groups[mark as keyof typeof groups];
  if (!text) throw new Error(`No option group @${mark}`);
  const [name = '', limit = '', items = ''] = text.split(' | ');
  const maxQuantity = Number.parseInt(limit, 10);
  const isRequired = /[!?]$/.test(limit);
  const isChosen = limit.endsWith('!');
  return {
    id: mark,
    name,
    description: '',
    required: isRequired,
    minQuantity: isRequired ? maxQuantity : 0,
    maxQuantity,
    items: items.split(', ').map((item, index) => {
      const [, title = item, price = 0, originalPrice = price, soldOut] = /^(.+?)(?: (\d+)(?:<(\d+))?)?( out)?$/.exec(item) ?? [];
      return {
        id: `${mark}-${index + 1}`,
        name: title,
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
    const { items, minQuantity = 0 } = option;
    const isChosen = items.some(({ quantity = 0 }) => quantity > 0);
    return isChosen ? option : { ...option, items: items.map((item, index) => ({ ...item, quantity: index < minQuantity ? 1 : 0 })) };
  });
