import type { MerchantSketch } from './sketch';

export const bread: readonly MerchantSketch[] = [
  {
    id: 'banh-mi-bay-huong',
    name: 'Bánh Mì Bảy Hương',
    cuisine: 'Bánh mì, Ăn sáng',
    about: 'Bánh ra lò mỗi hai tiếng / Fresh from the oven every two hours',
    address: '92 Bắc Nam',
    hours: '0-24',
    rating: '4.9 3120 24800',
    menu: `
= Bánh mì
Bánh mì đặc biệt | 35 | bread ham belly cucumber carrot | Pa-tê, bơ, thịt nguội, chả lụa, jambon / Pâté, butter, cold cuts and two hams | @bread @spicy *
Bánh mì thịt nướng | 32 | bread grilled cucumber carrot | Thịt ướp sả nướng than, nước mắm / Lemongrass pork off the coals | @bread @spicy *
Bánh mì xíu mại | 28 | bread meatballs tomato | Xíu mại nóng, sốt cà / Hot meatballs in tomato sauce | @bread *
Bánh mì heo quay | 38 | bread belly cucumber herbs | Da giòn rụm / Roast pork with shattering skin | @bread @spicy *
Bánh mì ốp la | 25 | bread egg cucumber | Hai trứng lòng đào / Two eggs, sunny side up | @bread *
Bánh mì cá hộp | 25 | bread fish tomato | Hoài niệm thời sinh viên / Sardines, as in student days | @bread
Bánh mì chay | 22 | bread tofu mushrooms carrot | Nấm, đậu hũ, nước tương / Mushrooms, tofu and soy sauce | @bread
Bánh mì không | 6 | board 🥖 | Nóng giòn / A plain loaf, hot and crisp |
= Chảo nóng / From the hot pan
Bánh mì chảo bò né | 65 | pan beef omelette tomato | Bò phi lê, trứng, pa-tê, xíu mại / Beef fillet, egg, pâté and a loaf to dip | *
Bánh mì chảo xúc xích | 49 | pan sausage omelette | / Sausage, egg and a loaf to dip |
= Uống cùng / To drink with it
Cà phê sữa đá | 20 | phin | Phin, sữa đặc / Drip coffee with condensed milk | @sugar *
Sữa tươi cà phê | 22 | latte | Nhiều sữa, ít cà phê / Much milk, little coffee |`,
  },
  {
    id: 'lo-banh-co-mai',
    name: 'Lò Bánh Cô Mai',
    cuisine: 'Bánh ngọt, Bánh Pháp',
    about: 'Bơ Pháp, bột nở chậm qua đêm / French butter and dough that rises overnight',
    address: '33 Xuân Thủy',
    hours: '7-20',
    rating: '4.8 476 2900',
    fields: { allowSelfPickup: true, prepareTimeInMinutes: 10 },
    menu: `
= Bánh nướng / From the oven
Croissant bơ | 42 | board 🥐 | Hai mươi bảy lớp / Twenty-seven layers | *
Pain au chocolat | 48 | board 🥐🍫 | Sô-cô-la 60 % / Chocolate, 60 % | *
Croissant trứng muối | 55 | board 🥐 egg | Nhân chảy / Salted egg that runs | * -20
Bánh mì sourdough | 85 | board 🍞 | Ổ 600 g, men tự nuôi / A loaf of 600 g with our own starter |
Bánh mì bơ tỏi phô mai | 59 | board 🥖🧀 | / Garlic butter and cheese | *
= Bánh kem / Cakes
Bánh kem dâu | 65 | board 🍰🍓 | Một lát / Strawberry cake, a slice | *
Tiramisu | 69 | board 🍰 | Có chút rượu rhum / With a little rum | adult
Tart chanh | 55 | board 🥧🍋 | Chua thanh / Lemon, bright and sour |
Bánh sinh nhật 16 cm | 390 | board 🎂 | Đặt trước hai tiếng, viết chữ miễn phí / Birthday cake: two hours’ notice, a name for free | heavy max2
= Cà phê / Coffee
Latte | 55 | latte | / Espresso and steamed milk | @milk @ice
Trà bá tước | 45 | board 🫖 | / Earl Grey |`,
  },
  {
    id: 'banh-bao-ong-ba',
    name: 'Bánh Bao Ông Ba',
    cuisine: 'Bánh bao, Dimsum',
    about: 'Xửng hấp nóng từ bốn giờ sáng / Steaming since four in the morning',
    address: '88 Hồng Bàng',
    hours: '5-22',
    rating: '4.5 388 2400',
    menu: `
= Bánh bao / Steamed buns
Bánh bao thịt hai trứng | 28 | tray buns egg | Thịt bằm, nấm mèo, trứng muối và trứng cút / Minced pork, mushroom, salted and quail egg | *
Bánh bao xá xíu | 25 | tray buns belly | Da nở hoa / Char siu in a bun that bursts open | *
Bánh bao kim sa | 22 | tray buns | Trứng muối chảy, ăn liền cho nóng / Molten salted egg: eat it hot | *
Bánh bao chay | 18 | tray buns mushrooms | / Mushrooms, no meat |
= Dimsum
Há cảo tôm | 59 | tray dumplings dip | Bốn viên / Four shrimp dumplings | *
Xíu mại trứng cá | 55 | tray meatballs dip | / Pork dumplings with fish roe |
Chân gà hấp tàu xì | 52 | stew grilled chili scallion | / Chicken feet in black bean sauce |
Cuốn tàu hũ ky | 49 | tray crisp dip | / Tofu skin rolls with shrimp |`,
  },
  {
    id: 'banh-mi-que-da-nang',
    name: 'Bánh Mì Que Hàn',
    cuisine: 'Bánh mì, Ăn vặt',
    about: 'Que nhỏ, cay lớn / Small loaves, big heat',
    address: '5 Hồ Tùng Mậu',
    hours: '7-22',
    rating: '4.4 615 7100',
    menu: `
= Bánh mì que / Bread sticks
Que pa-tê chà bông | 15 | bread shredded cucumber | Pa-tê Hải Phòng, tương ớt chưng / Pâté, pork floss and cooked chili sauce | @spicy *
Que bò khô | 18 | bread grilled herbs | / Dried beef | @spicy *
Que phô mai | 18 | board 🥖🧀 | Kéo sợi / Cheese that pulls threads | *
Combo năm que | 69 | board 🥖🥖🥖 | Tự chọn vị, ghi chú giúp quán / Any five: tell us which in a note | * -10
= Uống / Drinks
Trà tắc khổng lồ | 15 | tea 🍊 | Một lít / Kumquat tea, a whole litre | @sugar @ice`,
  },
];
