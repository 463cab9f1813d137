import { readBilingual } from '../../language';
import type { MerchantSketch } from './sketch';

/**
 * A dish line has five fields between bars: name, price, plain words, description, marks. The last
 * may be empty, but its bar stays, as in "Quẩy giòn | 12 | plate dough | … |". A description in
 * English alone keeps its slash, as in "/ Cold towel", and a lone = starts dishes under no section
 * name. Prices are short, 65 for a bowl, whereas minOrderPrice under fields is written in full,
 * 50_000. A new @ mark needs a key in options.ts first, because getOptionGroup throws on one it
 * doesn't find. These shops come first in the seed, so their places here, 0 to 7, are also their
 * indexes there.
 */
export const noodles: readonly MerchantSketch[] = [
  {
    id: 'pho-hai-ba',
    name: 'Phở Hai Bà',
    cuisine: 'Phở, Món Bắc',
    about: 'Nước dùng ninh mười hai giờ / Broth that simmers for twelve hours',
    address: '146 Bắc Nam',
    hours: '0-24',
    rating: '4.8 1264 8200',
    coupon: 'HAIBA20 20 99',
    menu: `
= Phở nước / Phở in broth
Phở tái | 65 | clear beef herbs scallion | Bò tươi thái mỏng, chín tới ngay trong tô / Fresh beef, sliced thin and cooked in the bowl | @bowl @pho * film:pho broth
Phở nạm gầu | 69 | clear brisket lime scallion chili | Nạm mềm, gầu giòn béo, hành trần / Tender flank and rich brisket with blanched scallions | @bowl @pho *
Phở tái nạm gầu gân | 85 | clear beef brisket egg herbs scallion | Tô đặc biệt đủ bốn phần thịt, kèm trứng chần / The special: four cuts of beef and a poached egg | @bowl @pair @pho * broth
Phở bò viên | 62 | clear meatballs herbs scallion | Bò viên quết tay, dai và thơm tiêu / Beef balls pounded by hand, springy and peppery | @bowl @pho *
Phở đuôi bò | 95 | clear shank carrot herbs scallion | Đuôi bò hầm rục, mỗi ngày chỉ bốn mươi tô / Oxtail that falls off the bone, forty bowls a day | @bowl @pho * max3
Phở gà ta | 68 | clear chicken egg herbs scallion | Gà ta thả vườn, da vàng giòn, lá chanh thái chỉ / Free-range chicken with golden skin and lime leaves | @bowl @pho *
= Phở khô và xào / Dry and fried phở
Phở xào bò | 79 | vermicelli beef greens scallion | Bánh phở áp chảo cháy cạnh, bò xào cải ngọt / Rice noodles seared at the edges, beef and greens | *
Phở trộn gà xé | 72 | vermicelli shredded herbs peanuts | Gà xé, đậu phộng rang, nước tương chua ngọt / Pulled chicken, roasted peanuts, sweet-sour soy | stock
Phở cuốn thịt bò | 59 | leaf rolls dip herbs | Sáu cuốn, kèm nước mắm tỏi ớt / Six rolls with garlic and chili fish sauce | * -20
= Ăn kèm / Sides
Quẩy giòn | 12 | plate dough | Hai cái, chiên lại trước khi giao / Two sticks of fried dough, crisped before they leave |
Tiết hột gà | 15 | broth egg scallion herbs | Chỉ có buổi sáng / Egg in broth, mornings only | out
Trứng chần | 10 | broth egg scallion | Trứng gà ta trong chén nước dùng hành / Poached egg in a cup of scallion broth |
Chén nước béo hành trần | 10 | broth herbs scallion | Cho người sành ăn / Rich broth and scallions, for those who know | off
= Nước / Drinks
Trà đá | 5 | tea | Trà lá, không đường / Iced tea, no sugar |
Nước sấu đá | 25 | leafy 🍈 | Sấu ngâm Hà Nội, chua thanh / Iced dracontomelon from Hanoi, gently sour | *
Bia hơi | 20 | board 🍺 | Ly 330 ml / Fresh draught beer, 330 ml | adult
=
Khăn lạnh | 2 | plate towel | / Cold towel |`,
  },
  {
    id: 'bun-bo-o-xuan',
    name: 'Bún Bò Huế O Xuân',
    cuisine: 'Bún bò Huế, Món Huế',
    about: 'Cay nồng như ở bến Đông Ba / As fiery as at the wharves of Huế',
    address: '21 Hoàng Thế Thiện',
    hours: '6-21',
    rating: '4.7 938 6100',
    menu: `
= Bún bò
Bún bò Huế đặc biệt | 75 | red shank beef herbs chili scallion | Giò heo, bắp bò, chả cua, huyết và gân / Pork knuckle, beef shank, crab cake and tendon | @bowl @spicy *
Bún bò bắp | 62 | red beef lime herbs chili | Bắp bò hoa thái lát, nước dùng mắm ruốc / Sliced beef shank in a lemongrass broth | @bowl @spicy *
Bún giò heo | 60 | red shank herbs scallion | Khoanh giò hầm mềm, da vẫn dai / Pork knuckle, braised until soft | @bowl @spicy
Bún chả cua | 58 | red crab herbs chili scallion | Chả cua viên tay, ngọt thịt / Crab cakes shaped by hand | @bowl @spicy *
Bún bò chay | 52 | red mushrooms tofu carrot herbs | Nấm rơm, tàu hũ ky, sa tế chay / Straw mushrooms, tofu skin and chili oil, no meat | @bowl @spicy
= Bánh Huế / Little things from Huế
Bánh bèo chén | 45 | leaf cups dip scallion | Mười chén, tôm cháy và tóp mỡ / Ten steamed rice cups with shrimp and crackling | *
Bánh nậm | 40 | leaf sheets dip | Sáu chiếc gói lá chuối, nhân tôm thịt / Six flat rice dumplings from a banana leaf |
Bánh bột lọc | 45 | leaf dumplings dip chili | Mười chiếc, bột trong, nhân tôm rim / Ten clear dumplings with caramelised shrimp | *
Bánh ram ít | 48 | leaf buns dip shallots | Bánh dẻo trên bánh giòn / A soft dumpling on a crisp one |
= Tráng miệng / Desserts
Chè bột lọc heo quay | 25 | coconut jelly belly | Món lạ của Huế, ngọt mà mặn / Roast pork in sweet dumplings: a wonder of Huế |
Trà cung đình | 22 | board 🍵 | Mười sáu vị, uống nóng hay đá đều ngon / Sixteen herbs, good hot or iced | @ice`,
  },
  {
    id: 'hu-tieu-di-xuan',
    name: 'Hủ Tiếu Dì Xuân',
    cuisine: 'Hủ tiếu, Mì',
    about: 'Nước sốt gia truyền, tôm tươi / Fresh shrimp and a family sauce',
    address: '62 Tôn Thất Đạm',
    hours: '6-14',
    rating: '4.6 702 3900',
    fields: { minOrderPrice: 50_000 },
    menu: `
= Hủ tiếu
Hủ tiếu Nam Vang | 78 | clear shrimp egg greens scallion shallots | Tôm, thịt bằm, gan, trứng cút và hẹ / Shrimp, minced pork, liver, quail eggs and chives | @bowl @dry *
Hủ tiếu hải sản | 85 | clear squid shrimp greens scallion | Mực, tôm, cá viên / Squid, shrimp and fish balls | @bowl @dry *
Hủ tiếu sườn | 70 | clear ribs greens scallion | Sườn non hầm củ cải / Pork ribs stewed with radish | @bowl @dry
Mì hoành thánh | 68 | dark dumplings greens scallion | Hoành thánh gói tôm thịt, mì trứng tự cán / Wontons with shrimp and pork, egg noodles rolled here | @bowl @dry *
Hủ tiếu mì hai vắt | 82 | dark shrimp ribs egg scallion | Cho ngày đói / Two kinds of noodles for a hungry day | @bowl @dry
= Ăn thêm / Sides
Há cảo | 45 | leaf dumplings dip | Sáu viên hấp nóng / Six steamed shrimp dumplings |
Xíu mại sốt cà | 40 | spicy meatballs herbs | Hai viên lớn, chấm bánh mì thì hết ý / Two large meatballs in tomato sauce: ask for bread |
Giò cháo quẩy | 10 | plate dough | Một đôi / Fried dough, a pair |
= Nước / Drinks
Sâm bí đao | 18 | tea | Nấu với la hán quả / Winter melon tea with monk fruit |
Sữa đậu nành | 18 | soy 🫘 | Nấu mỗi sáng, ít đường / Soy milk, made each morning, little sugar | @ice`,
  },
  {
    id: 'bun-cha-ngo-than',
    name: 'Bún Chả Ngõ Than',
    cuisine: 'Bún chả, Món Bắc',
    about: 'Chả nướng thơm lừng cả ngõ / The whole alley smells of grilled pork',
    address: '14 Thái Văn Lung',
    hours: '9-21',
    rating: '4.7 1120 7300',
    coupon: 'NGOTHAN15 15 120',
    menu: `
= Bún chả
Bún chả Hà Nội | 69 | vermicelli grilled dip herbs | Chả viên và chả miếng nướng than, bún rối, rau sống / Patties and pork belly off the coals, rice noodles, herbs | @nem *
Bún chả que tre | 75 | vermicelli skewers dip herbs | Thịt kẹp que tre tươi, nướng hai lửa / Pork in green bamboo, grilled twice | @nem *
Bún nem cua bể | 79 | vermicelli crisp dip herbs | Nem vuông nhân cua bể, rán giòn / Square crab rolls, fried crisp | *
Suất hai người | 149 | tray grilled crisp lettuce dip | Hai phần bún chả, hai nem cua bể, hai trà đá / For two: bún chả, crab rolls and iced tea | * -10
= Gọi thêm / Extras
Nem rán | 45 | leaf crisp dip | Năm chiếc nhân thịt, mộc nhĩ, miến / Five fried rolls with pork, mushroom and glass noodles |
Đĩa chả nướng | 55 | leaf grilled herbs | Thêm một đĩa cho đã / One more plate of grilled pork |
Bún thêm | 8 | vermicelli herbs | Bún rối cắt con / More rice noodles |
= Nước / Drinks
Nước mơ ngâm | 28 | peach 🍑 | Mơ chùa Hương ngâm đường phèn / Apricots in rock sugar |
Trà chanh | 20 | tea 🍋 | Chanh tươi, trà mạn / Tea with fresh lime | @sugar @ice`,
  },
  {
    id: 'bun-dau-ngo-gio',
    name: 'Bún Đậu Ngõ Gió',
    cuisine: 'Bún đậu mắm tôm, Món Bắc',
    about: 'Đậu rán giòn, mắm tôm sủi bọt / Crisp tofu and foaming shrimp paste',
    address: '55 Xóm Chiếu',
    hours: '10-22',
    rating: '4.6 1543 9800',
    menu: `
= Mẹt bún đậu / Trays to share
Bún đậu mắm tôm đầy đủ | 69 | tray tofu belly cucumber paste | Đậu rán, chả cốm, thịt chân giò, nem và dồi / Fried tofu, green rice cakes, pork, rolls and sausage | @sauce *
Bún đậu chả cốm | 49 | tray tofu ham cucumber paste | Đậu mơ và chả cốm làng Vòng / Fried tofu and green rice cakes | @sauce *
Bún đậu truyền thống | 39 | tray tofu herbs paste | Bún lá, đậu rán và rau thơm / Pressed noodles, fried tofu and herbs | @sauce
Mẹt ba người ăn | 199 | tray tofu belly sausage cucumber paste | Gấp ba niềm vui, thêm lòng rán / Three times the joy, with fried chitterlings | @sauce * heavy
= Gọi thêm / Extras
Chả cốm | 35 | leaf ham herbs | Ba miếng, dẻo thơm mùi cốm non / Three pork cakes with young green rice |
Dồi sụn nướng | 45 | leaf sausage herbs | Dồi trường nhồi sụn, nướng than / Sausage with gristle, grilled over coals | *
Lòng rán giòn | 49 | plate grilled chili herbs | Khìa rồi rán / Chitterlings, braised and then fried |
Nem chua rán | 45 | plate crisp dip | Sáu que, kèm tương ớt / Six fried sticks of cured pork with chili sauce |
= Nước / Drinks
Trà tắc | 15 | tea 🍊 | Tắc tươi, trà đen / Black tea with kumquat | @sugar @ice
Nước sấu | 22 | leafy 🍈 | Sấu ngâm gừng / Dracontomelon with ginger |`,
  },
  {
    id: 'pho-ba-mien',
    name: 'Phở Ba Miền',
    cuisine: 'Phở, Bún bò Huế, Hủ tiếu',
    about: 'Ba miền một bếp, khỏi chọn / North, centre and south from one kitchen',
    address: '17 Trần Não',
    hours: '6-22',
    rating: '4.3 318 1500',
    // No sections: the menu goes by the names that the dishes bring, two of which differ in letter case alone.
    fields: { isPartner: false, sections: [], dishesSectionOrder: [readBilingual('món nước / soups'), readBilingual('Nước uống / Drinks')] },
    menu: `
= Món Nước / Soups
Phở bò tái | 55 | clear beef lime scallion | Kiểu Nam, giá và rau quế ăn kèm / The southern way, with sprouts and basil | @bowl
Phở gà | 55 | clear shredded herbs shallots | Gà xé, hành phi / Pulled chicken and fried shallots | @bowl
= Nước uống / Drinks
Trà đá | 3 | tea | / Iced tea |
Nước ngọt | 15 | cola | Lon 320 ml / Soft drink, 320 ml |
= MÓN NƯỚC / SOUPS
Bún bò Huế | 55 | red shank herbs chili | Không quá cay / Spicy, but not too much | @bowl @spicy
Hủ tiếu Mỹ Tho | 55 | clear shrimp greens scallion | Sợi dai, nước trong / Chewy noodles in a clear broth | @bowl
=
Khăn lạnh | 2 | plate towel | / Cold towel |`,
  },
  {
    id: 'bun-rieu-co-sau',
    name: 'Bún Riêu Cô Sáu Gánh',
    cuisine: 'Bún riêu, Bún mắm',
    about: 'Ba mươi năm một gánh riêu cua / Thirty years of crab soup from one shoulder pole',
    address: '31 Đoàn Văn Bơ',
    hours: '13-21',
    rating: '4.8 864 4700',
    menu: `
= Bún
Bún riêu cua đồng | 49 | red crab tofu tomato herbs | Riêu đặc, đậu hũ chiên, huyết và chả / Thick crab, fried tofu and pork cake | @bowl *
Bún riêu ốc | 55 | red snails tomato herbs | Ốc bươu giòn, giấm bỗng / Crunchy snails and rice vinegar | @bowl *
Bún mắm miền Tây | 65 | dark shrimp belly eggplant herbs chili | Mắm cá linh, tôm, mực, heo quay, cà tím / Fermented fish broth, shrimp, roast pork, eggplant | @bowl *
Bún thái hải sản | 69 | red squid shrimp herbs chili | Chua cay kiểu Thái / Hot and sour, the Thai way | @bowl @spicy *
= Ăn chơi / Snacks
Gỏi cuốn tôm thịt | 30 | leaf rolls dip | Ba cuốn, tương đậu phộng / Three fresh rolls with peanut sauce | *
Bò bía | 25 | plate rolls dip peanuts | Bốn cuốn, lạp xưởng và củ sắn / Four rolls with sausage and yam bean |
= Nước / Drinks
Rau má đậu xanh | 20 | leafy foam | Xay tại chỗ / Pennywort and mung bean, blended for you | @sugar
Nước mía | 15 | cane 🍊 | Ép với tắc / Sugar cane pressed with kumquat | @ice`,
  },
  {
    id: 'mi-quang-ba-lua',
    name: 'Mì Quảng Bà Lụa',
    cuisine: 'Mì Quảng, Món Trung',
    about: 'Mì nghệ tráng tay, nhưn đậm / Turmeric noodles made by hand',
    address: '44 Lương Định Của',
    hours: '6-21',
    rating: '4.5 421 2100',
    menu: `
= Mì Quảng
Mì Quảng gà | 55 | turmeric chicken herbs peanuts | Gà ta ướp nghệ, đậu phộng, bánh tráng mè / Turmeric chicken, peanuts and a sesame cracker | @spicy *
Mì Quảng tôm thịt | 59 | turmeric shrimp belly herbs peanuts | Tôm đất, thịt ba rọi / River shrimp and pork belly | @spicy *
Mì Quảng ếch | 69 | turmeric grilled herbs chili | Ếch đồng um sả ớt / Frog stewed with lemongrass and chili | @spicy *
Mì Quảng bò | 62 | turmeric beef herbs peanuts | Bò bắp kho mềm / Soft braised beef | @spicy
= Món Đà Nẵng / From Đà Nẵng
Bánh tráng cuốn thịt heo | 89 | tray belly lettuce cucumber dip | Heo hai đầu da, mắm nêm / Pork to roll in rice paper, with anchovy sauce | *
Bún chả cá | 52 | clear fishcake pineapple herbs scallion | Chả cá thu, bí đỏ, thơm / Mackerel cakes, pumpkin and pineapple |
Bánh xèo tôm nhảy | 60 | leaf pancake shrimp dip | Ba cái nhỏ, cuốn bánh tráng / Three small shrimp pancakes to roll | -15
= Nước / Drinks
Chè chuối nướng | 25 | coconut banana sesame | Nước cốt dừa / Grilled banana in coconut milk |
Trà gừng | 15 | board 🍵 | Nóng ấm bụng / Ginger tea to warm you |`,
  },
];
