import type { MerchantSketch } from './sketch';

export const noodles: readonly MerchantSketch[] = [
  {
    id: 'pho-hai-ba',
    name: 'Phở Hai Bà',
    cuisine: 'Phở, Món Bắc',
    about: 'Nước dùng ninh mười hai giờ',
    address: '146 Bắc Nam',
    hours: '0-24',
    rating: '4.8 1264 8200',
    coupon: 'HAIBA20 20 99',
    menu: `
= Phở nước
Phở tái | 65 | clear 🥩🌿🧅 | Bò tươi thái mỏng, chín tới ngay trong tô | @bowl @pho * film:pho broth
Phở nạm gầu | 69 | clear 🥩🧅🌶️ | Nạm mềm, gầu giòn béo, hành trần | @bowl @pho *
Phở tái nạm gầu gân | 85 | clear 🥩🍖🌿🥚 | Tô đặc biệt đủ bốn phần thịt, kèm trứng chần | @bowl @pair @pho * broth
Phở bò viên | 62 | clear 🧆🌿🧅 | Bò viên quết tay, dai và thơm tiêu | @bowl @pho *
Phở đuôi bò | 95 | clear 🍖🥕🌿 | Đuôi bò hầm rục, mỗi ngày chỉ bốn mươi tô | @bowl @pho * max3
Phở gà ta | 68 | clear 🍗🥚🌿 | Gà ta thả vườn, da vàng giòn, lá chanh thái chỉ | @bowl @pho *
= Phở khô và xào
Phở xào bò | 79 | 🥩🥬🧅 | Bánh phở áp chảo cháy cạnh, bò xào cải ngọt | *
Phở trộn gà xé | 72 | 🍗🥜🌿 | Gà xé, đậu phộng rang, nước tương chua ngọt | stock
Phở cuốn thịt bò | 59 | 🌯🥩🌿 | Sáu cuốn, kèm nước mắm tỏi ớt | * -20
= Ăn kèm
Quẩy giòn | 12 | 🥖 | Hai cái, chiên lại trước khi giao |
Tiết hột gà | 15 | 🥚🌿 | Chỉ có buổi sáng | out
Trứng chần | 10 | 🥚🧅 | Trứng gà ta trong chén nước dùng hành |
Chén nước béo hành trần | 10 | clear 🧅🌿 | Cho người sành ăn | off
= Nước
Trà đá | 5 | 🥤🧊 | Trà lá, không đường |
Nước sấu đá | 25 | 🥤🍈 | Sấu ngâm Hà Nội, chua thanh | *
Bia hơi | 20 | 🍺 | Ly 330 ml | adult
=
Khăn lạnh | 2 | 🧊 | |`,
  },
  {
    id: 'bun-bo-o-xuan',
    name: 'Bún Bò Huế O Xuân',
    cuisine: 'Bún bò Huế, Món Huế',
    about: 'Cay nồng như ở bến Đông Ba',
    address: '21 Hoàng Thế Thiện',
    hours: '6-21',
    rating: '4.7 938 6100',
    menu: `
= Bún bò
Bún bò Huế đặc biệt | 75 | red 🍖🥩🌶️🌿 | Giò heo, bắp bò, chả cua, huyết và gân | @bowl @spicy *
Bún bò bắp | 62 | red 🥩🌶️🌿 | Bắp bò hoa thái lát, nước dùng mắm ruốc | @bowl @spicy *
Bún giò heo | 60 | red 🍖🧅🌿 | Khoanh giò hầm mềm, da vẫn dai | @bowl @spicy
Bún chả cua | 58 | red 🦀🌶️🌿 | Chả cua viên tay, ngọt thịt | @bowl @spicy *
Bún bò chay | 52 | red 🌰🥕🌿 | Nấm rơm, tàu hũ ky, sa tế chay | @bowl @spicy
= Bánh Huế
Bánh bèo chén | 45 | 🫓🦐🧅 | Mười chén, tôm cháy và tóp mỡ | *
Bánh nậm | 40 | 🫔🦐 | Sáu chiếc gói lá chuối, nhân tôm thịt |
Bánh bột lọc | 45 | 🥟🦐🌶️ | Mười chiếc, bột trong, nhân tôm rim | *
Bánh ram ít | 48 | 🍡🍘 | Bánh dẻo trên bánh giòn |
= Tráng miệng
Chè bột lọc heo quay | 25 | 🍧🥓 | Món lạ của Huế, ngọt mà mặn |
Trà cung đình | 22 | 🍵🌿 | Mười sáu vị, uống nóng hay đá đều ngon | @ice`,
  },
  {
    id: 'hu-tieu-di-xuan',
    name: 'Hủ Tiếu Dì Xuân',
    cuisine: 'Hủ tiếu, Mì',
    about: 'Nước sốt gia truyền, tôm tươi',
    address: '62 Tôn Thất Đạm',
    hours: '6-14',
    rating: '4.6 702 3900',
    fields: { minOrderPrice: 50_000 },
    menu: `
= Hủ tiếu
Hủ tiếu Nam Vang | 78 | clear 🦐🥚🥬 | Tôm, thịt bằm, gan, trứng cút và hẹ | @bowl @dry *
Hủ tiếu hải sản | 85 | clear 🦑🦐🥬 | Mực, tôm, cá viên | @bowl @dry *
Hủ tiếu sườn | 70 | clear 🍖🥬🧅 | Sườn non hầm củ cải | @bowl @dry
Mì hoành thánh | 68 | clear 🥟🥬🧅 | Hoành thánh gói tôm thịt, mì trứng tự cán | @bowl @dry *
Hủ tiếu mì hai vắt | 82 | clear 🦐🍖🥚 | Cho ngày đói | @bowl @dry
= Ăn thêm
Há cảo | 45 | 🥟🦐 | Sáu viên hấp nóng |
Xíu mại sốt cà | 40 | 🧆🍅 | Hai viên lớn, chấm bánh mì thì hết ý |
Giò cháo quẩy | 10 | 🥖 | Một đôi |
= Nước
Sâm bí đao | 18 | 🥤🥒 | Nấu với la hán quả |
Sữa đậu nành | 18 | 🥛🫘 | Nấu mỗi sáng, ít đường | @ice`,
  },
  {
    id: 'bun-cha-ngo-than',
    name: 'Bún Chả Ngõ Than',
    cuisine: 'Bún chả, Món Bắc',
    about: 'Chả nướng thơm lừng cả ngõ',
    address: '14 Thái Văn Lung',
    hours: '9-21',
    rating: '4.7 1120 7300',
    coupon: 'NGOTHAN15 15 120',
    menu: `
= Bún chả
Bún chả Hà Nội | 69 | 🍖🥬🌿 | Chả viên và chả miếng nướng than, bún rối, rau sống | @nem *
Bún chả que tre | 75 | 🍢🥬🌶️ | Thịt kẹp que tre tươi, nướng hai lửa | @nem *
Bún nem cua bể | 79 | 🌯🦀🥬 | Nem vuông nhân cua bể, rán giòn | *
Suất hai người | 149 | 🍖🌯🥬🌿 | Hai phần bún chả, hai nem cua bể, hai trà đá | * -10
= Gọi thêm
Nem rán | 45 | 🌯🌿 | Năm chiếc nhân thịt, mộc nhĩ, miến |
Đĩa chả nướng | 55 | 🍖🍖 | Thêm một đĩa cho đã |
Bún thêm | 8 | 🍚 | Bún rối cắt con |
= Nước
Nước mơ ngâm | 28 | 🥤🍑 | Mơ chùa Hương ngâm đường phèn |
Trà chanh | 20 | 🍹🍋 | Chanh tươi, trà mạn | @sugar @ice`,
  },
  {
    id: 'bun-dau-ngo-gio',
    name: 'Bún Đậu Ngõ Gió',
    cuisine: 'Bún đậu mắm tôm, Món Bắc',
    about: 'Đậu rán giòn, mắm tôm sủi bọt',
    address: '55 Xóm Chiếu',
    hours: '10-22',
    rating: '4.6 1543 9800',
    menu: `
= Mẹt bún đậu
Bún đậu mắm tôm đầy đủ | 69 | 🧈🥒🍖🌿 | Đậu rán, chả cốm, thịt chân giò, nem và dồi | @sauce *
Bún đậu chả cốm | 49 | 🧈🥒🌿 | Đậu mơ và chả cốm làng Vòng | @sauce *
Bún đậu truyền thống | 39 | 🧈🌿 | Bún lá, đậu rán và rau thơm | @sauce
Mẹt ba người ăn | 199 | 🧈🍖🥒🌶️ | Gấp ba niềm vui, thêm lòng rán | @sauce * heavy
= Gọi thêm
Chả cốm | 35 | 🧆🌿 | Ba miếng, dẻo thơm mùi cốm non |
Dồi sụn nướng | 45 | 🌭🌿 | Dồi trường nhồi sụn, nướng than | *
Lòng rán giòn | 49 | 🥓🌶️ | Khìa rồi rán |
Nem chua rán | 45 | 🍢🌶️ | Sáu que, kèm tương ớt |
= Nước
Trà tắc | 15 | 🍹🍊 | Tắc tươi, trà đen | @sugar @ice
Nước sấu | 22 | 🥤🍈 | Sấu ngâm gừng |`,
  },
  {
    id: 'pho-ba-mien',
    name: 'Phở Ba Miền',
    cuisine: 'Phở, Bún bò Huế, Hủ tiếu',
    about: 'Ba miền một bếp, khỏi chọn',
    address: '17 Trần Não',
    hours: '6-22',
    rating: '4.3 318 1500',
    // No sections: the menu goes by the names that the dishes bring, two of which differ in letter case alone.
    fields: { isPartner: false, sections: [], dishesSectionOrder: ['món nước', 'Nước uống'] },
    menu: `
= Món Nước
Phở bò tái | 55 | clear 🥩🌿 | Kiểu Nam, giá và rau quế ăn kèm | @bowl
Phở gà | 55 | clear 🍗🌿 | Gà xé, hành phi | @bowl
= Nước uống
Trà đá | 3 | 🥤🧊 | |
Nước ngọt | 15 | 🥤🧊 | Lon 320 ml |
= MÓN NƯỚC
Bún bò Huế | 55 | red 🍖🌶️ | Không quá cay | @bowl @spicy
Hủ tiếu Mỹ Tho | 55 | clear 🦐🥬 | Sợi dai, nước trong | @bowl
=
Khăn lạnh | 2 | 🧊 | |`,
  },
  {
    id: 'bun-rieu-co-sau',
    name: 'Bún Riêu Cô Sáu Gánh',
    cuisine: 'Bún riêu, Bún mắm',
    about: 'Ba mươi năm một gánh riêu cua',
    address: '31 Đoàn Văn Bơ',
    hours: '13-21',
    rating: '4.8 864 4700',
    menu: `
= Bún
Bún riêu cua đồng | 49 | red 🦀🍅🌿 | Riêu đặc, đậu hũ chiên, huyết và chả | @bowl *
Bún riêu ốc | 55 | red 🐌🍅🌿 | Ốc bươu giòn, giấm bỗng | @bowl *
Bún mắm miền Tây | 65 | dark 🦐🐟🍆🌿 | Mắm cá linh, tôm, mực, heo quay, cà tím | @bowl *
Bún thái hải sản | 69 | red 🦑🦐🌶️ | Chua cay kiểu Thái | @bowl @spicy
= Ăn chơi
Gỏi cuốn tôm thịt | 30 | 🌯🦐🌿 | Ba cuốn, tương đậu phộng | *
Bò bía | 25 | 🌯🥕🥚 | Bốn cuốn, lạp xưởng và củ sắn |
= Nước
Rau má đậu xanh | 20 | 🥤🌿 | Xay tại chỗ | @sugar
Nước mía | 15 | 🥤🎋 | Ép với tắc | @ice`,
  },
  {
    id: 'mi-quang-ba-lua',
    name: 'Mì Quảng Bà Lụa',
    cuisine: 'Mì Quảng, Món Trung',
    about: 'Mì nghệ tráng tay, nhưn đậm',
    address: '44 Lương Định Của',
    hours: '6-21',
    rating: '4.5 421 2100',
    menu: `
= Mì Quảng
Mì Quảng gà | 55 | curry 🍗🥜🌿 | Gà ta ướp nghệ, đậu phộng, bánh tráng mè | @spicy *
Mì Quảng tôm thịt | 59 | curry 🦐🥓🌿 | Tôm đất, thịt ba rọi | @spicy *
Mì Quảng ếch | 69 | curry 🍗🌶️🌿 | Ếch đồng um sả ớt | @spicy *
Mì Quảng bò | 62 | curry 🥩🥜🌿 | Bò bắp kho mềm | @spicy
= Món Đà Nẵng
Bánh tráng cuốn thịt heo | 89 | 🌯🥓🥒 | Heo hai đầu da, mắm nêm | *
Bún chả cá | 52 | clear 🐟🍍🌿 | Chả cá thu, bí đỏ, thơm |
Bánh xèo tôm nhảy | 60 | 🫓🦐🌿 | Ba cái nhỏ, cuốn bánh tráng | -15
= Nước
Chè chuối nướng | 25 | 🍌🥥 | Nước cốt dừa |
Trà gừng | 15 | 🍵🫚 | Nóng ấm bụng |`,
  },
];
