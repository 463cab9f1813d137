import { inLanguage } from '../language';
import { advertisers } from '../seed/advertisers';
import type { Page } from './page';

/** The page of a merchant that advertises. It opens outside the app, and leads back by a short link. */
export function describeAdvertiser(merchantId?: string): Page | undefined {
  const advertiser = advertisers.find((one) => one.merchantId === merchantId);
  if (!advertiser) return undefined;
  const { name, picture, text } = advertiser;
  const draw = (words: string, order: string) => `<p>${words}</p><form action="/s/ad/${merchantId}"><button>${order}</button></form>`;
  return { picture, title: inLanguage(name, name), body: inLanguage(draw(text.$vi, 'Đặt ngay'), draw(text.$en, 'Order now')) };
}
