import type { MerchantSketch } from './sketch';

export const world: readonly MerchantSketch[] = [
  {
    id: 'pizza-lo-cui',
    name: 'Pizza Lò Củi Bờ Sông',
    cuisine: 'Pizza, Món Ý',
    about: 'Đế ủ ba ngày, nướng lò củi / Dough of three days from a wood oven',
    address: '18 Thảo Điền',
    hours: '10-22',
    rating: '4.8 902 4300',
    coupon: 'LOCUI50 50 299',
    fields: { deliveryType: '3P_AHM', allowSelfPickup: true, prepareTimeInMinutes: 20 },
    menu: `
= Pizza
Pizza Margherita | 139 | pizza tomato herbs tomato herbs | Phô mai tươi Đà Lạt, húng quế / Fresh mozzarella from Đà Lạt, basil | @pizza *
Pizza bốn loại phô mai | 189 | pizza herbs corn | Chấm mật ong / Four cheeses, with honey to dip | @pizza *
Pizza hải sản Phú Quốc | 219 | pizza shrimp squid squid shrimp herbs | Tôm, mực, sốt cà / Shrimp and squid on tomato | @pizza *
Pizza thịt nguội | 199 | pizza ham herbs ham herbs | Prosciutto, rau rocket / Prosciutto and rocket | @pizza *
Pizza bò né | 189 | pizza beef omelette beef scallion | Sài Gòn trong một chiếc bánh / Beef and egg: Saigon on a pizza | @pizza -20
= Mì Ý / Pasta
Mì Ý cua | 179 | noodles crab herbs chili | / Crab | *
Mì Ý bò bằm | 129 | noodles meatballs tomato herbs | / Minced beef and tomato |
Mì Ý kem nấm | 139 | noodles mushrooms herbs | / Mushrooms and cream |
= Khai vị / To begin with
Xà lách dưa leo phô mai | 99 | salad cucumber tomato | / Cucumber and cheese salad |
Bánh mì bơ tỏi | 45 | board 🥖🧄 | / Garlic bread |
= Uống / Drinks
Vang đỏ ly | 120 | board 🍷 | 150 ml / Red wine, 150 ml | adult
Chanh bạc hà | 49 | lime 🍋 | / Lemon and mint |`,
  },
  {
    id: 'sushi-cau-ba-son',
    name: 'Sushi Cầu Ba Son',
    cuisine: 'Sushi, Món Nhật',
    about: 'Cá tươi về ba sáng mỗi tuần / Fresh fish three mornings a week',
    address: '50 Tôn Đức Thắng',
    hours: '11-14 17-22',
    rating: '4.7 518 2100',
    menu: `
= Sushi
Sushi cá hồi | 79 | board 🍣 | Bốn miếng / Salmon, four pieces | *
Sushi thập cẩm | 189 | board 🍣 maki salmon | Mười hai miếng / Mixed, twelve pieces | *
Cơm cuộn California | 99 | board maki avocado | Tám miếng / California rolls, eight pieces | *
Cơm cuộn lươn | 129 | board maki cucumber | / Eel rolls |
= Cơm hộp / Lunch boxes
Bento gà teriyaki | 119 | board 🍱 | / Chicken teriyaki | *
Bento cá thu nướng | 125 | rice salmon broccoli sesame | / Grilled mackerel |
Cơm bò Nhật | 109 | rice beef egg scallion sesame | Trứng lòng đào / Beef bowl with a soft egg | * -15
= Mì / Noodles
Ramen tonkotsu | 139 | ramen belly egg 🍥 scallion | Nước xương mười tám tiếng / Bones cooked for eighteen hours | *
Udon tempura | 119 | clear 🍤 scallion | / Thick noodles and tempura |
= Ăn kèm / Sides
Đậu nành Nhật | 35 | board 🫛 | / Edamame |
Gyoza | 65 | leaf dumplings dip | Sáu cái / Six fried dumplings |
Trà xanh | 20 | board 🍵 | / Green tea | @ice`,
  },
  {
    id: 'bep-han-co-kim',
    name: 'Bếp Hàn Cô Kim',
    cuisine: 'Món Hàn',
    about: 'Kim chi muối tay, cơm thố đá / Kimchi by hand and rice in hot stone',
    address: '22 Nguyễn Văn Hưởng',
    hours: '10-22',
    rating: '4.6 689 4000',
    menu: `
= Cơm / Rice
Cơm trộn thố đá | 89 | rice beef omelette carrot spinach sesame | / Bibimbap in a hot stone bowl | @spicy *
Cơm cuộn rong biển | 55 | board maki cucumber | Hai cuộn / Seaweed rolls, two | *
= Canh và mì / Soups and noodles
Canh kim chi | 95 | spicy kimchi belly tofu scallion | Kèm cơm và ba món phụ / Kimchi soup with rice and three small plates | *
Mì cay hải sản | 79 | red squid shrimp kimchi scallion | Bảy cấp độ, ghi chú cho bếp / Seven levels of heat: tell the kitchen yours | @spicy *
Canh sườn bò | 159 | broth ribs carrot scallion | / Beef rib soup |
= Ăn chơi / Snacks
Bánh gạo cay | 65 | spicy ricecakes egg scallion sesame | Tokbokki phô mai kéo sợi / Hot rice cakes under melting cheese | @spicy *
Gà sốt mật ong tỏi | 129 | plate wings sesame scallion | / Chicken in honey and garlic | *
Chả cá xiên | 45 | broth fishcake scallion | / Fish cake skewers |
= Uống / Drinks
Rượu gạo | 75 | board 🍶 | Chai 360 ml / Rice wine, 360 ml | adult
Trà quế | 30 | board 🍵 | / Cinnamon tea |`,
  },
  {
    id: 'salad-vuon-rau',
    name: 'Vườn Rau Salad',
    cuisine: 'Salad, Healthy',
    about: 'Rau hái sáng nay, sốt mới làm / Picked this morning, dressed just now',
    address: '12 Quốc Hương',
    hours: '8-21',
    rating: '4.7 402 2600',
    menu: `
= Salad
Salad cá hồi bơ | 129 | salad salmon avocado tomato | 480 kcal / Salmon and avocado, 480 kcal | @dressing *
Salad ức gà trứng | 89 | salad chicken egg tomato | 390 kcal / Chicken breast and egg, 390 kcal | @dressing *
Salad bò nướng | 109 | salad beef tomato sesame | / Grilled beef | @dressing *
Salad đậu gà | 79 | salad corn cucumber beans | Thuần chay / Chickpeas, vegan | @dressing -20
= Tô ngũ cốc / Grain bowls
Tô gạo lứt đậu hũ | 85 | brown tofu avocado corn | / Brown rice and tofu | *
Tô yến mạch trái cây | 69 | congee 🍓🫐 banana | Sữa chua Hy Lạp / Oats, fruit and Greek yoghurt | *
= Bánh kẹp / Sandwiches
Bánh mì đen cá ngừ | 75 | board 🥪 | / Tuna on dark bread |
= Nước ép / Juices
Xanh buổi sáng | 49 | leafy 🍏🥬 | Cải xoăn, táo, cần tây / Kale, apple and celery |
Đỏ buổi chiều | 49 | berry 🍎🥕 | / Apple, carrot and beetroot |`,
  },
  {
    id: 'thai-cho-noi',
    name: 'Thái Chợ Nổi',
    cuisine: 'Món Thái',
    about: 'Tom yum chua, som tum cay / Sour tom yum, fiery som tum',
    address: '33 Nguyễn Văn Thủ',
    hours: '10-22',
    rating: '4.5 366 1800',
    menu: `
= Món chính / Mains
Pad Thái tôm | 89 | noodles shrimp lime peanuts scallion | / Fried noodles and shrimp | @spicy *
Tom yum hải sản | 129 | spicy shrimp mushrooms lime herbs | / Hot and sour seafood soup | @spicy *
Cà ri xanh gà | 99 | green chicken eggplant herbs chili | Kèm cơm / Green chicken curry, with rice | @spicy *
Cơm chiên thơm | 85 | fried shrimp pineapple scallion peanuts | Đựng trong trái thơm / Fried rice in a pineapple | *
= Gỏi / Salads
Gỏi đu đủ | 65 | salad carrot tomato peanuts chili | Som tum ba khía / Green papaya with salted crab | @spicy *
= Ngọt / Sweet
Xôi xoài | 59 | rice mango flakes | / Mango and sticky rice | *
Trà sữa Thái | 35 | orange foam | / Thai milk tea | @sugar @ice`,
  },
  {
    id: 'taco-hem-nho',
    name: 'Taco Hẻm Nhỏ',
    cuisine: 'Món Mexico',
    about: 'Một góc hẻm đầy nhạc và bơ / An alley full of music and avocado',
    address: '27 Bùi Viện',
    hours: '11-23',
    rating: '4.4 254 1200',
    menu: `
= Taco
Taco bò | 59 | board 🌮🌮 lime | Hai cái / Beef, two | @spicy *
Taco tôm | 65 | board 🌮 shrimp lime | Hai cái / Shrimp, two | @spicy *
Taco nấm | 49 | board 🌮 mushrooms | Hai cái / Mushrooms, two | @spicy
= Burrito
Burrito gà | 89 | board 🌯 | To bằng cánh tay / Chicken, as long as your arm | @spicy *
Khoai nachos phô mai | 79 | plate nachos beans chili | / Nachos and cheese |
= Uống / Drinks
Chanh muối | 25 | lime 🍋 | / Salted lime |`,
  },
  {
    id: 'ca-ri-an-do',
    name: 'Cà Ri Nhà Ấn',
    cuisine: 'Món Ấn Độ',
    about: 'Bánh naan nướng trong lò đất / Naan from a clay oven',
    address: '17 Lê Thánh Tôn',
    hours: '10-22',
    rating: '4.6 289 1300',
    fields: { deliveryType: 'DELAYED_DELIVERY' },
    menu: `
= Cà ri / Curries
Gà bơ | 119 | curry grilled herbs | Không cay, béo mịn / Butter chicken: smooth and mild | *
Cà ri cừu | 149 | stew ribs herbs chili | / Lamb | @spicy *
Đậu lăng vàng | 79 | curry corn herbs | Thuần chay / Yellow lentils, vegan | *
Phô mai rau bina | 99 | green tofu herbs | / Cheese and spinach | *
= Bánh và cơm / Breads and rice
Naan bơ tỏi | 35 | board naan | / Butter and garlic |
Cơm biryani gà | 129 | fried grilled herbs shallots | / Chicken | *
Samosa | 49 | plate samosas dip | Ba cái / Three, with potato |
= Uống / Drinks
Lassi xoài | 45 | mango foam 🥭 | / Mango |`,
  },
];
