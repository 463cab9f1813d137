import { inLanguage } from '../language';
import { emoji } from '../pictures';
import { banner } from './home';

const HOUR = 3600;

export const card = (id: string, hoursOld: number, own: object) => {
  const now = Math.floor(Date.now() / 1000);
  return {
    id,
    type: 'Classic',
    imageAspectRatio: 1,
    created: now - hoursOld * HOUR,
    expiresAt: now + 30 * 24 * HOUR,
    viewed: false,
    pinned: false,
    dismissed: false,
    dismissible: true,
    ...own,
  };
};

/** The last one has no title, so the app has to leave it out. */
export const seedCards = () => [
  card('welcome-coupon', 2, {
    title: inLanguage('Tặng bạn 30.000đ cho đơn đầu tiên', '30.000đ off your first order'),
    cardDescription: inLanguage(
      'Nhập mã **CHAOBAN** khi thanh toán. Áp dụng cho đơn từ 60.000đ.',
      'Enter **CHAOBAN** at checkout, for orders from 60.000đ.',
    ),
    image: emoji('🎁'),
    extras: {
      type: 'INBOX',
      subtype: 'PROMOTION',
      actionType: 'COPY',
      actionCopyString: 'CHAOBAN',
      actionButtonString: inLanguage('Sao chép mã', 'Copy the code'),
    },
  }),
  card('new-terms', 50, {
    title: inLanguage('Điều khoản mới từ tháng này', 'New terms from this month on'),
    cardDescription: inLanguage('Mời bạn xem qua những điểm thay đổi.', 'Have a look at what changes.'),
    image: emoji('📜'),
    extras: {
      type: 'INBOX',
      subtype: 'ANNOUNCEMENT',
      actionType: 'WEB',
      actionUri: '/pages/terms',
      actionButtonString: inLanguage('Xem chi tiết', 'Read more'),
    },
  }),
  card('pho-week', 5, {
    title: inLanguage('Tuần lễ phở', 'Phở week'),
    image: banner(
      'coral',
      'clear beef egg herbs scallion,🌿🌶️',
      ['Tuần lễ phở', 'Giảm đến 20% ở Phở Hai Bà'],
      ['It’s phở week', 'Up to 20% off at Phở Hai Bà'],
    ),
    url: 'zorbin://merchants/pho-hai-ba',
    extras: { type: 'TOP_BANNER', score: '0' },
  }),
  card('free-delivery', 8, {
    type: 'Banner',
    image: emoji('🛵'),
    imageAspectRatio: 2,
    url: 'zorbin://couponbox',
    extras: { type: 'AD_BANNER', screen: 'Home' },
  }),
  card('untitled', 1, { title: '', cardDescription: '—', extras: { type: 'INBOX' } }),
];

export const seedInAppMessage = () => ({
  title: inLanguage('Trưa nay ăn gì?', 'What’s for lunch?'),
  message: inLanguage('Phở Hai Bà giảm 20% đến 14 giờ.', '20% off at Phở Hai Bà until 2 pm.'),
  image: emoji('🍜'),
  buttons: [
    { text: inLanguage('Để sau', 'Later'), clickAction: 'none' },
    { text: inLanguage('Xem món', 'See menu'), clickAction: 'uri', uri: 'zorbin://merchants/pho-hai-ba' },
  ],
  extras: { eventName: 'Lunch Message', name: 'lunch', uuid: 'lunch-1' },
});

export const seedLink = () => ({ deep_link_value: 'zorbin://merchants/pho-hai-ba', af_channel: 'campaign' });

export const seedConversion = () => ({ af_status: 'Organic', install_time: '2026-12-01 08:00:00', is_first_launch: false });
