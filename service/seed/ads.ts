import { inLanguage } from '../language';
import { bannerPicture } from '../pictures/bannerPictures';
import { phoHaiBa, zorbinMart } from './advertisers';

/** A picture, a video, and one without a link. */
export const seedAds = () => [
  {
    advertisements: [
      {
        id: 'ad-pho',
        type: 'video',
        videoUrl: '/videos/pho.mp4',
        imageUrl: inLanguage(
          bannerPicture('night', 'clear brisket lime chili,🌶️', 'Phở đêm', 'Giao đến 2 giờ sáng'),
          bannerPicture('night', 'clear brisket lime chili,🌶️', 'Late-night phở', 'Until 2 am'),
        ),
        title: inLanguage('Phở đêm: giao đến 2 giờ sáng', 'Late-night phở, delivered until 2 am'),
        targetUrl: phoHaiBa.pageUrl,
        impressionUrl: '/v3/advertisements/impression/ad-pho',
        clickUrl: '/v3/advertisements/click/ad-pho',
      },
      {
        id: 'ad-fruit',
        type: 'image',
        imageUrl: inLanguage(
          bannerPicture('sun', '🥭🍋🍃', 'Xoài cát Hòa Lộc', 'Ngọt nhất là tuần này'),
          bannerPicture('sun', '🥭🍋🍃', 'Hòa Lộc mangoes', 'Sweetest this week'),
        ),
        title: inLanguage('Xoài cát Hòa Lộc vào mùa', 'Hòa Lộc mangoes are in season'),
        actionTitle: inLanguage('Đặt ngay', 'Order now'),
        targetUrl: zorbinMart.pageUrl,
        impressionUrl: '/v3/advertisements/impression/ad-fruit',
        clickUrl: '/v3/advertisements/click/ad-fruit',
      },
      {
        id: 'ad-rider',
        type: 'image',
        imageUrl: inLanguage(
          bannerPicture('mint', '🛵❤️', 'Cảm ơn bác tài!', 'Nắng mưa đều có mặt'),
          bannerPicture('mint', '🛵❤️', 'Thank you, riders!', 'Come rain or shine'),
        ),
        title: inLanguage('Cảm ơn các bác tài!', 'Thank you, riders!'),
      },
    ],
  },
];
