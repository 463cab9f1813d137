import type { MerchantSketch } from './sketch';

/** Merchants that are always in the same state, such as "closing soon". Their regular hours differ, so that this week counts as an exception. */
export const moments: readonly (MerchantSketch & { readonly moment: 'closingSoon' | 'openingSoon' | 'openingLater' | 'paused' })[] = [
  {
    id: 'banh-cuon-sap-dong',
    name: 'Bánh Cuốn Tráng Tay Thanh Trì',
    cuisine: 'Bánh cuốn, Món Bắc',
    about: 'Còn mẻ bột cuối, sắp dọn hàng / The last batter of the day',
    address: '15 Trần Bạch Đằng',
    hours: '6-22',
    moment: 'closingSoon',
    rating: '4.6 344 2300',
    menu: `
= Bánh cuốn / Steamed rice rolls
Bánh cuốn nhân thịt | 45 | leaf sheets dip shallots | Mộc nhĩ, hành phi, chả quế / Pork, wood ear, shallots and cinnamon ham | *
Bánh cuốn trứng | 49 | leaf sheets egg shallots | Trứng lòng đào / With a soft egg inside | *
Bánh cuốn chay | 35 | plate sheets herbs shallots | / Without meat |
Chả quế | 25 | plate ham herbs | / Cinnamon ham |`,
  },
  {
    id: 'goi-cuon-sap-mo',
    name: 'Gỏi Cuốn Cô Hường',
    cuisine: 'Gỏi cuốn, Ăn nhẹ',
    about: 'Đang nhặt rau, sắp mở cửa / Picking herbs, open in a moment',
    address: '31 Nguyễn Cơ Thạch',
    hours: '',
    moment: 'openingSoon',
    rating: '4.7 412 3000',
    menu: `
= Cuốn / Rolls
Gỏi cuốn tôm thịt | 35 | leaf rolls dip | Ba cuốn / Three fresh rolls with shrimp and pork | *
Cuốn diếp | 39 | plate lettuce shrimp dip | / In mustard leaves | *
Phở cuốn | 42 | leaf sheets beef dip | / Beef in sheets of phở | *
Bò bía ngọt | 20 | plate rolls flakes | / Malt candy and coconut in a thin crêpe |`,
  },
  {
    id: 'lau-chieu-muon',
    name: 'Lẩu Cua Chiều Muộn',
    cuisine: 'Lẩu, Cua đồng',
    about: 'Chút nữa bếp mới đỏ lửa / The stove will be lit soon',
    address: '44 Nguyễn Thiện Thành',
    hours: '',
    moment: 'openingLater',
    rating: '4.5 198 800',
    menu: `
= Lẩu / Hot pots
Lẩu cua đồng | 259 | spicy crab tomato greens herbs | Riêu đóng tảng, bắp bò, sụn / Thick field crab, beef shank and gristle | @hotpot * heavy
Lẩu riêu cua bắp bò | 289 | spicy crab beef tomato herbs | / Field crab and beef shank | @hotpot * heavy
Đậu rán | 25 | leaf tofu dip | / Fried tofu |`,
  },
  {
    id: 'kem-tam-nghi',
    name: 'Kem Bơ Nhà Thỏ',
    cuisine: 'Kem, Tráng miệng',
    about: 'Đông quá, quán nghỉ tay một lát / Too many guests: a short rest',
    address: '9 Hoàng Thế Thiện',
    hours: '0-24',
    moment: 'paused',
    rating: '4.8 777 6400',
    menu: `
= Kem / Ice cream
Kem bơ | 35 | board 🍨🥑 | Bơ sáp, kem dừa / Avocado and coconut ice | *
Kem xoài | 35 | board 🍨🥭 | / Mango | *
Kem dâu sữa chua | 39 | board 🍦🍓 | / Strawberry and yoghurt | *
Kem ốc quế | 15 | board 🍦 | / In a cone |`,
  },
];
