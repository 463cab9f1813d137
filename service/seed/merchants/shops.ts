import type { MerchantSketch } from './sketch';

const furtherPlaces = {
  mart: [
    ['thao-dien', 'Thảo Điền', '12 Quốc Hương', '4.7 1920 14000'],
    ['ben-thanh', 'Bến Thành', '80 Lê Lợi', '4.6 2210 17500'],
  ],
  kitchen: [
    ['ben-nghe', 'Bến Nghé', '20 Hàm Nghi', '4.5 940 7300'],
    ['thao-dien', 'Thảo Điền', '30 Xuân Thủy', '4.7 610 4800'],
  ],
} as const;

/** The service's own mart and kitchen. */
export const shops: readonly MerchantSketch[] = [
  {
    id: 'zorbin-mart-thu-thiem',
    name: 'ZORBIN Mart Thủ Thiêm',
    cuisine: 'Siêu thị, Hàng tươi',
    about: 'Mọi thứ vừa hết trong bếp / All that your kitchen has just run out of',
    address: '30 Bùi Thiện Ngộ',
    hours: '0-24',
    rating: '4.8 3480 26000',
    fields: { type: 'ZRM', storeType: 'MART', itemCountLimitPerOrder: 50, metadata: { layoutType: 'TYPE_2' } },
    menu: `
= Rau củ / Greens | 🥬
Rau muống / Morning glory | 12 | shelf 🥬 | Bó 500 g, VietGAP / A bunch of 500 g | *
Cải ngọt / Choy sum | 14 | shelf 🥬 | Bó 500 g / A bunch of 500 g |
Xà lách thủy canh / Water-grown lettuce | 22 | shelf 🥗 | 250 g | *
Bông cải xanh / Broccoli | 28 | shelf 🥦 | Một cái, 400 g / One, 400 g |
Cà chua / Tomatoes | 18 | shelf 🍅 | 500 g |
Dưa leo / Cucumbers | 15 | shelf 🥒 | 500 g |
Cà rốt Đà Lạt / Carrots from Đà Lạt | 16 | shelf 🥕 | 500 g | -15
Khoai tây / Potatoes | 20 | shelf 🥔 | 500 g |
Khoai lang mật / Honey sweet potatoes | 25 | shelf 🍠 | 1 kg |
Bắp Mỹ / Sweetcorn | 18 | shelf 🌽 | Hai trái / Two |
Cà tím / Eggplants | 14 | shelf 🍆 | 500 g |
Ớt chuông / Bell peppers | 32 | shelf 🫑 | 300 g |
Nấm đùi gà / King oyster mushrooms | 27 | shelf mushrooms | 200 g |
Hành tây / Onions | 12 | shelf 🧅 | 500 g |
Tỏi Lý Sơn / Garlic from Lý Sơn | 35 | shelf 🧄 | 200 g |
Gừng / Ginger | 10 | shelf 🫚 | 200 g |
Ớt hiểm / Bird’s eye chilies | 8 | shelf 🌶️ | 50 g |
Hành lá / Spring onions | 5 | shelf leeks | Một bó / A bunch |
Rau thơm các loại / Mixed herbs | 8 | shelf herbs herbs herbs herbs | Húng, quế, tía tô / Mint, basil and perilla |
Chanh không hạt / Seedless limes | 12 | shelf 🍋 | 300 g |
Đậu cô ve / Green beans | 16 | shelf 🫛 | 300 g |
Bơ sáp / Avocados | 45 | shelf 🥑 | 1 kg | -10
Đậu hũ / Tofu | 8 | shelf tofu | Hai miếng / Two pieces |
Dừa nạo / Grated coconut | 15 | shelf 🥥 | 200 g |
= Trái cây / Fruit | 🍎
Táo Envy / Envy apples | 89 | shelf 🍎 | 1 kg | *
Táo xanh / Green apples | 65 | shelf 🍏 | 1 kg |
Lê Nam Phi / Pears from South Africa | 69 | shelf 🍐 | 1 kg |
Cam sành / Oranges | 38 | shelf 🍊 | 1 kg | *
Chuối già / Bananas | 22 | shelf 🍌 | Một nải nhỏ / A small hand |
Xoài cát Hòa Lộc / Hòa Lộc mangoes | 75 | shelf 🥭 | 1 kg | * -10
Dưa hấu / Watermelon | 45 | shelf 🍉 | Một trái, 2,5 kg / One, 2.5 kg | heavy
Dưa lưới / Melon | 69 | shelf 🍈 | Một trái / One |
Nho đen không hạt / Seedless black grapes | 95 | shelf 🍇 | 500 g |
Dâu tây Đà Lạt / Strawberries from Đà Lạt | 89 | shelf 🍓 | 500 g | *
Cherry Mỹ / Cherries | 189 | shelf 🍒 | 500 g |
Đào lông / Peaches | 79 | shelf 🍑 | 500 g |
Thơm gọt sẵn / Pineapple | 25 | shelf 🍍 | Một trái / Peeled, one |
Kiwi vàng / Golden kiwis | 99 | shelf 🥝 | Sáu trái / Six |
Việt quất / Blueberries | 85 | shelf 🫐 | 125 g |
Dừa xiêm / Young coconut | 18 | shelf 🥥 | Một trái / One |
Chanh vàng / Lemons | 59 | shelf 🍋 | 500 g |
Ô liu muối / Olives in brine | 79 | shelf 🫒 | Hũ 300 g / A jar of 300 g |
Hạt dẻ / Chestnuts | 65 | shelf 🌰 | 250 g |
Đậu phộng rang / Roasted peanuts | 28 | shelf 🥜 | 250 g |
Trái cây cắt sẵn / Cut fruit | 39 | shelf 🍉🥭🍇 | Hộp 400 g / A box of 400 g | *
Ổi nữ hoàng / Guavas | 25 | shelf 🍐 | 1 kg |
Mận An Phước / Rose apples | 45 | shelf 🍎 | 1 kg |
Thanh long ruột đỏ / Red dragon fruit | 35 | shelf 🍓 | 1 kg |
Bưởi da xanh / Pomelo | 59 | shelf 🍈 | Một trái / One |
= Thịt cá trứng / Meat, fish and eggs | 🥩
Ba rọi heo / Pork belly | 79 | shelf 🥓 | 500 g |
Thăn bò / Beef loin | 149 | shelf 🥩 | 500 g | *
Ức gà phi lê / Chicken breast | 49 | shelf chicken | 500 g |
Cá hồi cắt khúc / Salmon | 139 | shelf salmon | 250 g |
Tôm thẻ / Shrimp | 99 | shelf shrimp | 500 g |
Mực ống / Squid | 119 | shelf squid | 500 g |
Trứng gà / Eggs | 32 | shelf 🥚 | Hộp mười quả / A box of ten | * -10
= Sữa và đồ uống / Milk and drinks | 🥛
Sữa tươi / Fresh milk | 36 | shelf 🥛 | 1 lít, thanh trùng / 1 litre, pasteurised | *
Sữa đậu nành / Soy milk | 22 | shelf 🥛🫘 | 1 lít / 1 litre |
Sữa chua / Yoghurt | 28 | shelf 🍦 | Lốc bốn hũ / Four pots | -15
Nước suối / Spring water | 45 | shelf 🧊 | Lốc sáu chai 1,5 lít / Six bottles of 1.5 litres | heavy
Nước cam ép / Orange juice | 42 | shelf 🧃🍊 | 1 lít / 1 litre |
Cà phê hòa tan / Instant coffee | 59 | shelf ☕ | Hai mươi gói / Twenty sachets |
Bia lon / Beer | 399 | shelf 🍺 | Thùng hai mươi bốn lon / A case of twenty-four | adult heavy
= Đồ khô / Pantry | 🍝
Mì gói / Instant noodles | 28 | shelf 🍜 | Lốc năm gói tôm chua cay / Five packs, hot and sour shrimp | *
Gạo ST25 / ST25 rice | 185 | shelf 🍚 | Túi 5 kg / A bag of 5 kg | heavy
Phở khô / Dried rice noodles | 25 | shelf 🍜 | 400 g |
Nước mắm nhỉ / Fish sauce | 65 | shelf 🫙 | 500 ml / First pressing, 500 ml |
Mật ong rừng / Wild honey | 129 | shelf 🍯 | 500 ml |
Muối hột / Coarse salt | 6 | shelf 🧂 | 500 g |
Sô-cô-la đen / Dark chocolate | 55 | shelf 🍫 | 100 g | -20
= Nhà cửa / Household | 🧼
Giấy vệ sinh / Toilet paper | 75 | shelf 🧻 | Lốc mười cuộn / Ten rolls | * heavy
Nước rửa chén / Washing-up liquid | 39 | shelf 🧴 | 750 ml |
Xà bông cục / Soap | 18 | shelf 🧼 | Ba cục / Three bars |
Miếng rửa chén / Sponges | 12 | shelf 🧽 | Ba miếng / Three |`,
  },
  {
    id: 'zorbin-kitchen-sala',
    name: 'ZORBIN Kitchen Sala',
    cuisine: 'Bếp trung tâm, Cơm',
    about: 'Món ba miền trong một đơn / Dishes of all regions in one order',
    address: '16 Hoàng Thế Thiện',
    hours: '0-24',
    rating: '4.6 1208 9900',
    fields: { type: 'ZRK', storeType: 'KITCHEN', itemCountLimitPerOrder: 20, allowSelfPickup: true, prepareTimeInMinutes: 15 },
    menu: `
= Bếp cơm / Rice kitchen | 🍚
Cơm gà xối mỡ | 49 | fried drumsticks tomato cucumber | Da giòn, cơm chiên tỏi / Crisp chicken on garlic rice | @rice *
Cơm gà luộc | 45 | rice chicken cucumber herbs | / Poached chicken on rice | @rice
Cơm sườn nướng | 49 | rice chop omelette cucumber | / Grilled pork chop and egg | @rice *
Cơm cá chiên | 45 | rice fish tomato cucumber | / Fried fish on rice | @rice -10
= Bếp mì / Noodle kitchen | 🍝
Mì xào bò | 55 | noodles beef greens scallion | Cải ngọt, hành tây / Fried noodles with beef, greens and onions | @spicy *
Mì xào hải sản | 62 | noodles shrimp squid greens | / Fried noodles with seafood | @spicy * -10
Miến xào cua | 85 | noodles crab herbs scallion | / Glass noodles with crab | *
= Bếp cuốn / Roll kitchen | 🌯
Mâm cả nhà tự chọn mỗi bếp một món cho bữa tối cuối tuần | 289 | tray rolls chicken lettuce crisp dip | Tô phở, đĩa cơm, ổ bánh mì, nem cuốn, salad và ly trà sữa: mười hai câu hỏi, một bữa no / Phở, rice, a sandwich, rolls, salad and milk tea: twelve questions, one feast | @bowl @pho @spicy @rice @bread @nem @sauce @dressing @cup @sugar @ice @topping heavy
Gỏi cuốn | 30 | leaf rolls dip | Ba cuốn / Three fresh rolls | *
Chả giò | 39 | leaf crisp dip | Năm cuốn / Five fried rolls | -15
= Bếp xanh / Green kitchen | 🥗
Salad trứng | 45 | salad egg tomato | / Egg | @dressing *
Salad gà áp chảo | 59 | salad chicken tomato corn | / Pan-fried chicken | @dressing -20
= Bếp nước / Drinks bar | 🧋
Trà sữa nhà làm | 32 | milktea | / Our own milk tea | @cup @sugar @ice @topping *
Cà phê sữa đá | 25 | phin | / Iced coffee with condensed milk | @sugar
Nước cam | 32 | orange 🍊 | / Orange juice | @ice`,
  },
];

/** Further branches of the mart and the kitchen, with the same products. */
export const furtherShops = shops.flatMap((shop): readonly MerchantSketch[] => {
  const kind = shop.fields?.type === 'ZRM' ? 'mart' : 'kitchen';
  return furtherPlaces[kind].map(([id, place, address, rating]) => ({
    ...shop,
    id: `zorbin-${kind}-${id}`,
    name: `ZORBIN ${kind === 'mart' ? 'Mart' : 'Kitchen'} ${place}`,
    address,
    rating,
  }));
});

/** A brand with forty-five branches, which share one menu. */
export const brand: Omit<MerchantSketch, 'address'> = {
  id: 'ca-phe-san-ga',
  name: 'Cà Phê Sân Ga',
  cuisine: 'Cà phê, Trà',
  about: 'Ga nào cũng có ghế cạnh cửa sổ / A seat by the window at every station',
  hours: '6-23',
  rating: '4.5 5230 61000',
  fields: { allowSelfPickup: true, prepareTimeInMinutes: 8 },
  menu: `
= Cà phê / Coffee
Phin sữa đá | 35 | phin | Robusta Buôn Mê, sữa đặc / Robusta from Buôn Mê, condensed milk | @cup @sugar @ice *
Bạc xỉu | 39 | latte | / More milk than coffee | @cup @sugar @ice *
Americano | 39 | coffee | / Espresso and water | @cup @ice *
Latte hạt dẻ | 59 | latte foam 🌰 | / Chestnut | @cup @milk @ice *
= Trà / Tea
Trà sen vàng | 49 | tea foam | Hạt sen, kem sữa / Lotus seeds under cream | @cup @sugar @ice *
Trà thạch đào | 49 | peach 🍑 | / Peach tea and jelly | @cup @sugar @ice *
= Đá xay / Blended
Đá xay sô-cô-la | 62 | cocoa foam 🍫 | Kem tươi / Chocolate under whipped cream | @cup *
Đá xay matcha | 65 | matcha foam | / Matcha | @cup
= Bánh / Something to eat
Bánh mì que | 19 | board 🥖 | / A small hot loaf with pâté | *
Bánh chuối | 32 | board 🍞🍌 | / Banana cake |
Bánh mousse đào | 45 | board 🍰🍑 | / Peach mousse | -10`,
};

export const branchAddresses =
  '2 Hoàng Thế Thiện, 90 Trần Não, 45 Lương Định Của, 8 Nguyễn Huệ, 24 Lê Lợi, 36 Hai Bà Trưng, 60 Pasteur, 12 Hàm Nghi, 30 Lê Duẩn, 42 Lý Tự Trọng, 70 Lê Thánh Tôn, 18 Nguyễn Du, 120 Nguyễn Thị Minh Khai, 95 Trần Hưng Đạo, 77 Nguyễn Trãi, 10 Phạm Ngũ Lão, 28 Nguyễn Thái Học, 150 Võ Văn Kiệt, 33 Nguyễn Bỉnh Khiêm, 21 Mạc Đĩnh Chi, 15 Phạm Ngọc Thạch, 110 Cách Mạng Tháng Tám, 200 Điện Biên Phủ, 64 Võ Văn Tần, 52 Nguyễn Đình Chiểu, 88 Lê Văn Sỹ, 40 Cao Thắng, 22 Nguyễn Tất Thành, 39 Khánh Hội, 14 Bến Vân Đồn, 26 Quốc Hương, 48 Xuân Thủy, 80 Nguyễn Duy Trinh, 130 Nguyễn Hữu Cảnh, 99 Xô Viết Nghệ Tĩnh, 35 Bạch Đằng, 58 Phan Đăng Lưu, 66 Phan Đình Phùng, 220 Phạm Văn Đồng, 310 Nguyễn Văn Linh, 140 Huỳnh Tấn Phát, 75 Nguyễn Thị Thập, 100 Cộng Hòa, 85 Lý Thường Kiệt, 160 Kha Vạn Cân'.split(
    ', ',
  );
