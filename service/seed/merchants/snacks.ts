import type { MerchantSketch } from './sketch';

export const snacks: readonly MerchantSketch[] = [
  {
    id: 'che-moi',
    name: 'Chè Mợi',
    cuisine: 'Chè, Tráng miệng',
    about: 'Ngọt vừa như một lời hỏi thăm / As sweet as a kind word',
    address: '655 Trần Bạch Đằng',
    hours: '10-23',
    menu: `
= Chè / Sweet soups
Chè thập cẩm | 28 | coconut beans jelly taro flakes | Bảy loại đậu và thạch, nước cốt dừa / Seven kinds of beans and jelly in coconut milk | *
Chè khúc bạch | 35 | coconut panna jelly peanuts | Khúc bạch hạnh nhân, nhãn / Almond panna cotta and longan | *
Chè bưởi | 25 | coconut pomelo corn | Cùi bưởi giòn sần sật / Crunchy pomelo in mung bean cream | *
Chè Thái sầu riêng | 45 | coconut mango jelly flakes | Sầu riêng Ri6 / Jackfruit, jelly and durian | *
Chè chuối nướng | 28 | coconut banana sesame | Nếp bọc chuối nướng than / Banana in sticky rice, grilled over coals |
Chè đậu đen | 18 | coconut beans flakes | Đường thốt nốt / Black beans in palm sugar |
Tàu hũ đá | 18 | coconut panna beans | Trân châu, nước gừng / Iced tofu pudding, pearls and ginger syrup |
= Kem / Ice cream
Kem bơ | 39 | board 🍨🥑 | Bơ xay, kem dừa / Blended avocado and coconut ice | *
Kem chuối | 15 | board 🍦🍌 | Đậu phộng, dừa nạo / Banana, peanuts and coconut |
Kem xôi | 25 | board 🍨🍚 | Xôi lá dứa / With pandan sticky rice |`,
  },
  {
    id: 'banh-trang-co-chin',
    name: 'Bánh Tráng Cô Chín',
    cuisine: 'Ăn vặt, Bánh tráng',
    about: 'Học trò cả quận đều biết / Every pupil of the district knows her',
    address: '19 Võ Văn Tần',
    hours: '13-22',
    rating: '4.6 1022 9700',
    menu: `
= Bánh tráng / Rice paper
Bánh tráng trộn | 25 | plate mango shredded egg chili peanuts | Xoài, khô bò, trứng cút, rau răm / Green mango, dried beef, quail eggs, laksa leaves | @spicy *
Bánh tráng nướng | 28 | pizza egg scallion shallots | Trứng, phô mai, ruốc / Grilled, with egg, cheese and shrimp | @spicy *
Bánh tráng cuốn bơ | 22 | plate rolls shallots | / Rolled with butter | *
Bánh tráng muối nhuyễn | 15 | plate sheets chili | / With fine chili salt |
= Chiên nướng / Fried and grilled
Cá viên chiên | 30 | plate skewers dip | Mười xiên thập cẩm / Fish balls, ten mixed skewers | *
Trứng cút lộn xào me | 35 | stew egg peanuts herbs | / Quail eggs in tamarind | *
Khoai tây lốc xoáy | 25 | board 🍟 | / A tornado of potato |
Bắp xào tép | 25 | plate corn shrimp scallion | Bơ, hành lá / Corn, tiny shrimp, butter and scallions | *
= Trái cây lắc / Shaken fruit
Xoài lắc muối tôm | 25 | plate mango chili | / Green mango in shrimp salt |
Cóc non lắc | 25 | plate 🍏 chili | / Young ambarella in chili salt |
= Uống / Drinks
Nước ngọt | 12 | cola | / Soft drink |`,
  },
  {
    id: 'banh-xeo-muoi-hien',
    name: 'Bánh Xèo Mười Hiền',
    cuisine: 'Bánh xèo, Món Tây Nam Bộ',
    about: 'Vỏ giòn, mười hai loại rau / Crisp pancakes and twelve kinds of leaves',
    address: '46 Đinh Tiên Hoàng',
    hours: '10-14 16-22',
    rating: '4.7 830 4900',
    menu: `
= Bánh xèo / Sizzling pancakes
Bánh xèo tôm thịt | 75 | leaf pancake shrimp dip | To bằng cái chảo / Shrimp and pork, as large as the pan | *
Bánh xèo củ hủ dừa | 85 | leaf pancake lettuce dip | Ngọt giòn / With heart of palm, sweet and crisp | *
Bánh xèo nấm | 69 | leaf pancake mushrooms dip | Chay được / Mushrooms: without meat if you like | *
Bánh khọt Vũng Tàu | 65 | tray cups lettuce dip | Mười hai cái, tôm tươi / Twelve small ones with fresh shrimp | *
= Cuốn / Rolls
Gỏi cuốn | 35 | leaf rolls dip | Ba cuốn / Three fresh rolls |
Bì cuốn | 30 | plate rolls dip | / With shredded pork |
Cuốn cá lóc nướng trui | 129 | leaf fish lettuce dip | Nguyên con, bánh tráng, mắm me / A whole fish from the straw fire, rice paper, tamarind | * heavy
= Nước / Drinks
Nước thốt nốt | 22 | soy 🌴 | / Palm juice | @ice`,
  },
  {
    id: 'ga-ran-giac-mo',
    name: 'Gà Rán Giấc Mơ',
    cuisine: 'Gà rán, Burger',
    about: 'Giòn tới miếng cuối cùng / Crisp down to the last bite',
    address: '27 Trần Não',
    hours: '10-23',
    rating: '4.5 1387 11200',
    fields: { deliveryType: '3P_OWNFLEET' },
    menu: `
= Gà rán / Fried chicken
Gà rán truyền thống | 39 | plate drumsticks | Một miếng / One piece, the classic way | @chicken *
Gà rán ba miếng | 109 | plate drumsticks drumsticks lettuce | Kèm khoai và bắp cải trộn / Three pieces with fries and slaw | @chicken * -15
Cánh gà sốt cay Hàn | 79 | plate wings sesame scallion | Sáu cánh / Six wings in Korean chili sauce | *
Gà popcorn | 49 | plate nuggets dip | / Bites of chicken, popped |
Xô gà gia đình | 299 | tray drumsticks drumsticks 🍟 corn | Chín miếng gà, hai khoai, bốn nước / Nine pieces, two fries, four drinks | @chicken * heavy
= Burger
Burger gà giòn | 55 | board 🍔 | / Crisp chicken | *
Burger bò phô mai | 69 | board 🍔🍟 | / Beef and cheese | *
= Ăn kèm / Sides
Khoai tây chiên | 35 | board 🍟 | Size lớn / Fries, large |
Khoai lắc phô mai | 39 | board 🍟🧀 | / Fries shaken with cheese |
Bắp cải trộn | 19 | salad carrot | / Coleslaw |
Cơm gà sốt | 49 | rice wings cucumber sesame | / Glazed chicken on rice |
= Nước / Drinks
Coca | 15 | cola | Ly 500 ml / 500 ml | @ice
Kem ly | 10 | board 🍦 | / Soft ice |`,
  },
  {
    id: 'bun-thit-nuong-chi-tho',
    name: 'Bún Thịt Nướng Chị Thơ',
    cuisine: 'Bún thịt nướng, Món Nam',
    about: 'Thịt nướng sả, nem rán giòn / Lemongrass pork and crisp rolls',
    address: '23 Nguyễn Trãi',
    hours: '8-21',
    rating: '4.7 690 5600',
    menu: `
= Bún / Rice noodle bowls
Bún thịt nướng | 45 | vermicelli grilled cucumber herbs peanuts | Mỡ hành, đồ chua / Grilled pork, scallion oil, pickles | *
Bún thịt nướng chả giò | 52 | vermicelli grilled crisp herbs peanuts | / Grilled pork and fried rolls | *
Bún bò xào | 52 | vermicelli beef cucumber peanuts shallots | Bò xào sả / Beef fried with lemongrass | *
Bún chả giò | 45 | vermicelli crisp cucumber herbs | / Fried rolls |
Bánh hỏi thịt nướng | 59 | leaf grilled sheets scallion | / Fine noodle mats and grilled pork | *
= Gọi thêm / Extras
Nem nướng | 40 | leaf skewers dip | Bốn cây / Four skewers of grilled pork |
Chả giò rế | 40 | leaf crisp dip | Năm cuốn / Five fried rolls in a lace of rice |`,
  },
];
