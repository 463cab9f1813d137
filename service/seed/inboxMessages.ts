import { numberWithDot } from '../../src/utils/number';
import { inLanguage, translateFor } from '../language';
import type { ServiceOrder } from '../order/orderRecord';
import { banner } from './home';

type Texts = readonly [vi: string, en: string];
type Button = Readonly<Record<'actionType' | 'actionUri' | 'actionCopyString', string>>;

type Sketch = {
  readonly title: Texts;
  /** Markdown. */
  readonly text: Texts;
  readonly isPromotion?: boolean;
  readonly button?: Texts;
} & Partial<Button> & { readonly contentUri?: string; readonly image?: string; readonly imageAspectRatio?: number | null };

/** A message as the marketing service keeps it, in both languages. */
const write = ({ title, text, isPromotion, button, image, imageAspectRatio = 1029 / 513, ...extras }: Sketch) => ({
  title: inLanguage(...title),
  cardDescription: inLanguage(...text),
  ...(image && { image, imageAspectRatio }),
  extras: {
    type: 'INBOX',
    subtype: isPromotion ? 'PROMOTION' : 'ANNOUNCEMENT',
    ...(button && { actionButtonString: inLanguage(...button) }),
    ...extras,
  },
});

export const couponMessage = write({
  title: ['Tặng bạn 30.000đ cho đơn đầu tiên', '30.000đ off your first order'],
  text: ['Nhập mã **CHAOBAN** khi thanh toán. Áp dụng cho đơn từ 60.000đ.', 'Enter **CHAOBAN** at checkout, for orders from 60.000đ.'],
  image: banner('mint', '🎁🎟️👋', ['Chào bạn!', 'Tặng 30.000đ cho đơn đầu tiên'], ['Welcome!', '30.000đ off your first order']),
  isPromotion: true,
  actionType: 'COPY',
  actionCopyString: 'CHAOBAN',
  button: ['Sao chép mã', 'Copy the code'],
});

export const merchantMessage = write({
  title: ['Tuần lễ phở: giảm đến 20% ở Phở Hai Bà', 'Phở week: up to 20% off at Phở Hai Bà'],
  text: [
    'Nồi nước dùng đã ninh từ nửa đêm. Cả tuần này, **mọi tô phở** đều có giá tốt hơn.\n\n- Phở tái, phở nạm, phở gầu\n- Quẩy nóng ăn kèm\n- Giao trong 25 phút',
    'The broth has been simmering since midnight. All week long **every bowl** costs less.\n\n- Rare beef, flank or brisket\n- Hot dough sticks on the side\n- At your door in 25 minutes',
  ],
  image: banner('coral', '🍜🌿🌶️', ['Tuần lễ phở', 'Giảm đến 20% ở Phở Hai Bà'], ['It’s phở week', 'Up to 20% off at Phở Hai Bà']),
  isPromotion: true,
  actionType: 'LINK',
  actionUri: 'zorbin://merchants/pho-hai-ba',
  button: ['Xem thực đơn', 'See the menu'],
});

export const termsMessage = write({
  title: ['Điều khoản mới từ tháng này', 'New terms from this month on'],
  text: ['Mời bạn xem qua những điểm thay đổi.', 'Have a look at what changes.'],
  actionType: 'WEB',
  actionUri: '/pages/terms',
  button: ['Xem chi tiết', 'Read more'],
});

/** Shows a web page in place of a text. */
export const storyMessage = write({
  title: ['Một ngày của anh Hùng, tài xế ZORBIN', 'A day with Hùng, a ZORBIN rider'],
  text: ['Từ ly cà phê 5 giờ sáng đến tô phở cuối cùng.', 'From coffee at 5 in the morning to the last bowl of phở.'],
  contentUri: '/pages/stories',
});

export const rainMessage = write({
  title: ['Chiều nay có mưa lớn', 'Heavy rain this afternoon'],
  text: [
    'Tài xế sẽ chạy chậm lại để an toàn. Món của bạn có thể đến **trễ 10 phút**. Cảm ơn bạn đã chờ!',
    'Riders will slow down to stay safe, so your food may take **10 minutes longer**. Thank you for waiting!',
  ],
});

/** Lists what was bought, with a button that opens the order. */
export function writeReceipt({ id, fromName, dishes, grandTotalPrice }: ServiceOrder) {
  const list = (language: 'vi' | 'en') =>
    (translateFor({ headers: {} }, dishes, language) as typeof dishes).map(({ name, quantity }) => `- ${quantity} × ${name}`).join('\n');
  const total = `${numberWithDot(grandTotalPrice)}đ`;
  return write({
    title: [`Hóa đơn của bạn từ ${fromName}`, `Your receipt from ${fromName}`],
    text: [`${list('vi')}\n\nTổng cộng: **${total}**`, `${list('en')}\n\nTotal: **${total}**`],
    actionType: 'LINK',
    actionUri: `zorbin://orders/${id}`,
    button: ['Xem đơn hàng', 'See the order'],
  });
}

/** Older messages, with their age in hours. */
export const olderMessages: readonly (readonly [id: string, hoursOld: number, message: ReturnType<typeof write>])[] = [
  [
    'invite-friends',
    74,
    write({
      title: ['Rủ bạn ăn cùng, cả hai đều có quà', 'Bring a friend, and you both get a present'],
      text: [
        'Bạn của bạn được tặng 5 coupon, tổng trị giá 125.000đ. Đơn vừa giao xong là quà của bạn cũng tới.',
        'Your friend gets five coupons, worth 125.000đ in all. Yours comes as soon as that order has arrived.',
      ],
      image: banner('plum', '😻🎁🍱', ['Rủ bạn ăn cùng', 'Cả hai đều có quà'], ['Bring a friend', 'A present for both of you']),
      // Some messages don't tell the proportions of their picture.
      imageAspectRatio: null,
      isPromotion: true,
      actionType: 'LINK',
      actionUri: 'zorbin://referral',
      button: ['Mời bạn bè', 'Invite friends'],
    }),
  ],
  [
    'parcels',
    120,
    write({
      title: ['Quên chìa khóa ở nhà? Để ZORBIN mang tới', 'Left your keys at home? We’ll bring them'],
      text: ['Gửi hàng trong thành phố chỉ từ 15.000đ, giao ngay trong giờ.', 'Parcels across the city from 15.000đ, delivered within the hour.'],
      actionType: 'LINK',
      actionUri: 'zorbin://express',
      button: ['Gửi hàng', 'Send a parcel'],
    }),
  ],
  [
    'hours',
    170,
    write({
      title: ['Giờ giao hàng cuối tuần', 'Opening hours at the weekend'],
      text: [
        '## Thứ Bảy\nGiao từ **6:00** đến **23:30**.\n\n## Chủ Nhật\nGiao từ **7:00** đến **22:30**. Cửa hàng tiện lợi mở cả ngày lẫn đêm.',
        '## Saturday\nWe deliver from **6:00** to **23:30**.\n\n## Sunday\nFrom **7:00** to **22:30**. Marts are open day and night.',
      ],
    }),
  ],
  [
    'gifts',
    240,
    write({
      title: ['Xu của bạn đổi được quà rồi', 'Your coins are worth a present'],
      text: ['Trà sữa, vé xem phim, thẻ điện thoại: chọn món bạn thích.', 'Milk tea, cinema tickets, phone credit: take what you like.'],
      image: banner('sun', '🪙🎁🧋', ['Đổi xu lấy quà', 'Có quà mới mỗi tuần'], ['Coins for presents', 'New ones every week']),
      isPromotion: true,
      actionType: 'LINK',
      actionUri: 'zorbin://loyalty/GiftHub',
      button: ['Chọn quà', 'Choose a present'],
    }),
  ],
  [
    'safety',
    400,
    write({
      title: ['ZORBIN không bao giờ hỏi mã OTP', 'We never ask for your one-time code'],
      text: [
        'Nếu có ai gọi và hỏi mã, đó không phải là chúng tôi. Hãy cúp máy rồi báo cho ZORBIN.',
        'If somebody calls and asks for it, it isn’t us. Hang up and let us know.',
      ],
    }),
  ],
];
