import type { MerchantSketch } from './sketch';

/**
 * Hours are spans of full hours, parted by a space if there are several: "10-14 17-21" leaves a
 * break in the afternoon, "0-24" is the whole day, and "17-4" runs past midnight, so its end is
 * smaller than its start. What has no shorthand goes into fields in plain values, such as
 * prepareTimeInMinutes as the number 25. Menu lines begin at the left margin because a template
 * string keeps any indentation as part of the text, and each menu starts with a line break. The
 * curly apostrophe in "mother’s" matters too: a straight one would end the string.
 */
export const rice: readonly MerchantSketch[] = [
  {
    id: 'com-tam-co-ut',
    name: 'Cơm Tấm Cô Út',
    cuisine: 'Cơm tấm, Món Nam',
    about: 'Sườn mật ong nướng than hồng / Honey pork chops over glowing coals',
    address: '117 Bắc Nam',
    hours: '0-24',
    rating: '4.7 2105 15400',
    coupon: 'COUT12 12 90',
    menu: `
= Cơm tấm
Cơm tấm sườn bì chả | 59 | rice chop omelette cucumber tomato | Sườn cốt lết, bì, chả trứng, mỡ hành / Grilled chop, shredded pork, egg meatloaf, scallion oil | @rice *
Cơm tấm sườn | 45 | rice chop cucumber tomato scallion | Một miếng sườn to hơn đĩa / A chop larger than its plate | @rice *
Cơm tấm sườn non | 65 | rice ribs cucumber tomato | Sườn non nướng hai lần lửa / Baby ribs, grilled twice | @rice *
Cơm tấm bì chả | 42 | rice ham shredded cucumber | Bì thính gạo rang, chả hấp / Shredded pork in roasted rice, steamed meatloaf | @rice
Cơm tấm gà nướng | 52 | rice grilled cucumber tomato sesame | Đùi góc tư ướp sả / Chicken leg in lemongrass | @rice *
Cơm tấm ba rọi | 49 | rice belly cucumber tomato | Ba rọi nướng muối ớt / Pork belly with salt and chili | @rice
Cơm tấm Long Xuyên | 48 | rice grilled egg cucumber scallion | Sườn, bì, trứng kho thái nhỏ / Chop, pork and braised egg, cut fine | @rice
= Canh / Soups
Canh khổ qua dồn thịt | 22 | broth stuffed scallion | Nấu trong, ít đắng / Stuffed bitter melon, hardly bitter |
Canh chua lá giang | 25 | broth shredded tomato herbs chili | Gà ta, chua dịu / Chicken soup, gently sour |
= Nước / Drinks
Trà đá | 3 | tea | Ly lớn / Iced tea, a large glass |
Nước mát la hán quả | 15 | tea 🌰 | Nấu mỗi sáng / Monk fruit tea, made each morning |
Bia lon | 22 | board 🍺 | 330 ml, ướp lạnh / Beer, 330 ml, ice cold | adult`,
  },
  {
    id: 'com-ga-hoi-pho',
    name: 'Cơm Gà Phố Hội Dì Tám',
    cuisine: 'Cơm gà, Món Trung',
    about: 'Gà xé rau răm, cơm nước luộc gà / Pulled chicken on rice cooked in its broth',
    address: '26 Nguyễn Thiện Thành',
    hours: '9-21',
    rating: '4.6 655 3800',
    fields: { deliveryType: '1P_OWNFLEET_KX' },
    menu: `
= Cơm gà / Chicken rice
Cơm gà xé | 49 | fried shredded carrot herbs | Gà ta xé phay, rau răm, đu đủ chua / Pulled chicken, laksa leaves, pickled papaya | @rice *
Cơm gà chặt | 59 | fried chicken cucumber chili herbs | Nửa con gà nhỏ, da vàng / Half a small chicken with golden skin | @rice *
Cơm gà quay | 62 | fried duck tomato cucumber | Quay da giòn, sốt chanh / Crisp roast chicken with lime | @rice *
Cơm lòng gà | 45 | fried meatballs egg herbs scallion | Mề, tim, trứng non / Gizzard, heart and young eggs | @rice
= Món thêm / Extras
Gỏi gà bắp cải | 65 | salad shredded carrot peanuts | Đủ hai người nhâm nhi / Chicken and cabbage salad for two |
Súp gà nấm | 29 | broth shredded mushrooms corn | Chén nhỏ, ấm bụng / A small warming soup of chicken and mushrooms |
= Nước / Drinks
Trà bí đao hạt chia | 20 | tea | / Winter melon tea with chia | @ice`,
  },
  {
    id: 'com-nieu-bep-que',
    name: 'Cơm Niêu Bếp Quê',
    cuisine: 'Cơm nhà, Món Việt',
    about: 'Cơm cháy, cá kho như mẹ nấu / Crisp rice and braised fish like mother’s',
    address: '9 Trần Bạch Đằng',
    hours: '10-14 17-21',
    rating: '4.8 512 2600',
    fields: { allowSelfPickup: true, prepareTimeInMinutes: 25 },
    menu: `
= Cơm niêu / Rice in clay pots
Cơm niêu trắng | 25 | rice scallion | Niêu đất, cháy vàng đáy nồi / Steamed in clay, golden at the bottom |
Cơm niêu thập cẩm | 79 | fried shrimp sausage corn | Lạp xưởng, tôm, bắp / Sausage, shrimp and corn | *
= Món mặn / Mains
Cá kho tộ | 89 | stew fish chili scallion | Cá lóc, nước màu dừa, tiêu sọ / Snakehead fish, coconut caramel, white pepper | *
Thịt kho trứng | 75 | stew belly egg scallion | Kho nước dừa xiêm / Pork and eggs, braised in coconut water | *
Tôm rim mặn ngọt | 95 | leaf shrimp shallots | Tôm đất còn vỏ / River shrimp in their shells, salty and sweet | *
Sườn ram chua ngọt | 85 | plate ribs pineapple herbs sesame | / Sweet and sour ribs |
Đậu hũ nhồi thịt sốt cà | 59 | spicy tofu tomato herbs | / Tofu with pork in tomato sauce |
Gà kho gừng | 79 | stew chicken herbs chili | Gà ta, gừng già / Chicken braised with old ginger |
= Canh và rau / Soups and greens
Canh chua cá lóc | 85 | spicy fish pineapple tomato herbs | Bạc hà, đậu bắp, giá / Sour fish soup with okra and sprouts | *
Canh bông súng tôm | 69 | broth shrimp greens herbs | / Water lily soup with shrimp |
Rau muống xào tỏi | 39 | plate spinach shallots | Lửa lớn, xanh giòn / Morning glory and garlic from a fierce fire |
Kho quẹt rau luộc | 55 | tray broccoli carrot corn dip | Tóp mỡ, tôm khô / Steamed vegetables with a salty pork dip |
= Tráng miệng / Desserts
Bánh flan | 15 | board 🍮 | Cà phê đá bào / Crème caramel with iced coffee |`,
  },
  {
    id: 'com-van-phong-xanh',
    name: 'Cơm Văn Phòng Nhà Xanh',
    cuisine: 'Cơm văn phòng, Healthy',
    about: 'Mỗi ngày một thực đơn mới / A new menu every day',
    address: '40 Tố Hữu',
    hours: '9-15',
    rating: '4.4 287 3300',
    menu: `
= Cơm phần / Set lunches
Cơm cá basa kho tiêu | 45 | rice fish greens tomato | Kèm canh và rau luộc / Peppered basa, with soup and greens | @rice *
Cơm gà sốt nấm | 48 | rice chicken mushrooms broccoli | Ức gà áp chảo / Pan-fried chicken breast in mushroom sauce | @rice *
Cơm bò xào bông cải | 55 | rice beef broccoli scallion | / Beef and broccoli | @rice *
Cơm sườn rim me | 49 | rice ribs cucumber tomato | / Ribs in tamarind | @rice
Cơm chay đậu hũ nấm | 42 | rice tofu mushrooms broccoli | Không hành tỏi / Tofu and mushrooms, no onion or garlic | @rice
= Cơm gạo lứt / Brown rice
Cơm gạo lứt cá hồi | 89 | brown salmon avocado broccoli sesame | Cá hồi áp chảo, bơ / Seared salmon and avocado | * -20
Cơm gạo lứt ức gà | 59 | brown chicken broccoli corn | 420 kcal / Chicken breast, 420 kcal | *
= Nước / Drinks
Nước ép cần tây táo | 35 | leafy 🍏 | Ép chậm, không đường / Celery and apple, cold pressed, no sugar |
Sữa hạt sen | 28 | soy 🌰 | / Lotus seed milk |`,
  },
  {
    id: 'chao-dem-hai-lua',
    name: 'Cháo Đêm Hai Lúa',
    cuisine: 'Cháo, Món khuya',
    about: 'Nửa đêm vẫn có cháo nóng / Hot congee at midnight, too',
    address: '70 Khánh Hội',
    hours: '17-4',
    rating: '4.5 769 5200',
    menu: `
= Cháo / Congee
Cháo lòng | 40 | congee sausage herbs scallion | Lòng non, dồi, gan / Chitterlings, blood sausage and liver | *
Cháo sườn | 38 | congee ribs scallion shallots | Kiểu Bắc, xay mịn / Pork ribs, smooth as in the north | *
Cháo gà | 42 | congee shredded herbs shallots | Gà xé, rau răm / Pulled chicken and laksa leaves | *
Cháo hàu | 59 | congee clams mushrooms scallion | Hàu sữa, nấm rơm / Oysters and straw mushrooms | *
Cháo trắng cá kho | 45 | congee fish chili scallion | Cá cơm kho khô, dưa mắm / Plain congee with braised anchovies |
Cháo ếch Singapore | 69 | congee grilled chili scallion | Ếch om khô trong thố đất / Frog from a clay pot | @spicy *
= Ăn kèm / Sides
Quẩy | 8 | plate dough | Một đôi / Fried dough, a pair |
Hột vịt muối | 10 | plate egg | / Salted duck egg |
Dồi chiên | 30 | leaf sausage herbs | / Fried sausage |`,
  },
  {
    id: 'xoi-ba-bac',
    name: 'Xôi Bà Bắc',
    cuisine: 'Xôi, Ăn sáng',
    about: 'Gói lá chuối, hành phi tự làm / In a banana leaf, with home-fried shallots',
    address: '16 Nguyễn Thái Học',
    hours: '5-10 16-23',
    rating: '4.6 934 6600',
    menu: `
= Xôi mặn / Savoury sticky rice
Xôi mặn thập cẩm | 30 | rice sausage ham egg shallots | Lạp xưởng, chà bông, chả, trứng cút, pa-tê / Sausage, pork floss, ham, quail eggs and pâté | *
Xôi gà xé | 35 | rice shredded shallots scallion | Gà xé, mỡ hành / Pulled chicken and scallion oil | *
Xôi gà rán | 42 | rice drumsticks cucumber | Đùi gà rán giòn / Crisp fried chicken leg | *
Xôi thịt kho trứng | 38 | rice belly egg scallion | / Braised pork and egg | *
Xôi khúc | 25 | leaf buns shallots | Rau khúc, nhân đậu xanh thịt mỡ / Cudweed dumplings with mung bean and pork |
= Xôi ngọt / Sweet sticky rice
Xôi xoài | 45 | rice mango flakes | Xoài cát, nước cốt dừa / Ripe mango and coconut cream | *
Xôi lá cẩm đậu xanh | 20 | purple flakes sesame | Tím tự nhiên / Purple from magenta leaves, with mung bean |
Xôi gấc | 20 | gac flakes | Cho ngày may mắn / Red from gấc fruit, for a lucky day |`,
  },
];
