import type { MerchantSketch } from './sketch';

export const drinks: readonly MerchantSketch[] = [
  {
    id: 'tra-sua-may',
    name: 'Trà Sữa Mây',
    cuisine: 'Trà sữa, Trà trái cây',
    about: 'Trân châu nấu mới mỗi bốn giờ / Fresh pearls every four hours',
    address: '604 Trần Bạch Đằng',
    hours: '8-23',
    rating: '4.7 2460 18900',
    coupon: 'MAY10 10 60',
    menu: `
= Trà sữa / Milk tea
Trà sữa trân châu đường đen | 45 | milktea | Sữa tươi, trân châu nóng / Fresh milk, warm pearls, brown sugar | @cup @sugar @ice @topping * film:tea
Trà sữa ô long nướng | 48 | cocoa | Ô long rang than, vị khói nhẹ / Oolong roasted over coals, a little smoky | @cup @sugar @ice @topping *
Trà sữa khoai môn | 49 | taro | Khoai môn tươi nghiền / Fresh mashed taro | @cup @sugar @ice @topping *
Trà sữa matcha | 52 | matcha | Matcha Uji / Matcha from Uji | @cup @sugar @ice @topping
Hồng trà sữa | 39 | latte | Đơn giản mà ghiền / Black milk tea: simple, and you come back for it | @cup @sugar @ice @topping
= Trà trái cây / Fruit tea
Trà đào cam sả | 49 | peach 🍑🍊 | Ba lát đào giòn / Peach, orange and lemongrass | @cup @sugar @ice *
Trà vải hoa hồng | 49 | pink 🌹 | Năm trái vải / Rose tea with five lychees | @cup @sugar @ice *
Trà ổi hồng | 45 | berry 🍈 | / Pink guava | @cup @sugar @ice *
Lục trà chanh dây | 42 | mango 🍋 | / Green tea with passion fruit | @cup @sugar @ice
= Kem phô mai / Cheese foam
Ô long kem phô mai | 52 | tea foam | Uống nghiêng ly bốn mươi lăm độ / Tilt the glass by forty-five degrees | @cup @sugar *
Dâu tằm kem phô mai | 55 | grape foam 🍇 | / Mulberry under cheese foam | @cup @sugar
= Ăn vặt / Snacks
Bánh plan trà sữa | 25 | board 🍮 | / Crème caramel with milk tea |
Khoai lang kén | 32 | plate potato dip | Mười viên / Ten sweet potato bites |`,
  },
  {
    id: 'ca-phe-via-he',
    name: 'Cà Phê Vỉa Hè Ông Năm',
    cuisine: 'Cà phê, Cà phê vợt',
    about: 'Cà phê vợt, mở cửa suốt đêm / Coffee from a cloth filter, all night long',
    address: '11 Tôn Đản',
    hours: '0-24',
    rating: '4.8 1876 20100',
    menu: `
= Cà phê / Coffee
Cà phê sữa đá | 18 | phin | Sữa đặc, đá bào / Condensed milk and crushed ice | @sugar *
Bạc xỉu | 20 | latte | Nhiều sữa cho ngày dịu dàng / More milk than coffee, for a gentle day | *
Cà phê đen đá | 15 | coffee | Đậm, hậu ngọt / Black, strong, with a sweet end | @sugar *
Cà phê trứng | 32 | coffee foam | Lòng đỏ đánh bông / Under whipped egg yolk | *
Cà phê muối | 28 | phin foam | Lớp kem mặn / Under salted cream | *
Cà phê cốt dừa | 35 | latte foam 🥥 | Đá xay / Blended with coconut milk | *
= Không cà phê / Without coffee
Ca cao dầm | 25 | cocoa 🍫 | / Iced cocoa |
Sữa chua đá | 20 | soy | / Yoghurt over ice |
Trà gừng mật ong | 20 | board 🍵🍯 | / Ginger and honey tea |
= Nhâm nhi / To nibble
Hạt hướng dương | 10 | shelf 🌻 | / Sunflower seeds |
Bánh mì chấm sữa | 12 | board 🥖🥛 | / Bread to dip in sweet milk |`,
  },
  {
    id: 'sinh-to-ba-sau',
    name: 'Sinh Tố Bà Sáu',
    cuisine: 'Sinh tố, Nước ép',
    about: 'Trái cây chọn từ ba giờ sáng / Fruit picked out at three in the morning',
    address: '24 Lương Định Của',
    hours: '8-22',
    rating: '4.6 540 4100',
    menu: `
= Sinh tố / Smoothies
Sinh tố bơ | 39 | smooth 🥑 | Bơ sáp Đắk Lắk / Avocado from Đắk Lắk | @sugar *
Sinh tố xoài | 35 | mango 🥭 | Xoài cát Hòa Lộc / Hòa Lộc mango | @sugar *
Sinh tố dâu | 42 | berry 🍓 | Dâu Đà Lạt / Strawberries from Đà Lạt | @sugar *
Sinh tố mãng cầu | 35 | soy 🍈 | / Soursop | @sugar
Sinh tố thập cẩm | 32 | pink 🍌🍎 | / Whatever fruit is best today | @sugar
= Nước ép / Juices
Nước ép cam | 35 | orange 🍊 | Sáu trái cam sành / Six oranges in a glass | @ice *
Nước ép dưa hấu | 28 | berry 🍉 | / Watermelon | @ice *
Nước ép thơm | 30 | mango 🍍 | / Pineapple | @ice
Nước ép cà rốt táo | 35 | orange 🥕🍎 | / Carrot and apple | @ice
= Trái cây / Fruit
Đĩa trái cây tô | 45 | plate 🍉🥭🍍🍓 | Năm loại theo mùa / Five fruits of the season | *
Dừa xiêm | 25 | board 🥥 | Chặt sẵn / Young coconut, opened for you | @ice`,
  },
  {
    id: 'nuoc-mia-sieu-sach',
    name: 'Nước Mía Vườn Nhà',
    cuisine: 'Nước mía, Giải khát',
    about: 'Mía lạnh ép cùng tắc và thơm / Cold sugar cane with kumquat and pineapple',
    address: '3 Bùi Thiện Ngộ',
    hours: '9-22',
    rating: '4.5 233 2700',
    menu: `
= Nước mía / Sugar cane juice
Nước mía tắc | 15 | cane 🍊 | Ly 500 ml / With kumquat, 500 ml | @ice *
Nước mía sầu riêng | 32 | cane 🍈 | Cho người mê mùi / With durian, for those who love it | @ice *
Nước mía đào | 28 | peach 🍑 | / With peach | @ice *
Nước mía kem muối | 25 | cane foam | / Under salted cream | @ice
= Rau má / Pennywort
Rau má nguyên chất | 18 | leafy | / Nothing but leaves | @sugar @ice
Rau má cốt dừa | 25 | leafy foam 🥥 | / With coconut milk | @sugar @ice *`,
  },
];
