import type { ThirdPartyVoucher } from '../../src/model/coupon/voucher';
import { bilingual } from '../language';
import { cardPicture } from '../pictures/cardPictures';
import { emoji } from '../pictures/pictures';

/** A customer's voucher of another company. */
export type Voucher = ThirdPartyVoucher & { readonly userId: string };

const DAY = 24 * 60 * 60 * 1000;

/** The offers of other companies. */
export const partnerOffers = {
  cinema: {
    name: bilingual('Vé xem phim 2D tại Rạp Sao Mai', 'A 2D ticket for Sao Mai Cinema'),
    condition: bilingual(
      '- Đưa mã này ở quầy vé.\n- Không dùng vào **ngày lễ**.\n- Mã không đổi thành tiền mặt.',
      '- Show the code at the ticket desk.\n- Not on **public holidays**.\n- No cash for it.',
    ),
    logoUrl: emoji('🎬'),
    coverUrl: cardPicture('night', 'cover', '🎬🍿'),
  },
  coffee: {
    name: bilingual('Một ly cà phê sữa đá ở Góc Phố', 'An iced coffee at Góc Phố'),
    condition: bilingual(
      '- Dùng ở mọi quán **Góc Phố** trong thành phố.\n- Mỗi hóa đơn một mã.',
      '- At every **Góc Phố** in the city.\n- One code for each bill.',
    ),
    logoUrl: emoji('☕'),
    coverUrl: cardPicture('sun', 'cover', '☕🥐'),
  },
  spa: {
    name: bilingual('Giảm 100.000đ gội đầu dưỡng sinh ở Lá Sen', '100.000đ off a herbal hair wash at Lá Sen'),
    condition: bilingual('- Đặt lịch trước **một ngày**.\n- Đưa mã này khi đến.', '- Book **a day** ahead.\n- Show the code when you come.'),
    logoUrl: emoji('💆'),
    coverUrl: cardPicture('mint', 'cover', '💆🌿'),
  },
  books: {
    name: bilingual('Giảm 20% ở nhà sách Trang Giấy', '20% off at Trang Giấy Books'),
    condition: bilingual('- Dùng trên trang web của nhà sách.\n- Giảm tối đa **80.000đ**.', '- On the shop’s own website.\n- Up to **80.000đ** off.'),
    logoUrl: emoji('📚'),
    coverUrl: cardPicture('sky', 'cover', '📚'),
  },
} as const;

export const seedVouchers = (): readonly Voucher[] => [
  {
    id: 'voucher-cinema',
    userId: 'lan',
    provider: 'SAOMAI',
    expiryDate: new Date(Date.now() + 12 * DAY).toISOString(),
    promotion: { ...partnerOffers.cinema, code: 'PHIM-4K7Q-22' },
  },
  {
    id: 'voucher-books',
    userId: 'lan',
    provider: 'TRANGGIAY',
    metadata: { voucherLink: '/pages/voucher' },
    promotion: { ...partnerOffers.books, code: 'SACH-9M2X', expiredAt: new Date(Date.now() + 25 * DAY).toISOString() },
  },
];
