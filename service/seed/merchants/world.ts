import type { MerchantSketch } from './sketch';

export const world: readonly MerchantSketch[] = [
  {
    id: 'pizza-lo-cui',
    name: 'Pizza Lò Củi Bờ Sông',
    cuisine: 'Pizza, Món Ý',
    about: 'Đế ủ ba ngày, nướng lò củi',
    address: '18 Thảo Điền',
    hours: '10-22',
    rating: '4.8 902 4300',
    coupon: 'LOCUI50 50 299',
    fields: { deliveryType: '3P_AHM', allowSelfPickup: true, prepareTimeInMinutes: 20 },
    menu: `
= Pizza
Pizza Margherita | 139 | 🍕🍅🌿 | Phô mai tươi Đà Lạt, húng quế | @pizza *
Pizza bốn loại phô mai | 189 | 🍕🧀🍯 | Chấm mật ong | @pizza *
Pizza hải sản Phú Quốc | 219 | 🍕🦐🦑 | Tôm, mực, sốt cà | @pizza *
Pizza thịt nguội | 199 | 🍕🥓🌿 | Prosciutto, rau rocket | @pizza *
Pizza bò né | 189 | 🍕🥩🥚 | Sài Gòn trong một chiếc bánh | @pizza -20
= Mì Ý
Mì Ý cua | 179 | 🍝🦀 | | *
Mì Ý bò bằm | 129 | 🍝🥩🍅 | |
Mì Ý kem nấm | 139 | 🍝🌰🧀 | |
= Khai vị
Xà lách dưa leo phô mai | 99 | 🥗🧀 | |
Bánh mì bơ tỏi | 45 | 🥖🧄 | |
= Uống
Vang đỏ ly | 120 | 🍷 | 150 ml | adult
Chanh bạc hà | 49 | 🍹🍋🌿 | |`,
  },
  {
    id: 'sushi-cau-ba-son',
    name: 'Sushi Cầu Ba Son',
    cuisine: 'Sushi, Món Nhật',
    about: 'Cá tươi về ba sáng mỗi tuần',
    address: '50 Tôn Đức Thắng',
    hours: '11-14 17-22',
    rating: '4.7 518 2100',
    menu: `
= Sushi
Sushi cá hồi | 79 | 🍣 | Bốn miếng | *
Sushi thập cẩm | 189 | 🍣🦐🐟 | Mười hai miếng | *
Cơm cuộn California | 99 | 🍣🥑🦀 | Tám miếng | *
Cơm cuộn lươn | 129 | 🍣🐟🥒 | |
= Cơm hộp
Bento gà teriyaki | 119 | 🍱🍗 | | *
Bento cá thu nướng | 125 | 🍱🐟 | |
Cơm bò Nhật | 109 | rice 🥩🧅🥚 | Trứng lòng đào | * -15
= Mì
Ramen tonkotsu | 139 | milk 🥓🥚🌽 | Nước xương mười tám tiếng | *
Udon tempura | 119 | clear 🍤🧅 | |
= Ăn kèm
Đậu nành Nhật | 35 | 🫛🧂 | |
Gyoza | 65 | 🥟🌶️ | Sáu cái |
Trà xanh | 20 | 🍵 | | @ice`,
  },
  {
    id: 'bep-han-co-kim',
    name: 'Bếp Hàn Cô Kim',
    cuisine: 'Món Hàn',
    about: 'Kim chi muối tay, cơm thố đá',
    address: '22 Nguyễn Văn Hưởng',
    hours: '10-22',
    rating: '4.6 689 4000',
    menu: `
= Cơm
Cơm trộn thố đá | 89 | rice 🥩🥚🥕🌶️ | | @spicy *
Cơm cuộn rong biển | 55 | 🍙🥕🥒 | Hai cuộn | *
= Canh và mì
Canh kim chi | 95 | red 🥓🌶️🧅 | Kèm cơm và ba món phụ | *
Mì cay hải sản | 79 | red 🦑🦐🌶️ | Bảy cấp độ, ghi chú cho bếp | @spicy *
Canh sườn bò | 159 | clear 🍖🥕🧅 | |
= Ăn chơi
Bánh gạo cay | 65 | red 🍢🥚🌶️ | Tokbokki phô mai kéo sợi | @spicy *
Gà sốt mật ong tỏi | 129 | 🍗🧄🍯 | | *
Chả cá xiên | 45 | 🍢🍥 | |
= Uống
Rượu gạo | 75 | 🍶 | Chai 360 ml | adult
Trà quế | 30 | 🍵🌿 | |`,
  },
  {
    id: 'salad-vuon-rau',
    name: 'Vườn Rau Salad',
    cuisine: 'Salad, Healthy',
    about: 'Rau hái sáng nay, sốt mới làm',
    address: '12 Quốc Hương',
    hours: '8-21',
    rating: '4.7 402 2600',
    menu: `
= Salad
Salad cá hồi bơ | 129 | 🥗🍣🥑 | 480 kcal | @dressing *
Salad ức gà trứng | 89 | 🥗🍗🥚 | 390 kcal | @dressing *
Salad bò nướng | 109 | 🥗🥩🍅 | | @dressing *
Salad đậu gà | 79 | 🥗🫘🥒 | Thuần chay | @dressing -20
= Tô ngũ cốc
Tô gạo lứt đậu hũ | 85 | rice 🧈🥑🌽 | | *
Tô yến mạch trái cây | 69 | 🥣🫐🍓 | Sữa chua Hy Lạp | *
= Bánh kẹp
Bánh mì đen cá ngừ | 75 | 🥪🐟🥬 | |
= Nước ép
Xanh buổi sáng | 49 | 🥤🥬🍏 | Cải xoăn, táo, cần tây |
Đỏ buổi chiều | 49 | 🥤🍎🥕 | |`,
  },
  {
    id: 'thai-cho-noi',
    name: 'Thái Chợ Nổi',
    cuisine: 'Món Thái',
    about: 'Tom yum chua, som tum cay',
    address: '33 Nguyễn Văn Thủ',
    hours: '10-22',
    rating: '4.5 366 1800',
    menu: `
= Món chính
Pad Thái tôm | 89 | 🍝🦐🥜 | | @spicy *
Tom yum hải sản | 129 | red 🦐🌰🌶️🍋 | | @spicy *
Cà ri xanh gà | 99 | green 🍗🍆🌶️ | Kèm cơm | @spicy *
Cơm chiên thơm | 85 | rice 🍍🦐🥜 | Đựng trong trái thơm | *
= Gỏi
Gỏi đu đủ | 65 | 🥗🌶️🥜 | Som tum ba khía | @spicy *
= Ngọt
Xôi xoài | 59 | 🥭🍚🥥 | | *
Trà sữa Thái | 35 | 🧋🍊 | | @sugar @ice`,
  },
  {
    id: 'taco-hem-nho',
    name: 'Taco Hẻm Nhỏ',
    cuisine: 'Món Mexico',
    about: 'Một góc hẻm đầy nhạc và bơ',
    address: '27 Bùi Viện',
    hours: '11-23',
    rating: '4.4 254 1200',
    menu: `
= Taco
Taco bò | 59 | 🌮🥩🌶️ | Hai cái | @spicy *
Taco tôm | 65 | 🌮🦐🥑 | Hai cái | @spicy *
Taco nấm | 49 | 🌮🌰 | Hai cái | @spicy
= Burrito
Burrito gà | 89 | 🌯🍗🫘 | To bằng cánh tay | @spicy *
Khoai nachos phô mai | 79 | 🧀🌽🌶️ | |
= Uống
Chanh muối | 25 | 🍹🧂 | |`,
  },
  {
    id: 'ca-ri-an-do',
    name: 'Cà Ri Nhà Ấn',
    cuisine: 'Món Ấn Độ',
    about: 'Bánh naan nướng trong lò đất',
    address: '17 Lê Thánh Tôn',
    hours: '10-22',
    rating: '4.6 289 1300',
    fields: { deliveryType: 'DELAYED_DELIVERY' },
    menu: `
= Cà ri
Gà bơ | 119 | curry 🍗🧈🌿 | Không cay, béo mịn | *
Cà ri cừu | 149 | dark 🍖🌶️🌿 | | @spicy *
Đậu lăng vàng | 79 | curry 🫘🌿 | Thuần chay | *
Phô mai rau bina | 99 | green 🧀🌿 | | *
= Bánh và cơm
Naan bơ tỏi | 35 | 🫓🧄 | |
Cơm biryani gà | 129 | rice 🍗🌿🧅 | | *
Samosa | 49 | 🥟🥔 | Ba cái |
= Uống
Lassi xoài | 45 | 🥤🥭 | |`,
  },
];
