import type { MerchantSketch } from './sketch';

const shelves = {
  noodles: `
= Mì và bánh gạo / Noodles and rice cakes | 🍜
Mì cay hải sản | 32 | red shrimp squid scallion | Gói 140 g, ba phút là xong / Spicy seafood noodles, 140 g, done in three minutes | *
Mì tương đen | 29 | stew noodleheap cucumber sesame | Gói 200 g / Black bean noodles, 200 g | * -15
Mì lạnh kiều mạch | 35 | clear cucumber egg sesame | Gói hai phần, kèm nước dùng / Cold buckwheat noodles for two, with broth |
Bánh gạo cay | 49 | spicy ricecakes scallion sesame | 500 g, có sẵn sốt / Spicy rice cakes, 500 g, with sauce | * -20
Miến khoai lang | 42 | vermicelli | 400 g / Sweet potato noodles, 400 g |`,
  kimchi: `
= Kim chi và món kèm / Kimchi and sides | 🌶️
Kim chi cải thảo | 65 | plate kimchi scallion sesame | Hũ 500 g, muối mỗi tuần / Cabbage kimchi, 500 g, made every week | *
Kim chi củ cải | 59 | plate radish scallion sesame | Hũ 500 g / Radish kimchi, 500 g | -10
Dưa leo muối cay | 39 | plate cucumber chili sesame | Hộp 300 g / Spicy cucumber, 300 g |
Giá trộn mè | 25 | plate sprouts scallion sesame | Hộp 200 g / Bean sprouts with sesame, 200 g |
Rong biển trộn | 45 | plate spinach sesame | Hộp 200 g / Seaweed salad, 200 g | *`,
  rolls: `
= Ăn liền / Ready to eat | 🍙
Cơm cuộn bò | 45 | board maki beef | Cuốn lúc bảy giờ sáng nay / Beef roll, made at seven this morning | *
Cơm cuộn cá ngừ | 42 | board maki cucumber | Cuốn lúc bảy giờ sáng nay / Tuna roll, made at seven this morning | * -15
Cơm nắm kim chi | 28 | board 🍙 | Một nắm / Rice ball with kimchi |
Chả cá xiên | 35 | broth fishcake scallion | Ba xiên, hâm nóng giúp bạn / Three fish cake skewers, warmed up for you | *
Trứng hấp | 22 | plate egg scallion | Hai quả / Two steamed eggs |`,
  snacks: `
= Ăn vặt / Snacks | 🍪
Rong biển sấy | 36 | shelf 🍘 | Lốc ba gói / Crisp seaweed, three packs | *
Bánh gạo giòn | 30 | shelf 🍪 | 150 g / Rice crackers, 150 g |
Khoai tây lát vị mật ong | 27 | shelf 🍟🍯 | 60 g / Honey crisps, 60 g | -10
Bánh cá nhân đậu đỏ | 39 | shelf 🥮 | Bốn cái / Four cakes with red bean | *
Kẹo nhân sâm | 55 | shelf 🍬 | 200 g / Ginseng candy, 200 g |`,
  drinks: `
= Đồ uống / Drinks | 🥤
Sữa chuối | 22 | soy 🍌 | Hộp 200 ml / Banana milk, 200 ml | *
Nước gạo ngọt | 25 | soy 🍚 | Lon 238 ml / Sweet rice drink, 238 ml |
Trà lúa mạch | 28 | tea | Chai 500 ml / Barley tea, 500 ml |
Rượu soju vị đào | 69 | shelf 🍶🍑 | Chai 360 ml / Peach soju, 360 ml | adult
Bia lúa mì | 45 | shelf 🍺 | Lon 500 ml / Wheat beer, 500 ml | adult`,
  frozen: `
= Đông lạnh / Frozen | 🧊
Há cảo nhân thịt | 89 | plate dumplings dip | Túi 500 g / Pork dumplings, 500 g | *
Gà viên sốt cay ngọt | 99 | plate wings sesame | Túi 400 g / Chicken in sweet chili sauce, 400 g | * -20
Kem cá | 25 | shelf 🍦 | Một cái / Ice cream in a fish wafer |
Bánh xèo hải sản | 75 | plate pancake shrimp dip | Hai cái / Seafood pancakes, two |`,
  kitchen: `
= Gia vị / For the kitchen | 🫙
Tương ớt Hàn | 59 | shelf 🫙🌶️ | Hộp 500 g / Korean chili paste, 500 g | *
Tương đậu | 52 | shelf 🫙🫘 | Hộp 450 g / Soybean paste, 450 g |
Dầu mè | 79 | shelf 🫙🌰 | Chai 320 ml / Sesame oil, 320 ml |
Bột ớt | 45 | shelf 🌶️🌶️ | 200 g / Chili powder, 200 g |`,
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
