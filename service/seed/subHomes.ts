import { bilingual } from '../language';
import { banner } from './home';

const ofMerchant = (id: string, place = '') => `zorbin://merchants/${id}${place}`;

/** The texts for the homes of the service's own shops. The products come from the nearest shop. */
export const shopHomes = {
  ZRM: {
    banners: [
      {
        id: 'mart-morning',
        title: bilingual('Rau về lúc 5 giờ sáng', 'Greens from five o’clock'),
        imageUrl: banner(
          'mint',
          '🥬🥕🍅',
          ['Rau về lúc 5 giờ sáng', 'Tới bếp bạn trước bữa trưa'],
          ['Greens from five o’clock', 'In your kitchen before lunch'],
        ),
        link: ofMerchant('zorbin-mart-thu-thiem', '/category-id/s1'),
      },
      {
        id: 'mart-fruit',
        title: bilingual('Trái cây đang mùa', 'Fruit in season'),
        imageUrl: banner('sun', '🥭🍓🍉', ['Trái cây đang mùa', 'Ngọt tới miếng cuối'], ['Fruit in season', 'Sweet to the last bite']),
        link: ofMerchant('zorbin-mart-thu-thiem', '/category-id/s2'),
      },
    ],
    deals: bilingual('Giá tốt hôm nay', 'Good prices today'),
    loved: bilingual('Nhà nào cũng cần', 'What every home needs'),
    stores: bilingual('Siêu thị gần bạn', 'Marts near you'),
    lovedDisplay: { type: 'Horizontal List', style: { columns: 3.2 } },
    shelves: 4,
  },
  ZRK: {
    banners: [
      {
        id: 'kitchen-table',
        title: bilingual('Mỗi người một món', 'Everyone gets a dish'),
        imageUrl: banner(
          'coral',
          'fried drumsticks tomato cucumber,🧋🥢',
          ['Mỗi người một món', 'Một bếp, một lần giao'],
          ['Everyone gets a dish', 'One kitchen, one delivery'],
        ),
        link: ofMerchant('zorbin-kitchen-sala'),
      },
      {
        id: 'kitchen-salad',
        title: bilingual('Bếp xanh', 'The green stove'),
        imageUrl: banner(
          'mint',
          'salad egg avocado tomato,🥚🥑',
          ['Bếp xanh', 'Salad trộn lúc bạn đặt'],
          ['The green stove', 'Salads mixed when you order'],
        ),
        link: ofMerchant('zorbin-kitchen-sala', '/category-id/s4'),
      },
    ],
    deals: bilingual('Bếp trưởng mời', 'The chef’s treat'),
    loved: bilingual('Món được gọi nhiều nhất', 'Ordered most of all'),
    stores: bilingual('Bếp gần bạn', 'Kitchens near you'),
    lovedDisplay: { type: 'Grid', style: { rows: 2, columns: 2, backgroundType: 'transparent' } },
    shelves: 2,
  },
} as const;

export const foodBanners = [
  {
    id: 'food-noodles',
    title: bilingual('Trưa nay ăn bún gì?', 'Noodles for lunch?'),
    imageUrl: banner(
      'coral',
      'red beef shrimp herbs chili,🌶️🥢',
      ['Trưa nay ăn bún gì?', 'Mười tô nóng quanh bạn'],
      ['Noodles for lunch?', 'Ten steaming bowls around you'],
    ),
    link: 'zorbin://collections/noodles',
  },
  {
    id: 'food-world',
    title: bilingual('Ăn vòng quanh thế giới', 'Eat around the world'),
    imageUrl: banner(
      'night',
      'pizza shrimp squid squid shrimp herbs,🍣🌮',
      ['Ăn vòng quanh thế giới', 'Không cần hộ chiếu'],
      ['Eat around the world', 'No passport needed'],
    ),
    link: 'zorbin://collections/world',
  },
] as const;
