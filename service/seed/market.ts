import type { EventBanner, EventHubCard } from '../../src/model/loyalty/eventHub';
import type { MarketBanner } from '../../src/model/market/marketHome';
import { bilingual } from '../language';
import { emoji } from '../pictures/pictures';
import { banner } from './home';

/** The large pictures on top of the in-house store, each about one of its shelves. */
export const marketBanners: readonly (MarketBanner & { readonly shelfIcon: string })[] = [
  {
    id: 'kessa-rolls',
    title: bilingual('Cơm cuộn cuốn mỗi sáng', 'Rolled every morning'),
    imageUrl: banner(
      'coral',
      'board maki maki,🥒🥕',
      ['Cơm cuộn cuốn mỗi sáng', 'Hết là hết, mai lại có'],
      ['Rolled every morning', 'Gone is gone, until tomorrow'],
    ),
    shelfIcon: emoji('🍙'),
  },
  {
    id: 'kessa-kimchi',
    title: bilingual('Kim chi muối mỗi tuần', 'Kimchi made every week'),
    imageUrl: banner(
      'mint',
      'plate kimchi scallion sesame,🌶️🧄',
      ['Kim chi muối mỗi tuần', 'Giòn, cay, vừa tới'],
      ['Kimchi made every week', 'Crisp, hot, just ripe'],
    ),
    shelfIcon: emoji('🌶️'),
  },
  {
    id: 'kessa-snacks',
    title: bilingual('Ăn vặt kiểu Hàn', 'Snacks for film night'),
    imageUrl: banner('sun', '🍪🥤🍬', ['Ăn vặt kiểu Hàn', 'Xem phim là phải có'], ['Snacks for film night', 'Press play, open, crunch']),
    shelfIcon: emoji('🍪'),
  },
];

export const lunchBanner: EventBanner = {
  id: 'kessa-challenge',
  title: bilingual('Ba bữa trưa, 300 xu', 'Three lunches, 300 coins'),
  link: '/pages/challenge',
  imageUrl: banner(
    'sun',
    'rice beef egg scallion sesame,🪙',
    ['Ba\u00a0bữa\u00a0trưa, 300\u00a0xu', 'Từ thứ Hai tới thứ Sáu'],
    ['Three lunches, 300 coins', 'From Monday to Friday'],
  ),
  metadata: { dimensions: { width: 1029, height: 513 } },
};

export const eventHubCard: EventHubCard = {
  title: bilingual('Sự kiện đang diễn ra', 'What’s on'),
  description: bilingual('Thử thách, tuần lễ món ngon và quà', 'Challenges, food weeks and gifts'),
};
