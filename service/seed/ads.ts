import { inLanguage } from '../language';
import { emoji } from '../pictures';

/** A picture, a film, and one that leads nowhere. */
export const seedAds = () => [
  {
    advertisements: [
      {
        id: 'ad-pho',
        type: 'video',
        videoUrl: '/videos/pho.mp4',
        imageUrl: emoji('🍜'),
        title: inLanguage('Phở đêm: giao đến 2 giờ sáng', 'Late-night phở, delivered until 2 am'),
        targetUrl: '/pages/elsewhere',
        impressionUrl: '/v3/advertisements/impression/ad-pho',
        clickUrl: '/v3/advertisements/click/ad-pho',
      },
      {
        id: 'ad-fruit',
        type: 'image',
        imageUrl: emoji('🥭'),
        title: inLanguage('Xoài cát Hòa Lộc vào mùa', 'Hòa Lộc mangoes are in season'),
        actionTitle: inLanguage('Đặt ngay', 'Order now'),
        targetUrl: '/pages/elsewhere',
        impressionUrl: '/v3/advertisements/impression/ad-fruit',
        clickUrl: '/v3/advertisements/click/ad-fruit',
      },
      { id: 'ad-rider', type: 'image', imageUrl: emoji('🛵'), title: inLanguage('Cảm ơn các bác tài!', 'Thank you, riders!') },
    ],
  },
];
