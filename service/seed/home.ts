import { bilingual } from '../language';
import { bannerPicture } from '../pictures/bannerPictures';
import { type Colour, cardPicture } from '../pictures/cardPictures';
import { emoji } from '../pictures/pictures';
import { traSuaMay } from './advertisers';
import { VIP_EVENT } from './promotion';

const link = (where: string) => `zorbin://${where}`;

/** A picture with a text in both languages. */
export const banner = (colour: Colour, things: string, vi: readonly [string, string], en: readonly [string, string]) =>
  bilingual(bannerPicture(colour, things, ...vi), bannerPicture(colour, things, ...en));

/** The large banners at the top. One with `isAd` is an advertisement, whose views and presses are counted. */
export const banners = [
  {
    id: 'milk-tea',
    isAd: true,
    title: bilingual('Trà sữa Mây', 'Mây milk tea'),
    imageUrl: banner(
      'plum',
      'milktea,🍓🧊',
      ['Trà sữa Mây', 'Đúng vị, đúng đá, giao 20 phút'],
      ['Mây milk tea', 'Your sugar, your ice, in 20 minutes'],
    ),
    link: traSuaMay.pageUrl,
  },
  {
    id: 'vip-month',
    title: bilingual('Kho deal BEST KIV', 'BEST KIV deals'),
    imageUrl: banner('night', '👑😻🎟️', ['Kho deal BEST\u00a0KIV', 'Đủ 10 đơn là mở khóa'], ['BEST\u00a0KIV deals', 'Ten orders unlock them']),
    link: link(`vizarir?eventId=${VIP_EVENT}`),
  },
  {
    id: 'free-delivery',
    title: bilingual('Giao hàng 0đ', 'Free delivery'),
    imageUrl: banner('mint', '🛵🎁🎟️', ['Giao hàng 0đ', 'Lấy mã trong hộp coupon'], ['Free delivery', 'The code is in your coupon box']),
    link: link('couponbox'),
  },
  {
    id: 'mart',
    title: bilingual('Đi chợ giúp bạn', 'We do your shopping'),
    imageUrl: banner(
      'sun',
      '🥬🍅🥚',
      ['Đi chợ giúp bạn', 'Rau tươi, trứng gà, 24 giờ'],
      ['We do your shopping', 'Fresh greens and eggs, day and night'],
    ),
    link: link('subhome/ZRM'),
  },
] as const;

/** The icons for parts of the service, the most used ones first. */
export const icons = [
  ['food', emoji('🍱'), link('subhome/Food'), bilingual('Món ngon', 'Food')],
  ['mart', emoji('🥬'), link('subhome/ZRM'), bilingual('Đi chợ', 'Mart')],
  ['kitchen', emoji('👩‍🍳'), link('subhome/ZRK'), bilingual('Kitchen', 'Kitchen')],
  ['kessa', emoji('🍙'), link('subhome/KVM'), bilingual('Kessa', 'Kessa')],
  ['parcels', emoji('📦'), link('express'), bilingual('Gửi hàng', 'Parcels')],
  ['drinks', emoji('🧋'), link('collections/drinks?from=iconSection'), bilingual('Đồ uống', 'Drinks')],
  ['coupons', emoji('🎟️'), link('couponbox'), bilingual('Coupon', 'Coupons')],
  ['favorites', emoji('❤️'), link('favoritemerchant'), bilingual('Yêu thích', 'Favorites')],
  ['gifts', emoji('🎁'), link('loyalty/GiftHub'), bilingual('Đổi quà', 'Gifts')],
  ['orders', emoji('🧾'), link('orders'), bilingual('Đơn hàng', 'Orders')],
] as const;

/** Collections of merchants. `words` are searched for in their cuisines. */
export const collections = [
  {
    id: 'loved',
    picture: '😋',
    colour: 'coral',
    words: [],
    name: bilingual('Cả phố đều mê', 'Loved around here'),
    text: bilingual('Quán được chấm điểm cao nhất', 'With the best ratings'),
  },
  {
    id: 'noodles',
    picture: 'red beef shrimp herbs chili',
    colour: 'sun',
    words: ['Phở', 'Bún', 'Hủ tiếu', 'Mì'],
    name: bilingual('Một tô nóng hổi', 'A steaming bowl'),
    text: bilingual('Phở, bún, hủ tiếu', 'Phở, bún, hủ tiếu'),
  },
  {
    id: 'rice',
    picture: 'rice chop omelette cucumber tomato',
    colour: 'mint',
    words: ['Cơm', 'Xôi'],
    name: bilingual('Cơm nhà no bụng', 'Rice like at home'),
    text: bilingual('Cơm tấm, cơm gà, cơm niêu', 'Cơm tấm, chicken rice, claypots'),
  },
  {
    id: 'drinks',
    picture: 'milktea',
    colour: 'plum',
    words: ['Trà', 'Cà phê', 'Sinh tố', 'Nước mía'],
    name: bilingual('Giải khát', 'Something to drink'),
    text: bilingual('Trà sữa, cà phê, sinh tố', 'Milk tea, coffee, smoothies'),
  },
  {
    id: 'sweets',
    picture: 'coconut beans jelly taro flakes',
    colour: 'sky',
    words: ['Chè', 'Kem', 'Bánh ngọt'],
    name: bilingual('Ngọt một chút', 'A little sweet'),
    text: bilingual('Chè, kem, bánh', 'Chè, ice cream, cakes'),
  },
  {
    id: 'world',
    picture: 'pizza shrimp squid squid shrimp herbs',
    colour: 'gold',
    words: ['Món Ý', 'Món Nhật', 'Món Hàn', 'Món Thái', 'Món Mexico', 'Món Ấn Độ'],
    name: bilingual('Vòng quanh thế giới', 'Around the world'),
    text: bilingual('Pizza, sushi, cà ri', 'Pizza, sushi, curry'),
  },
] as const;
export type Collection = (typeof collections)[number];

/** A tile for each of some collections. */
export const moods = collections.filter(({ id }) => id !== 'loved' && id !== 'drinks');

/** Articles of the food blog. */
export const stories = [
  {
    id: 'broth',
    imageUrl: cardPicture('coral', 'wide', 'clear beef herbs scallion,🌶️'),
    link: link('merchants/pho-hai-ba'),
    title: bilingual('Mười hai giờ cho một nồi nước dùng', 'Twelve hours for one pot of broth'),
    text: bilingual('Bếp nhóm lửa từ lúc phố còn ngủ.', 'The stove is lit while the street still sleeps.'),
  },
  {
    id: 'rider',
    imageUrl: cardPicture('sky', 'wide', '🛵🌧️'),
    link: '/pages/riders',
    title: bilingual('Một ngày mưa của anh tài xế', 'A rider’s rainy day'),
    text: bilingual('Hai mươi đơn, ba bộ áo mưa, một ly cà phê.', 'Twenty orders, three raincoats, one coffee.'),
  },
  {
    id: 'coins',
    imageUrl: cardPicture('gold', 'wide', '🪙🎁'),
    link: '/pages/coins',
    title: bilingual('Ăn no, xu vẫn đầy', 'Eat well, earn coins'),
    text: bilingual('Cứ trả 1.000đ là thêm một xu.', 'Every 1.000đ that you pay earns one.'),
  },
] as const;

/** The marketing service's banner for the top of home. */
export const lunchBanner = {
  title: bilingual('Trưa nay ăn gì?', 'What’s for lunch?'),
  image: banner(
    'coral',
    'rice chop omelette cucumber,🌶️🥢',
    ['Trưa nay ăn gì?', 'Cơm tấm Cô Út giao trong 20 phút'],
    ['What’s for lunch?', 'Cơm Tấm Cô Út, in 20 minutes'],
  ),
  url: link('merchants/com-tam-co-ut'),
};

export const helmet = {
  title: bilingual('Chạy cùng ZORBIN', 'Ride with ZORBIN'),
  imageUrl: banner('night', '🏍️💸', ['Chạy cùng ZORBIN', 'Tự chọn giờ, nhận tiền mỗi ngày'], ['Ride with ZORBIN', 'Your own hours, paid every day']),
  link: '/pages/riders',
};
