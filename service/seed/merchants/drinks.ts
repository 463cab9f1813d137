import type { MerchantSketch } from './sketch';

export const drinks: readonly MerchantSketch[] = [
  {
    id: 'tra-sua-may',
    name: 'Trà Sữa Mây',
    cuisine: 'Trà sữa, Trà trái cây',
    about: 'Trân châu nấu mới mỗi bốn giờ',
    address: '604 Trần Bạch Đằng',
    hours: '8-23',
    rating: '4.7 2460 18900',
    coupon: 'MAY10 10 60',
    menu: `
= Trà sữa
Trà sữa trân châu đường đen | 45 | 🧋🍯 | Sữa tươi, trân châu nóng | @cup @sugar @ice @topping * film:tea
Trà sữa ô long nướng | 48 | 🧋🍵 | Ô long rang than, vị khói nhẹ | @cup @sugar @ice @topping *
Trà sữa khoai môn | 49 | 🧋🍠 | Khoai môn tươi nghiền | @cup @sugar @ice @topping *
Trà sữa matcha | 52 | 🧋🌿 | Matcha Uji | @cup @sugar @ice @topping
Hồng trà sữa | 39 | 🧋☕ | Đơn giản mà ghiền | @cup @sugar @ice @topping
= Trà trái cây
Trà đào cam sả | 49 | 🍹🍑🍊 | Ba lát đào giòn | @cup @sugar @ice *
Trà vải hoa hồng | 49 | 🍹🌹 | Năm trái vải | @cup @sugar @ice *
Trà ổi hồng | 45 | 🍹🍈 | | @cup @sugar @ice *
Lục trà chanh dây | 42 | 🍹🍋 | | @cup @sugar @ice
= Kem phô mai
Ô long kem phô mai | 52 | 🧋🧀 | Uống nghiêng ly bốn mươi lăm độ | @cup @sugar *
Dâu tằm kem phô mai | 55 | 🥤🍇🧀 | | @cup @sugar
= Ăn vặt
Bánh plan trà sữa | 25 | 🍮 | |
Khoai lang kén | 32 | 🍠🍟 | Mười viên |`,
  },
  {
    id: 'ca-phe-via-he',
    name: 'Cà Phê Vỉa Hè Ông Năm',
    cuisine: 'Cà phê, Cà phê vợt',
    about: 'Cà phê vợt, mở cửa suốt đêm',
    address: '11 Tôn Đản',
    hours: '0-24',
    rating: '4.8 1876 20100',
    menu: `
= Cà phê
Cà phê sữa đá | 18 | ☕🧊 | Sữa đặc, đá bào | @sugar *
Bạc xỉu | 20 | 🥛☕ | Nhiều sữa cho ngày dịu dàng | *
Cà phê đen đá | 15 | ☕🧊 | Đậm, hậu ngọt | @sugar *
Cà phê trứng | 32 | ☕🥚 | Lòng đỏ đánh bông | *
Cà phê muối | 28 | ☕🧂 | Lớp kem mặn | *
Cà phê cốt dừa | 35 | ☕🥥 | Đá xay | *
= Không cà phê
Ca cao dầm | 25 | ☕🍫 | |
Sữa chua đá | 20 | 🥛🧊 | |
Trà gừng mật ong | 20 | 🍵🍯 | |
= Nhâm nhi
Hạt hướng dương | 10 | 🌻 | |
Bánh mì chấm sữa | 12 | 🥖🥛 | |`,
  },
  {
    id: 'sinh-to-ba-sau',
    name: 'Sinh Tố Bà Sáu',
    cuisine: 'Sinh tố, Nước ép',
    about: 'Trái cây chọn từ ba giờ sáng',
    address: '24 Lương Định Của',
    hours: '8-22',
    rating: '4.6 540 4100',
    menu: `
= Sinh tố
Sinh tố bơ | 39 | 🥤🥑 | Bơ sáp Đắk Lắk | @sugar *
Sinh tố xoài | 35 | 🥤🥭 | Xoài cát Hòa Lộc | @sugar *
Sinh tố dâu | 42 | 🥤🍓 | Dâu Đà Lạt | @sugar *
Sinh tố mãng cầu | 35 | 🥤🍈 | | @sugar
Sinh tố thập cẩm | 32 | 🥤🍌🍎 | | @sugar
= Nước ép
Nước ép cam | 35 | 🥤🍊 | Sáu trái cam sành | @ice *
Nước ép dưa hấu | 28 | 🥤🍉 | | @ice *
Nước ép thơm | 30 | 🥤🍍 | | @ice
Nước ép cà rốt táo | 35 | 🥤🥕🍎 | | @ice
= Trái cây
Đĩa trái cây tô | 45 | 🍉🥭🍍🍓 | Năm loại theo mùa | *
Dừa xiêm | 25 | 🥥🧊 | Chặt sẵn | @ice`,
  },
  {
    id: 'nuoc-mia-sieu-sach',
    name: 'Nước Mía Vườn Nhà',
    cuisine: 'Nước mía, Giải khát',
    about: 'Mía lạnh ép cùng tắc và thơm',
    address: '3 Bùi Thiện Ngộ',
    hours: '9-22',
    rating: '4.5 233 2700',
    menu: `
= Nước mía
Nước mía tắc | 15 | 🥤🍊 | Ly 500 ml | @ice *
Nước mía sầu riêng | 32 | 🥤🍈 | Cho người mê mùi | @ice *
Nước mía đào | 28 | 🥤🍑 | | @ice *
Nước mía kem muối | 25 | 🥤🧂 | | @ice
= Rau má
Rau má nguyên chất | 18 | 🥤🌿 | | @sugar @ice
Rau má cốt dừa | 25 | 🥤🥥 | | @sugar @ice *`,
  },
];
