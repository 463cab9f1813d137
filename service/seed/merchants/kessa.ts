import type { MerchantSketch } from './sketch';

const shelves = {
  noodles: `
= Mì và bánh gạo / Noodles and rice cakes | 🍜
Mì cay hải sản / Spicy seafood noodles | 32 | red shrimp squid scallion | Gói 140 g, ba phút là xong / 140 g, done in three minutes | *
Mì tương đen / Black bean noodles | 29 | stew noodleheap cucumber sesame | Gói 200 g / 200 g | * -15
Mì lạnh kiều mạch / Cold buckwheat noodles | 35 | clear cucumber egg sesame | Gói hai phần, kèm nước dùng / For two, with broth |
Bánh gạo cay / Spicy rice cakes | 49 | spicy ricecakes scallion sesame | 500 g, có sẵn sốt / 500 g, with sauce | * -20
Miến khoai lang / Sweet potato noodles | 42 | vermicelli | 400 g |`,
  kimchi: `
= Kim chi và món kèm / Kimchi and sides | 🌶️
Kim chi cải thảo / Cabbage kimchi | 65 | plate kimchi scallion sesame | Hũ 500 g, muối mỗi tuần / 500 g, made every week | *
Kim chi củ cải / Radish kimchi | 59 | plate radish scallion sesame | Hũ 500 g / 500 g | -10
Dưa leo muối cay / Spicy cucumber | 39 | plate cucumber chili sesame | Hộp 300 g / 300 g |
Giá trộn mè / Bean sprouts with sesame | 25 | plate sprouts scallion sesame | Hộp 200 g / 200 g |
Rong biển trộn / Seaweed salad | 45 | plate spinach sesame | Hộp 200 g / 200 g | *`,
  rolls: `
= Ăn liền / Ready to eat | 🍙
Cơm cuộn bò / Beef roll | 45 | board maki beef | Cuốn lúc bảy giờ sáng nay / Made at seven this morning | *
Cơm cuộn cá ngừ / Tuna roll | 42 | board maki cucumber | Cuốn lúc bảy giờ sáng nay / Made at seven this morning | * -15
Cơm nắm kim chi / Rice ball with kimchi | 28 | board 🍙 | Một nắm / One |
Chả cá xiên / Fish cake skewers | 35 | broth fishcake scallion | Ba xiên, hâm nóng giúp bạn / Three, warmed up for you | *
Trứng hấp / Steamed eggs | 22 | plate egg scallion | Hai quả / Two |`,
  snacks: `
= Ăn vặt / Snacks | 🍪
Rong biển sấy / Crisp seaweed | 36 | shelf 🍘 | Lốc ba gói / Three packs | *
Bánh gạo giòn / Rice crackers | 30 | shelf 🍪 | 150 g |
Khoai tây lát vị mật ong / Honey crisps | 27 | shelf 🍟🍯 | 60 g | -10
Bánh cá nhân đậu đỏ / Red bean cakes | 39 | shelf 🥮 | Bốn cái / Four | *
Kẹo nhân sâm / Ginseng candy | 55 | shelf 🍬 | 200 g |`,
  drinks: `
= Đồ uống / Drinks | 🥤
Sữa chuối / Banana milk | 22 | soy 🍌 | Hộp 200 ml / 200 ml | *
Nước gạo ngọt / Sweet rice drink | 25 | soy 🍚 | Lon 238 ml / 238 ml |
Trà lúa mạch / Barley tea | 28 | tea | Chai 500 ml / 500 ml |
Rượu soju vị đào / Peach soju | 69 | shelf 🍶🍑 | Chai 360 ml / 360 ml | adult
Bia lúa mì / Wheat beer | 45 | shelf 🍺 | Lon 500 ml / 500 ml | adult`,
  frozen: `
= Đông lạnh / Frozen | 🧊
Há cảo nhân thịt / Pork dumplings | 89 | plate dumplings dip | Túi 500 g / 500 g | *
Gà viên sốt cay ngọt / Chicken in sweet chili sauce | 99 | plate wings sesame | Túi 400 g / 400 g | * -20
Kem cá / Ice cream in a fish wafer | 25 | shelf 🍦 | Một cái / One |
Bánh xèo hải sản / Seafood pancakes | 75 | plate pancake shrimp dip | Hai cái / Two |`,
  kitchen: `
= Gia vị / For the kitchen | 🫙
Tương ớt Hàn / Korean chili paste | 59 | shelf 🫙🌶️ | Hộp 500 g / 500 g | *
Tương đậu / Soybean paste | 52 | shelf 🫙🫘 | Hộp 450 g / 450 g |
Dầu mè / Sesame oil | 79 | shelf 🫙🌰 | Chai 320 ml / 320 ml |
Bột ớt / Chili powder | 45 | shelf 🌶️🌶️ | 200 g |`,
} as const;

const shop = { type: 'KVM', storeType: 'MART', itemCountLimitPerOrder: 50, prepareTimeInMinutes: 10 } as const;
const menu = (...names: readonly (keyof typeof shelves)[]) => names.map((name) => shelves[name]).join('');

/** The branches of the in-house Korean store, each with its own products and hours. */
export const kessa: readonly MerchantSketch[] = [
  {
    id: 'kessa-thu-thiem',
    name: 'Kessa Thủ Thiêm',
    cuisine: 'Cửa hàng Hàn Quốc',
    about: 'Cơm cuộn cuốn mỗi sáng, kim chi muối mỗi tuần / Rolls made every morning, kimchi every week',
    address: '40 Nguyễn Cơ Thạch',
    hours: '0-24',
    rating: '4.8 1640 11800',
    fields: shop,
    menu: menu('rolls', 'noodles', 'kimchi', 'snacks', 'drinks', 'frozen', 'kitchen'),
  },
  {
    id: 'kessa-thao-dien',
    name: 'Kessa Thảo Điền',
    cuisine: 'Cửa hàng Hàn Quốc',
    about: 'Kệ ăn vặt dài nhất khu phố / The longest shelf of snacks around',
    address: '60 Thảo Điền',
    hours: '7-11 17-22',
    rating: '4.7 820 5200',
    fields: shop,
    menu: menu('snacks', 'drinks', 'noodles', 'rolls'),
  },
  {
    id: 'kessa-nguyen-hue',
    name: 'Kessa Nguyễn Huệ',
    cuisine: 'Cửa hàng Hàn Quốc',
    about: 'Nhỏ xíu, mà đủ bữa trưa / Tiny, with all you need for lunch',
    address: '70 Nguyễn Huệ',
    hours: '6-21',
    rating: '4.6 410 2900',
    fields: shop,
    menu: menu('rolls', 'kimchi', 'drinks'),
  },
];
