import type { MerchantSketch } from './sketch';

/** Hot pots, seafood and grills. */
export const feasts: readonly MerchantSketch[] = [
  {
    id: 'oc-dem-vinh-khanh',
    name: 'Ốc Đêm Bà Cô',
    cuisine: 'Ốc, Hải sản',
    about: 'Bốn chục món ốc, muối ớt xanh / Forty ways to eat snails',
    address: '35 Hoàng Diệu',
    hours: '15-2',
    rating: '4.6 1765 10300',
    menu: `
= Ốc / Snails
Ốc hương rang muối ớt | 129 | plate snails lime chili | Hai trăm gram, vỏ bám muối / Sweet snails in salt and chili, 200 g | *
Ốc len xào dừa | 79 | coconut snails herbs chili | Hút một hơi là hết / Mud creepers in coconut milk | *
Ốc móng tay xào rau muống | 89 | plate clams spinach shallots | / Razor clams with morning glory | *
Ốc mỡ xào me | 85 | stew snails herbs peanuts | / Moon snails in tamarind | *
Ốc bươu nướng tiêu xanh | 75 | leaf snails dip | / Grilled with green pepper |
= Sò và nghêu / Scallops and clams
Sò điệp nướng mỡ hành | 99 | plate clams lime scallion peanuts | Mười con / Ten grilled scallops, scallion oil, peanuts | *
Sò lông nướng | 85 | leaf clams dip scallion | / Grilled ark clams |
Nghêu hấp Thái | 69 | spicy clams lime herbs chili | Chua cay, nước húp tận đáy / Hot and sour, down to the last drop | *
Hàu nướng phô mai | 95 | plate clams corn | Sáu con / Six oysters under cheese |
= Cua ghẹ / Crabs
Ghẹ hấp bia | 189 | leaf crabs dip | Ghẹ xanh, nửa ký / Blue crab steamed in beer, half a kilo | heavy
Càng ghẹ rang muối | 159 | plate crabs lime chili | / Crab claws in salt and pepper |
= Uống / Drinks
Bia lon ướp lạnh | 22 | board 🍺 | / Ice-cold beer | adult
Nước suối | 10 | water | / Spring water |`,
  },
  {
    id: 'lau-nha-minh',
    name: 'Lẩu Nhà Mình',
    cuisine: 'Lẩu, Món nhóm',
    about: 'Giao cả nồi lẫn bếp tới nhà / We bring the pot and the stove, too',
    address: '29 Mai Chí Thọ',
    hours: '10-23',
    rating: '4.7 604 2800',
    coupon: 'NHAMINH40 40 350',
    fields: { minOrderPrice: 150_000, itemCountLimitPerOrder: 20 },
    menu: `
= Lẩu cho hai người / Hot pots for two
Lẩu thái hải sản | 249 | spicy shrimp squid tomato herbs chili | Tôm, mực, nghêu, cá viên / Shrimp, squid, clams and fish balls | @hotpot @spicy * heavy
Lẩu gà lá é | 239 | broth chicken mushrooms herbs chili | Gà ta Phú Yên, lá é cay nhẹ / Chicken with lemon basil, a little hot | @hotpot * heavy
Lẩu bò nhúng giấm | 259 | broth beef pineapple herbs scallion | Bò tơ, bánh tráng và mắm nêm / Young beef to dip in vinegar broth, rice paper | @hotpot * heavy
Lẩu mắm | 269 | stew shrimp fish eggplant herbs | Mắm cá linh cá sặc, hai chục loại rau / Fermented fish and twenty kinds of greens | @hotpot * heavy
Lẩu nấm chay | 199 | broth mushrooms tofu carrot greens | Bảy loại nấm / Seven kinds of mushrooms, no meat | @hotpot heavy
= Nhúng thêm / More for the pot
Ba chỉ bò Mỹ | 89 | plate brisket herbs | 200 g / Marbled beef, 200 g |
Viên thả lẩu | 59 | plate fishcake meatballs | / Fish and beef balls |
Rau nấm tổng hợp | 49 | tray greens mushrooms corn | / Greens, mushrooms and corn |
Mì trứng | 10 | noodles | / Egg noodles |
= Nướng / From the grill
Ba rọi nướng muối ớt | 99 | leaf belly dip chili | / Pork belly in salt and chili |
Tôm nướng | 159 | leaf shrimp lime | Tám con / Eight grilled shrimp |
= Uống / Drinks
Trà đào một lít | 79 | peach 🍑 | Cho cả bàn / Peach tea for the table, one litre |`,
  },
  {
    id: 'de-nui-sau-lang',
    name: 'Dê Núi Sáu Làng',
    cuisine: 'Món dê, Nướng',
    about: 'Dê Ninh Thuận nướng ngói / Mountain goat grilled on hot tiles',
    address: '61 Ung Văn Khiêm',
    hours: '11-22 -1',
    rating: '4.4 212 900',
    menu: `
= Dê / Goat
Dê nướng chao | 169 | leaf grilled lettuce dip | / Grilled in fermented tofu | *
Vú dê nướng | 149 | plate brisket herbs dip | / Grilled udder |
Cà ri dê bánh mì | 99 | curry ribs potato herbs | Nước cốt dừa / Goat curry with coconut milk and a loaf | *
Lẩu dê | 289 | stew ribs mushrooms herbs | Thuốc bắc, khoai môn / Goat hot pot with herbs and taro | @hotpot * heavy
Dê tái chanh | 139 | salad beef lime chili peanuts | / Rare goat in lime |`,
  },
  {
    id: 'vit-quay-hoa-ky',
    name: 'Vịt Quay Hồng Ký',
    cuisine: 'Món Hoa, Vịt quay',
    about: 'Da vịt giòn, bánh bao chiên / Crackling duck and fried buns',
    address: '19 Trần Hưng Đạo',
    hours: '8-20',
    rating: '4.6 433 2200',
    menu: `
= Quay / Roasts
Vịt quay nửa con | 189 | leaf duck herbs dip | Chặt sẵn, kèm bánh hỏi / Half a duck, cut, with fine noodles | *
Heo quay | 95 | leaf belly cucumber dip | 300 g, da nổ đều / Roast pork with crackling, 300 g | *
Xá xíu | 85 | plate grilled cucumber sesame | 300 g / Honey-glazed pork, 300 g | *
Cơm vịt quay | 65 | rice duck greens cucumber | / Roast duck on rice | *
Cơm xá xíu heo quay | 62 | rice belly grilled greens | / Two kinds of roast pork on rice |
Mì vịt tiềm | 85 | dark duck mushrooms greens | Thuốc bắc, đùi góc tư / Noodles with duck leg in herbal broth | *`,
  },
  {
    id: 'nuong-ngoi-lua-hong',
    name: 'Nướng Ngói Lửa Hồng',
    cuisine: 'Nướng, Món nhậu',
    about: 'Thịt ngon nướng trên than hồng / Good meat over red coals',
    address: '40 Nguyễn Gia Trí',
    hours: '16-24',
    rating: '4.5 377 1900',
    menu: `
= Nướng / From the grill
Bò nướng ngói | 139 | pan beef lettuce scallion sesame | Tự nướng, giao kèm ngói nóng / Beef to grill yourself: the hot tile comes along | *
Heo mọi nướng | 129 | leaf belly herbs dip | / Young pork off the coals | *
Gà nướng cơm lam | 189 | leaf drumsticks herbs dip | Nửa con, muối é / Half a chicken, and rice in bamboo | * heavy
Bạch tuộc nướng sa tế | 119 | leaf squid lime chili sesame | / Octopus in chili oil | *
Nấm đùi gà nướng | 59 | plate mushrooms herbs sesame | / King oyster mushrooms |
= Xiên que / Skewers
Xiên thịt heo | 15 | leaf skewers | Một xiên / Pork, one skewer |
Xiên bò lá lốt | 18 | leaf skewers herbs peanuts | Một xiên / Beef in betel leaf, one skewer | *
= Uống / Drinks
Bia tươi | 25 | board 🍻 | / Draught beer | adult
Soda chanh | 25 | lime 🍋 | / Lime soda |`,
  },
];
