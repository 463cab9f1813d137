import { inLanguage } from '../language';
import { emoji } from '../pictures/pictures';
import { banner } from './home';
import { couponMessage, merchantMessage, olderMessages, rainMessage, storyMessage, termsMessage } from './inboxMessages';

const HOUR = 3600;

/** What a card says; `extras.type` tells where the app shows it. */
export type CardContent = Anything & { readonly extras: Anything & { readonly type: string } };
type Anything = { readonly [name: string]: unknown };

export const card = (id: string, hoursOld: number, own: CardContent) => {
  const now = Math.floor(Date.now() / 1000);
  return {
    id,
    type: 'Classic',
    imageAspectRatio: 1,
    created: Math.floor(now - hoursOld * HOUR),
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
  // Comes a few minutes after the start.
  card('rain', -3 / 60, rainMessage),
  card('welcome-coupon', 2, couponMessage),
  card('pho-week-menu', 6, merchantMessage),
  card('story', 28, storyMessage),
  card('new-terms', 50, termsMessage),
  ...olderMessages.map(([id, hoursOld, message]) => card(id, hoursOld, { ...message, viewed: true })),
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
