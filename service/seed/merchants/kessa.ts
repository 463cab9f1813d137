import type { MerchantSketch } from './sketch';

const shelves = {
  noodles: `
= Mì và bánh gạo | 🍜
Mì cay hải sản | 32 | red 🦐🌶️ | Gói 140 g, ba phút là xong | *
Mì tương đen | 29 | dark 🧅🥒 | Gói 200 g | * -15
Mì lạnh kiều mạch | 35 | clear 🥒🥚 | Gói hai phần, kèm nước dùng |
Bánh gạo cay | 49 | red 🍢🌶️ | 500 g, có sẵn sốt | * -20
Miến khoai lang | 42 | 🍝 | 400 g |`,
  kimchi: `
= Kim chi và món kèm | 🌶️
Kim chi cải thảo | 65 | 🥬🌶️ | Hũ 500 g, muối mỗi tuần | *
Kim chi củ cải | 59 | 🥕🌶️ | Hũ 500 g | -10
Dưa leo muối cay | 39 | 🥒🌶️ | Hộp 300 g |
Giá trộn mè | 25 | 🌿🧂 | Hộp 200 g |
Rong biển trộn | 45 | 🥗 | Hộp 200 g | *`,
  rolls: `
= Ăn liền | 🍙
Cơm cuộn bò | 45 | 🍙🥩🥒 | Cuốn lúc bảy giờ sáng nay | *
Cơm cuộn cá ngừ | 42 | 🍙🐟🌽 | Cuốn lúc bảy giờ sáng nay | * -15
Cơm nắm kim chi | 28 | 🍙🌶️ | Một nắm |
Chả cá xiên | 35 | 🍢 | Ba xiên, hâm nóng giúp bạn | *
Trứng hấp | 22 | 🥚 | Hai quả |`,
  snacks: `
= Ăn vặt | 🍪
Rong biển sấy | 36 | 🍘 | Lốc ba gói | *
Bánh gạo giòn | 30 | 🍪 | 150 g |
Khoai tây lát vị mật ong | 27 | 🍟🍯 | 60 g | -10
Bánh cá nhân đậu đỏ | 39 | 🥮 | Bốn cái | *
Kẹo nhân sâm | 55 | 🍬 | 200 g |`,
  drinks: `
= Đồ uống | 🥤
Sữa chuối | 22 | 🥛🍌 | Hộp 200 ml | *
Nước gạo ngọt | 25 | 🥤🍚 | Lon 238 ml |
Trà lúa mạch | 28 | 🍵 | Chai 500 ml |
Rượu soju vị đào | 69 | 🍶🍑 | Chai 360 ml | adult
Bia lúa mì | 45 | 🍺 | Lon 500 ml | adult`,
  frozen: `
= Đông lạnh | 🧊
Há cảo nhân thịt | 89 | 🥟 | Túi 500 g | *
Gà viên sốt cay ngọt | 99 | 🍗🌶️ | Túi 400 g | * -20
Kem cá | 25 | 🍦 | Một cái |
Bánh xèo hải sản | 75 | 🥞🦐 | Hai cái |`,
  kitchen: `
= Gia vị | 🫙
Tương ớt Hàn | 59 | 🫙🌶️ | Hộp 500 g | *
Tương đậu | 52 | 🫙🫘 | Hộp 450 g |
Dầu mè | 79 | 🫙🌰 | Chai 320 ml |
Bột ớt | 45 | 🌶️🌶️ | 200 g |`,
} as const;

const shop = { type: 'KVM', storeType: 'MART', itemCountLimitPerOrder: 50, prepareTimeInMinutes: 10 } as const;
const menu = (...names: readonly (keyof typeof shelves)[]) => names.map((name) => shelves[name]).join('');

/** The branches of the in-house Korean store, each with its own products and hours. */
export const kessa: readonly MerchantSketch[] = [
  {
    id: 'kessa-thu-thiem',
    name: 'Kessa Thủ Thiêm',
    cuisine: 'Cửa hàng Hàn Quốc',
    about: 'Cơm cuộn cuốn mỗi sáng, kim chi muối mỗi tuần',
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
    about: 'Kệ ăn vặt dài nhất khu phố',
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
    about: 'Nhỏ xíu, mà đủ bữa trưa',
    address: '70 Nguyễn Huệ',
    hours: '6-21',
    rating: '4.6 410 2900',
    fields: shop,
    menu: menu('rolls', 'kimchi', 'drinks'),
  },
];
