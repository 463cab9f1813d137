import { fold } from '../../src/utils/text';
import { bilingual } from '../language';
import { type Advertiser, phoHaiBa, traSuaMay } from './advertisers';

const ad = ({ merchantId, picture, pageUrl }: Advertiser, keywords: readonly string[], title: string) => ({
  keywords,
  id: `ad-${merchantId}`,
  type: 'image',
  title,
  imageUrl: picture,
  targetUrl: pageUrl,
  impressionUrl: `/v3/advertisements/impression/ad-${merchantId}`,
  clickUrl: `/v3/advertisements/click/ad-${merchantId}`,
});

const searchAds = [
  ad(phoHaiBa, ['phở', 'bún'], bilingual('Phở Hai Bà: giảm 20%', 'Phở Hai Bà: 20% off')),
  ad(traSuaMay, ['trà', 'cà phê'], bilingual('Trà sữa Mây: đúng vị, đúng đá', 'Mây milk tea, just as you like it')),
];

export function findSearchAds([keyword = '']: readonly string[] = []) {
  const wanted = searchAds.filter(({ keywords }) => keywords.some((word) => fold(keyword).includes(fold(word))));
  return wanted.length > 0 ? [{ advertisements: wanted.map(({ keywords, ...shown }) => shown) }] : [];
}
