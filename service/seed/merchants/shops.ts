import type { MerchantSketch } from './sketch';

const furtherPlaces = {
  mart: [
    ['thao-dien', 'Thảo Điền', '12 Quốc Hương', '4.7 1920 14000'],
    ['ben-thanh', 'Bến Thành', '80 Lê Lợi', '4.6 2210 17500'],
  ],
  kitchen: [
    ['ben-nghe', 'Bến Nghé', '20 Hàm Nghi', '4.5 940 7300'],
    ['thao-dien', 'Thảo Điền', '30 Xuân Thủy', '4.7 610 4800'],
  ],
} as const;

/** The service's own mart and kitchen. */
export const shops: readonly MerchantSketch[] = [
  {
    id: 'zorbin-mart-thu-thiem',
    name: 'ZORBIN Mart Thủ Thiêm',
    cuisine: 'Siêu thị, Hàng tươi',
    about: 'Mọi thứ vừa hết trong bếp',
    address: '30 Bùi Thiện Ngộ',
    hours: '0-24',
    rating: '4.8 3480 26000',
    fields: { type: 'ZRM', storeType: 'MART', itemCountLimitPerOrder: 50, metadata: { layoutType: 'TYPE_2' } },
    menu: `
= Rau củ | 🥬
Rau muống | 12 | 🥬 | Bó 500 g, VietGAP | *
Cải ngọt | 14 | 🥬🥬 | Bó 500 g |
Xà lách thủy canh | 22 | 🥬🥗 | 250 g | *
Bông cải xanh | 28 | 🥦 | Một cái, 400 g |
Cà chua | 18 | 🍅 | 500 g |
Dưa leo | 15 | 🥒 | 500 g |
Cà rốt Đà Lạt | 16 | 🥕 | 500 g | -15
Khoai tây | 20 | 🥔 | 500 g |
Khoai lang mật | 25 | 🍠 | 1 kg |
Bắp Mỹ | 18 | 🌽 | Hai trái |
Cà tím | 14 | 🍆 | 500 g |
Ớt chuông | 32 | 🫑 | 300 g |
Nấm đùi gà | 27 | 🌰 | 200 g |
Hành tây | 12 | 🧅 | 500 g |
Tỏi Lý Sơn | 35 | 🧄 | 200 g |
Gừng | 10 | 🫚 | 200 g |
Ớt hiểm | 8 | 🌶️ | 50 g |
Hành lá | 5 | 🌿 | Một bó |
Rau thơm các loại | 8 | 🌿🌿 | Húng, quế, tía tô |
Chanh không hạt | 12 | 🍋 | 300 g |
Đậu cô ve | 16 | 🫛 | 300 g |
Bơ sáp | 45 | 🥑 | 1 kg | -10
Đậu hũ | 8 | 🧈 | Hai miếng |
Dừa nạo | 15 | 🥥 | 200 g |
= Trái cây | 🍎
Táo Envy | 89 | 🍎 | 1 kg | *
Táo xanh | 65 | 🍏 | 1 kg |
Lê Nam Phi | 69 | 🍐 | 1 kg |
Cam sành | 38 | 🍊 | 1 kg | *
Chuối già | 22 | 🍌 | Một nải nhỏ |
Xoài cát Hòa Lộc | 75 | 🥭 | 1 kg | * -10
Dưa hấu | 45 | 🍉 | Một trái, 2,5 kg | heavy
Dưa lưới | 69 | 🍈 | Một trái |
Nho đen không hạt | 95 | 🍇 | 500 g |
Dâu tây Đà Lạt | 89 | 🍓 | 500 g | *
Cherry Mỹ | 189 | 🍒 | 500 g |
Đào lông | 79 | 🍑 | 500 g |
Thơm gọt sẵn | 25 | 🍍 | Một trái |
Kiwi vàng | 99 | 🥝 | Sáu trái |
Việt quất | 85 | 🫐 | 125 g |
Dừa xiêm | 18 | 🥥🧊 | Một trái |
Chanh vàng | 59 | 🍋🍋 | 500 g |
Ô liu muối | 79 | 🫒 | Hũ 300 g |
Hạt dẻ | 65 | 🌰 | 250 g |
Đậu phộng rang | 28 | 🥜 | 250 g |
Trái cây cắt sẵn | 39 | 🍉🥭🍇 | Hộp 400 g | *
Ổi nữ hoàng | 25 | 🍏🍏 | 1 kg |
Mận An Phước | 45 | 🍎🍎 | 1 kg |
Thanh long ruột đỏ | 35 | 🍓🍈 | 1 kg |
Bưởi da xanh | 59 | 🍈🍈 | Một trái |
= Thịt cá trứng | 🥩
Ba rọi heo | 79 | 🥓 | 500 g |
Thăn bò | 149 | 🥩 | 500 g | *
Ức gà phi lê | 49 | 🍗 | 500 g |
Cá hồi cắt khúc | 139 | 🍣 | 250 g |
Tôm thẻ | 99 | 🦐 | 500 g |
Mực ống | 119 | 🦑 | 500 g |
Trứng gà | 32 | 🥚 | Hộp mười quả | * -10
= Sữa và đồ uống | 🥛
Sữa tươi | 36 | 🥛 | 1 lít, thanh trùng | *
Sữa đậu nành | 22 | 🥛🫘 | 1 lít |
Sữa chua | 28 | 🍦 | Lốc bốn hũ | -15
Nước suối | 45 | 🥤🧊 | Lốc sáu chai 1,5 lít | heavy
Nước cam ép | 42 | 🧃🍊 | 1 lít |
Cà phê hòa tan | 59 | ☕ | Hai mươi gói |
Bia lon | 399 | 🍺🍺 | Thùng hai mươi bốn lon | adult heavy
= Đồ khô | 🍝
Mì gói | 28 | 🍝 | Lốc năm gói tôm chua cay | *
Gạo ST25 | 185 | 🍚 | Túi 5 kg | heavy
Phở khô | 25 | 🍝🌿 | 400 g |
Nước mắm nhỉ | 65 | 🫙 | 500 ml |
Mật ong rừng | 129 | 🍯 | 500 ml |
Muối hột | 6 | 🧂 | 500 g |
Sô-cô-la đen | 55 | 🍫 | 100 g | -20
= Nhà cửa | 🧼
Giấy vệ sinh | 75 | 🧻 | Lốc mười cuộn | * heavy
Nước rửa chén | 39 | 🧴 | 750 ml |
Xà bông cục | 18 | 🧼 | Ba cục |
Miếng rửa chén | 12 | 🧽 | Ba miếng |`,
  },
  {
    id: 'zorbin-kitchen-sala',
    name: 'ZORBIN Kitchen Sala',
    cuisine: 'Bếp trung tâm, Cơm',
    about: 'Món ba miền trong một đơn',
    address: '16 Hoàng Thế Thiện',
    hours: '0-24',
    rating: '4.6 1208 9900',
    fields: { type: 'ZRK', storeType: 'KITCHEN', itemCountLimitPerOrder: 20, allowSelfPickup: true, prepareTimeInMinutes: 15 },
    menu: `
= Bếp cơm | 🍚
Cơm gà xối mỡ | 49 | rice 🍗🍅🥒 | Da giòn, cơm chiên tỏi | @rice *
Cơm gà luộc | 45 | rice 🍗🌿🥒 | | @rice
Cơm sườn nướng | 49 | rice 🍖🥚 | | @rice *
Cơm cá chiên | 45 | rice 🐟🍅 | | @rice -10
= Bếp mì | 🍝
Mì xào bò | 55 | 🍝🥩🥬 | Cải ngọt, hành tây | @spicy *
Mì xào hải sản | 62 | 🍝🦐🦑 | | @spicy * -10
Miến xào cua | 85 | 🍝🦀 | | *
= Bếp cuốn | 🌯
Mâm cả nhà tự chọn mỗi bếp một món cho bữa tối cuối tuần | 289 | 🌯🍗🥗🧋 | Tô phở, đĩa cơm, ổ bánh mì, nem cuốn, salad và ly trà sữa: mười hai câu hỏi, một bữa no | @bowl @pho @spicy @rice @bread @nem @sauce @dressing @cup @sugar @ice @topping heavy
Gỏi cuốn | 30 | 🌯🦐🌿 | Ba cuốn | *
Chả giò | 39 | 🌯🌯 | Năm cuốn | -15
= Bếp xanh | 🥗
Salad trứng | 45 | 🥗🥚 | | @dressing *
Salad gà áp chảo | 59 | 🥗🍗 | | @dressing -20
= Bếp nước | 🧋
Trà sữa nhà làm | 32 | 🧋 | | @cup @sugar @ice @topping *
Cà phê sữa đá | 25 | ☕🧊 | | @sugar
Nước cam | 32 | 🥤🍊 | | @ice`,
  },
];

/** Further branches of the mart and the kitchen, with the same products. */
export const furtherShops = shops.flatMap((shop): readonly MerchantSketch[] => {
  const kind = shop.fields?.type === 'ZRM' ? 'mart' : 'kitchen';
  return furtherPlaces[kind].map(([id, place, address, rating]) => ({
    ...shop,
    id: `zorbin-${kind}-${id}`,
    name: `ZORBIN ${kind === 'mart' ? 'Mart' : 'Kitchen'} ${place}`,
    address,
    rating,
  }));
});

/** A brand with forty-five branches, which share one menu. */
export const brand: Omit<MerchantSketch, 'address'> = {
  id: 'ca-phe-san-ga',
  name: 'Cà Phê Sân Ga',
  cuisine: 'Cà phê, Trà',
  about: 'Ga nào cũng có ghế cạnh cửa sổ',
  hours: '6-23',
  rating: '4.5 5230 61000',
  fields: { allowSelfPickup: true, prepareTimeInMinutes: 8 },
  menu: `
= Cà phê
Phin sữa đá | 35 | ☕🧊 | Robusta Buôn Mê, sữa đặc | @cup @sugar @ice *
Bạc xỉu | 39 | 🥛☕ | | @cup @sugar @ice *
Americano | 39 | ☕ | | @cup @ice *
Latte hạt dẻ | 59 | ☕🌰 | | @cup @milk @ice *
= Trà
Trà sen vàng | 49 | 🍹🌰 | Hạt sen, kem sữa | @cup @sugar @ice *
Trà thạch đào | 49 | 🍹🍑 | | @cup @sugar @ice *
= Đá xay
Đá xay sô-cô-la | 62 | 🥤🍫 | Kem tươi | @cup *
Đá xay matcha | 65 | 🥤🌿 | | @cup
= Bánh
Bánh mì que | 19 | 🥖🌶️ | | *
Bánh chuối | 32 | 🍰🍌 | |
Bánh mousse đào | 45 | 🍰🍑 | | -10`,
};

export const branchAddresses =
  '2 Hoàng Thế Thiện, 90 Trần Não, 45 Lương Định Của, 8 Nguyễn Huệ, 24 Lê Lợi, 36 Hai Bà Trưng, 60 Pasteur, 12 Hàm Nghi, 30 Lê Duẩn, 42 Lý Tự Trọng, 70 Lê Thánh Tôn, 18 Nguyễn Du, 120 Nguyễn Thị Minh Khai, 95 Trần Hưng Đạo, 77 Nguyễn Trãi, 10 Phạm Ngũ Lão, 28 Nguyễn Thái Học, 150 Võ Văn Kiệt, 33 Nguyễn Bỉnh Khiêm, 21 Mạc Đĩnh Chi, 15 Phạm Ngọc Thạch, 110 Cách Mạng Tháng Tám, 200 Điện Biên Phủ, 64 Võ Văn Tần, 52 Nguyễn Đình Chiểu, 88 Lê Văn Sỹ, 40 Cao Thắng, 22 Nguyễn Tất Thành, 39 Khánh Hội, 14 Bến Vân Đồn, 26 Quốc Hương, 48 Xuân Thủy, 80 Nguyễn Duy Trinh, 130 Nguyễn Hữu Cảnh, 99 Xô Viết Nghệ Tĩnh, 35 Bạch Đằng, 58 Phan Đăng Lưu, 66 Phan Đình Phùng, 220 Phạm Văn Đồng, 310 Nguyễn Văn Linh, 140 Huỳnh Tấn Phát, 75 Nguyễn Thị Thập, 100 Cộng Hòa, 85 Lý Thường Kiệt, 160 Kha Vạn Cân'.split(
    ', ',
  );
