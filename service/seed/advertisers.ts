import { type InLanguage, inLanguage } from '../language';
import { cardPicture } from '../pictures/cardPictures';

type Sketch = { readonly merchantId: string; readonly name: string; readonly picture: string; readonly text: InLanguage };

/** `pageUrl`: the page to which all advertisements of the merchant lead. */
const advertiser = (sketch: Sketch) => ({ ...sketch, pageUrl: `/pages/advertiser?merchantId=${sketch.merchantId}` });
export type Advertiser = ReturnType<typeof advertiser>;

export const phoHaiBa = advertiser({
  merchantId: 'pho-hai-ba',
  name: 'Phở Hai Bà',
  picture: cardPicture('coral', 'wide', 'clear beef egg herbs scallion,🌿🌶️'),
  text: inLanguage(
    'Nước dùng ninh mười hai giờ, nửa đêm vẫn giao nóng hổi. Phở cuốn đang giảm 20%.',
    'Broth that simmers for twelve hours, still hot at your door at midnight. The beef rolls are 20% off.',
  ),
});

export const traSuaMay = advertiser({
  merchantId: 'tra-sua-may',
  name: 'Trà Sữa Mây',
  picture: cardPicture('plum', 'wide', 'milktea,🍓🧊'),
  text: inLanguage(
    'Bạn chọn độ ngọt và lượng đá. Trân châu nấu mới mỗi bốn giờ.',
    'You choose the sugar and the ice. The pearls are fresh every four hours.',
  ),
});

export const zorbinMart = advertiser({
  merchantId: 'zorbin-mart-thu-thiem',
  name: 'ZORBIN Mart',
  picture: cardPicture('sun', 'wide', '🥭🍋🍃'),
  text: inLanguage(
    'Xoài cát Hòa Lộc đang vào mùa, ngọt nhất là tuần này, lại giảm 10%.',
    'Hòa Lộc mangoes are in season, sweetest this week, and 10% off.',
  ),
});

export const advertisers = [phoHaiBa, traSuaMay, zorbinMart];
