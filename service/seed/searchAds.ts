import { fold } from '../../src/utils/text';
import { bilingual } from '../language';
import { cardPicture } from '../pictures/cardPictures';

const ad = (merchantId: string, keywords: readonly string[], title: string, imageUrl: string) => ({
  keywords,
  id: `ad-${merchantId}`,
  type: 'image',
  title,
  imageUrl,
  targetUrl: '/pages/elsewhere',
  impressionUrl: `/v3/advertisements/impression/ad-${merchantId}`,
  clickUrl: `/v3/advertisements/click/ad-${merchantId}`,
});

const searchAds = [
  ad(
    'pho-hai-ba',
    ['phở', 'bún'],
    bilingual('Phở Hai Bà: giảm 20%', 'Phở Hai Bà: 20% off'),
    cardPicture('coral', 'wide', 'clear beef egg herbs scallion,🌿🌶️'),
  ),
  ad(
    'tra-sua-may',
    ['trà', 'cà phê'],
    bilingual('Trà sữa Mây: đúng vị, đúng đá', 'Mây milk tea, just as you like it'),
    cardPicture('plum', 'wide', 'milktea,🍓🧊'),
  ),
];

export function findSearchAds([keyword = '']: readonly string[] = []) {
  const wanted = searchAds.filter(({ keywords }) => keywords.some((word) => fold(keyword).includes(fold(word))));
  return wanted.length > 0 ? [{ advertisements: wanted.map(({ keywords, ...shown }) => shown) }] : [];
}
