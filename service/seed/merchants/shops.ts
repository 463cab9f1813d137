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
Rau muống | 12 | shelf 🥬 | Bó 500 g, VietGAP / Morning glory, a bunch of 500 g | *
Cải ngọt | 14 | shelf 🥬 | Bó 500 g / Choy sum, a bunch of 500 g |
Xà lách thủy canh | 22 | shelf 🥗 | 250 g / Water-grown lettuce, 250 g | *
Bông cải xanh | 28 | shelf 🥦 | Một cái, 400 g / Broccoli, one, 400 g |
Cà chua | 18 | shelf 🍅 | 500 g / Tomatoes, 500 g |
Dưa leo | 15 | shelf 🥒 | 500 g / Cucumbers, 500 g |
Cà rốt Đà Lạt | 16 | shelf 🥕 | 500 g / Carrots from Đà Lạt, 500 g | -15
Khoai tây | 20 | shelf 🥔 | 500 g / Potatoes, 500 g |
Khoai lang mật | 25 | shelf 🍠 | 1 kg / Honey sweet potatoes, 1 kg |
Bắp Mỹ | 18 | shelf 🌽 | Hai trái / Sweetcorn, two |
Cà tím | 14 | shelf 🍆 | 500 g / Eggplants, 500 g |
Ớt chuông | 32 | shelf 🫑 | 300 g / Bell peppers, 300 g |
Nấm đùi gà | 27 | shelf mushrooms | 200 g / King oyster mushrooms, 200 g |
Hành tây | 12 | shelf 🧅 | 500 g / Onions, 500 g |
Tỏi Lý Sơn | 35 | shelf 🧄 | 200 g / Garlic from Lý Sơn, 200 g |
Gừng | 10 | shelf 🫚 | 200 g / Ginger, 200 g |
Ớt hiểm | 8 | shelf 🌶️ | 50 g / Bird’s eye chilies, 50 g |
Hành lá | 5 | shelf leeks | Một bó / Spring onions, a bunch |
Rau thơm các loại | 8 | shelf herbs herbs herbs herbs | Húng, quế, tía tô / Mixed herbs, mint, basil and perilla |
Chanh không hạt | 12 | shelf 🍋 | 300 g / Seedless limes, 300 g |
Đậu cô ve | 16 | shelf 🫛 | 300 g / Green beans, 300 g |
Bơ sáp | 45 | shelf 🥑 | 1 kg / Avocados, 1 kg | -10
Đậu hũ | 8 | shelf tofu | Hai miếng / Tofu, two pieces |
Dừa nạo | 15 | shelf 🥥 | 200 g / Grated coconut, 200 g |
= Trái cây / Fruit | 🍎
Táo Envy | 89 | shelf 🍎 | 1 kg / Envy apples, 1 kg | *
Táo xanh | 65 | shelf 🍏 | 1 kg / Green apples, 1 kg |
Lê Nam Phi | 69 | shelf 🍐 | 1 kg / Pears from South Africa, 1 kg |
Cam sành | 38 | shelf 🍊 | 1 kg / Oranges, 1 kg | *
Chuối già | 22 | shelf 🍌 | Một nải nhỏ / Bananas, a small hand |
Xoài cát Hòa Lộc | 75 | shelf 🥭 | 1 kg / Hòa Lộc mangoes, 1 kg | * -10
Dưa hấu | 45 | shelf 🍉 | Một trái, 2,5 kg / Watermelon, one, 2.5 kg | heavy
Dưa lưới | 69 | shelf 🍈 | Một trái / Melon, one |
Nho đen không hạt | 95 | shelf 🍇 | 500 g / Seedless black grapes, 500 g |
Dâu tây Đà Lạt | 89 | shelf 🍓 | 500 g / Strawberries from Đà Lạt, 500 g | *
Cherry Mỹ | 189 | shelf 🍒 | 500 g / Cherries, 500 g |
Đào lông | 79 | shelf 🍑 | 500 g / Peaches, 500 g |
Thơm gọt sẵn | 25 | shelf 🍍 | Một trái / Pineapple, peeled, one |
Kiwi vàng | 99 | shelf 🥝 | Sáu trái / Golden kiwis, six |
Việt quất | 85 | shelf 🫐 | 125 g / Blueberries, 125 g |
Dừa xiêm | 18 | shelf 🥥 | Một trái / Young coconut, one |
Chanh vàng | 59 | shelf 🍋 | 500 g / Lemons, 500 g |
Ô liu muối | 79 | shelf 🫒 | Hũ 300 g / Olives in brine, a jar of 300 g |
Hạt dẻ | 65 | shelf 🌰 | 250 g / Chestnuts, 250 g |
Đậu phộng rang | 28 | shelf 🥜 | 250 g / Roasted peanuts, 250 g |
Trái cây cắt sẵn | 39 | shelf 🍉🥭🍇 | Hộp 400 g / Cut fruit, a box of 400 g | *
Ổi nữ hoàng | 25 | shelf 🍐 | 1 kg / Guavas, 1 kg |
Mận An Phước | 45 | shelf 🍎 | 1 kg / Rose apples, 1 kg |
Thanh long ruột đỏ | 35 | shelf 🍓 | 1 kg / Red dragon fruit, 1 kg |
Bưởi da xanh | 59 | shelf 🍈 | Một trái / Pomelo, one |
= Thịt cá trứng / Meat, fish and eggs | 🥩
Ba rọi heo | 79 | shelf 🥓 | 500 g / Pork belly, 500 g |
Thăn bò | 149 | shelf 🥩 | 500 g / Beef loin, 500 g | *
Ức gà phi lê | 49 | shelf chicken | 500 g / Chicken breast, 500 g |
Cá hồi cắt khúc | 139 | shelf salmon | 250 g / Salmon, 250 g |
Tôm thẻ | 99 | shelf shrimp | 500 g / Shrimp, 500 g |
Mực ống | 119 | shelf squid | 500 g / Squid, 500 g |
Trứng gà | 32 | shelf 🥚 | Hộp mười quả / Eggs, a box of ten | * -10
= Sữa và đồ uống / Milk and drinks | 🥛
Sữa tươi | 36 | shelf 🥛 | 1 lít, thanh trùng / Fresh milk, 1 litre, pasteurised | *
Sữa đậu nành | 22 | shelf 🥛🫘 | 1 lít / Soy milk, 1 litre |
Sữa chua | 28 | shelf 🍦 | Lốc bốn hũ / Yoghurt, four pots | -15
Nước suối | 45 | shelf 🧊 | Lốc sáu chai 1,5 lít / Spring water, six bottles of 1.5 litres | heavy
Nước cam ép | 42 | shelf 🧃🍊 | 1 lít / Orange juice, 1 litre |
Cà phê hòa tan | 59 | shelf ☕ | Hai mươi gói / Instant coffee, twenty sachets |
Bia lon | 399 | shelf 🍺 | Thùng hai mươi bốn lon / Beer, a case of twenty-four | adult heavy
= Đồ khô / Pantry | 🍝
Mì gói | 28 | shelf 🍜 | Lốc năm gói tôm chua cay / Instant noodles, five packs, hot and sour shrimp | *
Gạo ST25 | 185 | shelf 🍚 | Túi 5 kg / ST25 rice, a bag of 5 kg | heavy
Phở khô | 25 | shelf 🍜 | 400 g / Dried rice noodles, 400 g |
Nước mắm nhỉ | 65 | shelf 🫙 | 500 ml / Fish sauce, first pressing, 500 ml |
Mật ong rừng | 129 | shelf 🍯 | 500 ml / Wild honey, 500 ml |
Muối hột | 6 | shelf 🧂 | 500 g / Coarse salt, 500 g |
Sô-cô-la đen | 55 | shelf 🍫 | 100 g / Dark chocolate, 100 g | -20
= Nhà cửa / Household | 🧼
Giấy vệ sinh | 75 | shelf 🧻 | Lốc mười cuộn / Toilet paper, ten rolls | * heavy
Nước rửa chén | 39 | shelf 🧴 | 750 ml / Washing-up liquid, 750 ml |
Xà bông cục | 18 | shelf 🧼 | Ba cục / Soap, three bars |
Miếng rửa chén | 12 | shelf 🧽 | Ba miếng / Sponges, three |`,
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
