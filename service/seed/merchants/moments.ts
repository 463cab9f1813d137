import type { MerchantSketch } from './sketch';

/** Merchants that are always in the same state, such as "closing soon", at any time of the day. Their regular hours differ, so that this week counts as an exception. */
export const moments: readonly (MerchantSketch & { readonly moment: 'closingSoon' | 'openingSoon' | 'openingLater' | 'paused' })[] = [
  {
    id: 'banh-cuon-sap-dong',
    name: 'Bánh Cuốn Tráng Tay Thanh Trì',
    cuisine: 'Bánh cuốn, Món Bắc',
    about: 'Còn mẻ bột cuối, sắp dọn hàng',
    address: '15 Trần Bạch Đằng',
    hours: '6-22',
    moment: 'closingSoon',
    rating: '4.6 344 2300',
    menu: `
= Bánh cuốn
Bánh cuốn nhân thịt | 45 | 🫔🥓🧅 | Mộc nhĩ, hành phi, chả quế | *
Bánh cuốn trứng | 49 | 🫔🥚 | Trứng lòng đào | *
Bánh cuốn chay | 35 | 🫔🧅 | |
Chả quế | 25 | 🍥 | |`,
  },
  {
    id: 'goi-cuon-sap-mo',
    name: 'Gỏi Cuốn Cô Hường',
    cuisine: 'Gỏi cuốn, Ăn nhẹ',
    about: 'Đang nhặt rau, sắp mở cửa',
    address: '31 Nguyễn Cơ Thạch',
    hours: '',
    moment: 'openingSoon',
    rating: '4.7 412 3000',
    menu: `
= Cuốn
Gỏi cuốn tôm thịt | 35 | 🌯🦐🌿 | Ba cuốn | *
Cuốn diếp | 39 | 🌯🥬🦐 | | *
Phở cuốn | 42 | 🌯🥩 | | *
Bò bía ngọt | 20 | 🌯🥥 | |`,
  },
  {
    id: 'lau-chieu-muon',
    name: 'Lẩu Cua Chiều Muộn',
    cuisine: 'Lẩu, Cua đồng',
    about: 'Chút nữa bếp mới đỏ lửa',
    address: '44 Nguyễn Thiện Thành',
    hours: '',
    moment: 'openingLater',
    rating: '4.5 198 800',
    menu: `
= Lẩu
Lẩu cua đồng | 259 | red 🦀🍅🌿🥬 | Riêu đóng tảng, bắp bò, sụn | @hotpot * heavy
Lẩu riêu cua bắp bò | 289 | red 🦀🥩🍅 | | @hotpot * heavy
Đậu rán | 25 | 🧈🌿 | |`,
  },
  {
    id: 'kem-tam-nghi',
    name: 'Kem Bơ Nhà Thỏ',
    cuisine: 'Kem, Tráng miệng',
    about: 'Đông quá, quán nghỉ tay một lát',
    address: '9 Hoàng Thế Thiện',
    hours: '0-24',
    moment: 'paused',
    rating: '4.8 777 6400',
    menu: `
= Kem
Kem bơ | 35 | 🍨🥑 | Bơ sáp, kem dừa | *
Kem xoài | 35 | 🍨🥭 | | *
Kem dâu sữa chua | 39 | 🍦🍓 | | *
Kem ốc quế | 15 | 🍦 | |`,
  },
];
