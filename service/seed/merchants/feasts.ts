import type { MerchantSketch } from './sketch';

/** Hot pots, seafood and grills. */
export const feasts: readonly MerchantSketch[] = [
  {
    id: 'oc-dem-vinh-khanh',
    name: 'Ốc Đêm Bà Cô',
    cuisine: 'Ốc, Hải sản',
    about: 'Bốn chục món ốc, muối ớt xanh',
    address: '35 Hoàng Diệu',
    hours: '15-2',
    rating: '4.6 1765 10300',
    menu: `
= Ốc
Ốc hương rang muối ớt | 129 | 🐚🌶️🌿 | Hai trăm gram, vỏ bám muối | *
Ốc len xào dừa | 79 | milk 🐚🥥 | Hút một hơi là hết | *
Ốc móng tay xào rau muống | 89 | 🐚🥬🧄 | | *
Ốc mỡ xào me | 85 | 🐌🌶️🥜 | | *
Ốc bươu nướng tiêu xanh | 75 | 🐌🌿 | |
= Sò và nghêu
Sò điệp nướng mỡ hành | 99 | 🦪🧅🥜 | Mười con | *
Sò lông nướng | 85 | 🦪🧅 | |
Nghêu hấp Thái | 69 | red 🐚🌶️🌿🍋 | Chua cay, nước húp tận đáy | *
Hàu nướng phô mai | 95 | 🦪🧀 | Sáu con |
= Cua ghẹ
Ghẹ hấp bia | 189 | 🦀🍺 | Ghẹ xanh, nửa ký | heavy
Càng ghẹ rang muối | 159 | 🦀🧂🌶️ | |
= Uống
Bia lon ướp lạnh | 22 | 🍺🧊 | | adult
Nước suối | 10 | 🥤🧊 | |`,
  },
  {
    id: 'lau-nha-minh',
    name: 'Lẩu Nhà Mình',
    cuisine: 'Lẩu, Món nhóm',
    about: 'Giao cả nồi lẫn bếp tới nhà',
    address: '29 Mai Chí Thọ',
    hours: '10-23',
    rating: '4.7 604 2800',
    coupon: 'NHAMINH40 40 350',
    fields: { minOrderPrice: 150_000, itemCountLimitPerOrder: 20 },
    menu: `
= Lẩu cho hai người
Lẩu thái hải sản | 249 | red 🦐🦑🍅🌶️ | Tôm, mực, nghêu, cá viên | @hotpot @spicy * heavy
Lẩu gà lá é | 239 | green 🍗🌰🌿🌶️ | Gà ta Phú Yên, lá é cay nhẹ | @hotpot * heavy
Lẩu bò nhúng giấm | 259 | clear 🥩🍍🧅🌿 | Bò tơ, bánh tráng và mắm nêm | @hotpot * heavy
Lẩu mắm | 269 | dark 🐟🦐🍆🌿 | Mắm cá linh cá sặc, hai chục loại rau | @hotpot * heavy
Lẩu nấm chay | 199 | clear 🌰🌽🥕🥬 | Bảy loại nấm | @hotpot heavy
= Nhúng thêm
Ba chỉ bò Mỹ | 89 | 🥩🥩 | 200 g |
Viên thả lẩu | 59 | 🧆🍥 | |
Rau nấm tổng hợp | 49 | 🥬🌰🌽 | |
Mì trứng | 10 | 🍝 | |
= Nướng
Ba rọi nướng muối ớt | 99 | 🥓🌶️ | |
Tôm nướng | 159 | 🦐🌶️ | Tám con |
= Uống
Trà đào một lít | 79 | 🍹🍑 | Cho cả bàn |`,
  },
  {
    id: 'de-nui-sau-lang',
    name: 'Dê Núi Sáu Làng',
    cuisine: 'Món dê, Nướng',
    about: 'Dê Ninh Thuận nướng ngói',
    address: '61 Ung Văn Khiêm',
    hours: '11-22 -1',
    rating: '4.4 212 900',
    menu: `
= Dê
Dê nướng chao | 169 | 🍖🧈🌿 | | *
Vú dê nướng | 149 | 🥓🌿 | |
Cà ri dê bánh mì | 99 | curry 🍖🥔🥖 | Nước cốt dừa | *
Lẩu dê | 289 | dark 🍖🌰🌿 | Thuốc bắc, khoai môn | @hotpot * heavy
Dê tái chanh | 139 | 🥗🍋🌶️ | |`,
  },
  {
    id: 'vit-quay-hoa-ky',
    name: 'Vịt Quay Hồng Ký',
    cuisine: 'Món Hoa, Vịt quay',
    about: 'Da vịt giòn, bánh bao chiên',
    address: '19 Trần Hưng Đạo',
    hours: '8-20',
    rating: '4.6 433 2200',
    menu: `
= Quay
Vịt quay nửa con | 189 | 🍗🌿 | Chặt sẵn, kèm bánh hỏi | *
Heo quay | 95 | 🥓🥒 | 300 g, da nổ đều | *
Xá xíu | 85 | 🍖🍯 | 300 g | *
Cơm vịt quay | 65 | rice 🍗🥬🥒 | | *
Cơm xá xíu heo quay | 62 | rice 🍖🥓🥬 | |
Mì vịt tiềm | 85 | dark 🍗🌰🥬 | Thuốc bắc, đùi góc tư | *`,
  },
  {
    id: 'nuong-ngoi-lua-hong',
    name: 'Nướng Ngói Lửa Hồng',
    cuisine: 'Nướng, Món nhậu',
    about: 'Thịt ngon nướng trên than hồng',
    address: '40 Nguyễn Gia Trí',
    hours: '16-24',
    rating: '4.5 377 1900',
    menu: `
= Nướng
Bò nướng ngói | 139 | 🥩🧅🌿 | Tự nướng, giao kèm ngói nóng | *
Heo mọi nướng | 129 | 🥓🌶️ | | *
Gà nướng cơm lam | 189 | 🍗🎋🌶️ | Nửa con, muối é | * heavy
Bạch tuộc nướng sa tế | 119 | 🐙🌶️ | | *
Nấm đùi gà nướng | 59 | 🌰🧈 | |
= Xiên que
Xiên thịt heo | 15 | 🍢 | Một xiên |
Xiên bò lá lốt | 18 | 🍢🌿 | Một xiên | *
= Uống
Bia tươi | 25 | 🍻 | | adult
Soda chanh | 25 | 🍹🍋 | |`,
  },
];
