import type { MerchantSketch } from './sketch';

export const bread: readonly MerchantSketch[] = [
  {
    id: 'banh-mi-bay-huong',
    name: 'Bánh Mì Bảy Hương',
    cuisine: 'Bánh mì, Ăn sáng',
    about: 'Bánh ra lò mỗi hai tiếng',
    address: '92 Bắc Nam',
    hours: '0-24',
    rating: '4.9 3120 24800',
    menu: `
= Bánh mì
Bánh mì đặc biệt | 35 | 🥖🥓🥒🌶️ | Pa-tê, bơ, thịt nguội, chả lụa, jambon | @bread @spicy *
Bánh mì thịt nướng | 32 | 🥖🍖🌿 | Thịt ướp sả nướng than, nước mắm | @bread @spicy *
Bánh mì xíu mại | 28 | 🥖🧆🍅 | Xíu mại nóng, sốt cà | @bread *
Bánh mì heo quay | 38 | 🥖🥓🌿 | Da giòn rụm | @bread @spicy *
Bánh mì ốp la | 25 | 🥖🥚 | Hai trứng lòng đào | @bread *
Bánh mì cá hộp | 25 | 🥖🐟🧅 | Hoài niệm thời sinh viên | @bread
Bánh mì chay | 22 | 🥖🌰🥕 | Nấm, đậu hũ, nước tương | @bread
Bánh mì không | 6 | 🥖 | Nóng giòn |
= Chảo nóng
Bánh mì chảo bò né | 65 | 🥩🥚🥖 | Bò phi lê, trứng, pa-tê, xíu mại | *
Bánh mì chảo xúc xích | 49 | 🌭🥚🥖 | |
= Uống cùng
Cà phê sữa đá | 20 | ☕🧊 | Phin, sữa đặc | @sugar *
Sữa tươi cà phê | 22 | 🥛☕ | Nhiều sữa, ít cà phê |`,
  },
  {
    id: 'lo-banh-co-mai',
    name: 'Lò Bánh Cô Mai',
    cuisine: 'Bánh ngọt, Bánh Pháp',
    about: 'Bơ Pháp, bột nở chậm qua đêm',
    address: '33 Xuân Thủy',
    hours: '7-20',
    rating: '4.8 476 2900',
    fields: { allowSelfPickup: true, prepareTimeInMinutes: 10 },
    menu: `
= Bánh nướng
Croissant bơ | 42 | 🥐 | Hai mươi bảy lớp | *
Pain au chocolat | 48 | 🥐🍫 | Sô-cô-la 60 % | *
Croissant trứng muối | 55 | 🥐🥚 | Nhân chảy | * -20
Bánh mì sourdough | 85 | 🍞 | Ổ 600 g, men tự nuôi |
Bánh mì bơ tỏi phô mai | 59 | 🥖🧄🧀 | | *
= Bánh kem
Bánh kem dâu | 65 | 🍰🍓 | Một lát | *
Tiramisu | 69 | 🍰☕ | Có chút rượu rhum | adult
Tart chanh | 55 | 🥧🍋 | Chua thanh |
Bánh sinh nhật 16 cm | 390 | 🎂🍓 | Đặt trước hai tiếng, viết chữ miễn phí | heavy max2
= Cà phê
Latte | 55 | ☕🥛 | | @milk @ice
Trà bá tước | 45 | 🫖🍋 | |`,
  },
  {
    id: 'banh-bao-ong-ba',
    name: 'Bánh Bao Ông Ba',
    cuisine: 'Bánh bao, Dimsum',
    about: 'Xửng hấp nóng từ bốn giờ sáng',
    address: '88 Hồng Bàng',
    hours: '5-22',
    rating: '4.5 388 2400',
    menu: `
= Bánh bao
Bánh bao thịt hai trứng | 28 | 🥟🥚 | Thịt bằm, nấm mèo, trứng muối và trứng cút | *
Bánh bao xá xíu | 25 | 🥟🥓 | Da nở hoa | *
Bánh bao kim sa | 22 | 🥟🧈 | Trứng muối chảy, ăn liền cho nóng | *
Bánh bao chay | 18 | 🥟🌰 | |
= Dimsum
Há cảo tôm | 59 | 🥟🦐 | Bốn viên | *
Xíu mại trứng cá | 55 | 🧆🦐 | |
Chân gà hấp tàu xì | 52 | 🍗🌶️ | |
Cuốn tàu hũ ky | 49 | 🌯🦐 | |`,
  },
  {
    id: 'banh-mi-que-da-nang',
    name: 'Bánh Mì Que Hàn',
    cuisine: 'Bánh mì, Ăn vặt',
    about: 'Que nhỏ, cay lớn',
    address: '5 Hồ Tùng Mậu',
    hours: '7-22',
    rating: '4.4 615 7100',
    menu: `
= Bánh mì que
Que pa-tê chà bông | 15 | 🥖🌶️ | Pa-tê Hải Phòng, tương ớt chưng | @spicy *
Que bò khô | 18 | 🥖🥩🌶️ | | @spicy *
Que phô mai | 18 | 🥖🧀 | Kéo sợi | *
Combo năm que | 69 | 🥖🥖🌶️ | Tự chọn vị, ghi chú giúp quán | * -10
= Uống
Trà tắc khổng lồ | 15 | 🍹🍊 | Một lít | @sugar @ice`,
  },
];
