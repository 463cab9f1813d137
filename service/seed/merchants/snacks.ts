import type { MerchantSketch } from './sketch';

export const snacks: readonly MerchantSketch[] = [
  {
    id: 'che-moi',
    name: 'Chè Mợi',
    cuisine: 'Chè, Tráng miệng',
    about: 'Ngọt vừa như một lời hỏi thăm',
    address: '655 Trần Bạch Đằng',
    hours: '10-23',
    menu: `
= Chè
Chè thập cẩm | 28 | 🍨🫘🥥 | Bảy loại đậu và thạch, nước cốt dừa | *
Chè khúc bạch | 35 | 🍧🌰 | Khúc bạch hạnh nhân, nhãn | *
Chè bưởi | 25 | 🍨🍈 | Cùi bưởi giòn sần sật | *
Chè Thái sầu riêng | 45 | 🍧🍈🥥 | Sầu riêng Ri6 | *
Chè chuối nướng | 28 | 🍌🥥 | Nếp bọc chuối nướng than |
Chè đậu đen | 18 | 🍨🫘 | Đường thốt nốt |
Tàu hũ đá | 18 | 🍮🧊 | Trân châu, nước gừng |
= Kem
Kem bơ | 39 | 🍨🥑 | Bơ xay, kem dừa | *
Kem chuối | 15 | 🍦🍌 | Đậu phộng, dừa nạo |
Kem xôi | 25 | 🍨🍚 | Xôi lá dứa |`,
  },
  {
    id: 'banh-trang-co-chin',
    name: 'Bánh Tráng Cô Chín',
    cuisine: 'Ăn vặt, Bánh tráng',
    about: 'Học trò cả quận đều biết',
    address: '19 Võ Văn Tần',
    hours: '13-22',
    rating: '4.6 1022 9700',
    menu: `
= Bánh tráng
Bánh tráng trộn | 25 | 🥗🥭🌶️ | Xoài, khô bò, trứng cút, rau răm | @spicy *
Bánh tráng nướng | 28 | 🍕🥚🧅 | Trứng, phô mai, ruốc | @spicy *
Bánh tráng cuốn bơ | 22 | 🌯🧈 | | *
Bánh tráng muối nhuyễn | 15 | 🫓🧂 | |
= Chiên nướng
Cá viên chiên | 30 | 🍢🌶️ | Mười xiên thập cẩm | *
Trứng cút lộn xào me | 35 | 🥚🌶️🥜 | | *
Khoai tây lốc xoáy | 25 | 🥔🧀 | |
Bắp xào tép | 25 | 🌽🦐🧈 | Bơ, hành lá | *
= Trái cây lắc
Xoài lắc muối tôm | 25 | 🥭🌶️ | |
Cóc non lắc | 25 | 🍏🌶️ | |
= Uống
Nước ngọt | 12 | 🥤🧊 | |`,
  },
  {
    id: 'banh-xeo-muoi-hien',
    name: 'Bánh Xèo Mười Hiền',
    cuisine: 'Bánh xèo, Món Tây Nam Bộ',
    about: 'Vỏ giòn, mười hai loại rau',
    address: '46 Đinh Tiên Hoàng',
    hours: '10-14 16-22',
    rating: '4.7 830 4900',
    menu: `
= Bánh xèo
Bánh xèo tôm thịt | 75 | 🫓🦐🥓🌿 | To bằng cái chảo | *
Bánh xèo củ hủ dừa | 85 | 🫓🥥🦐 | Ngọt giòn | *
Bánh xèo nấm | 69 | 🫓🌰🌿 | Chay được | *
Bánh khọt Vũng Tàu | 65 | 🧇🦐🌿 | Mười hai cái, tôm tươi | *
= Cuốn
Gỏi cuốn | 35 | 🌯🦐 | Ba cuốn |
Bì cuốn | 30 | 🌯🥓 | |
Cuốn cá lóc nướng trui | 129 | 🐟🌿🥒 | Nguyên con, bánh tráng, mắm me | * heavy
= Nước
Nước thốt nốt | 22 | 🥤🌴 | | @ice`,
  },
  {
    id: 'ga-ran-giac-mo',
    name: 'Gà Rán Giấc Mơ',
    cuisine: 'Gà rán, Burger',
    about: 'Giòn tới miếng cuối cùng',
    address: '27 Trần Não',
    hours: '10-23',
    rating: '4.5 1387 11200',
    fields: { deliveryType: '3P_OWNFLEET' },
    menu: `
= Gà rán
Gà rán truyền thống | 39 | 🍗 | Một miếng | @chicken *
Gà rán ba miếng | 109 | 🍗🍗🍗 | Kèm khoai và bắp cải trộn | @chicken * -15
Cánh gà sốt cay Hàn | 79 | 🍗🌶️🥜 | Sáu cánh | *
Gà popcorn | 49 | 🍗🍿 | |
Xô gà gia đình | 299 | 🍗🍟🥤🌽 | Chín miếng gà, hai khoai, bốn nước | @chicken * heavy
= Burger
Burger gà giòn | 55 | 🍔🍗 | | *
Burger bò phô mai | 69 | 🍔🧀🥓 | | *
= Ăn kèm
Khoai tây chiên | 35 | 🍟 | Size lớn |
Khoai lắc phô mai | 39 | 🍟🧀 | |
Bắp cải trộn | 19 | 🥗🥕 | |
Cơm gà sốt | 49 | rice 🍗🌶️🥒 | |
= Nước
Coca | 15 | 🥤🧊 | Ly 500 ml | @ice
Kem ly | 10 | 🍦 | |`,
  },
  {
    id: 'bun-thit-nuong-chi-tho',
    name: 'Bún Thịt Nướng Chị Thơ',
    cuisine: 'Bún thịt nướng, Món Nam',
    about: 'Thịt nướng sả, nem rán giòn',
    address: '23 Nguyễn Trãi',
    hours: '8-21',
    rating: '4.7 690 5600',
    menu: `
= Bún
Bún thịt nướng | 45 | 🍖🥜🌿🥒 | Mỡ hành, đồ chua | *
Bún thịt nướng chả giò | 52 | 🍖🌯🌿 | | *
Bún bò xào | 52 | 🥩🥜🌿 | Bò xào sả | *
Bún chả giò | 45 | 🌯🥒🌿 | |
Bánh hỏi thịt nướng | 59 | 🍖🧅🌿 | | *
= Gọi thêm
Nem nướng | 40 | 🍢🌿 | Bốn cây |
Chả giò rế | 40 | 🌯🌯 | Năm cuốn |`,
  },
];
