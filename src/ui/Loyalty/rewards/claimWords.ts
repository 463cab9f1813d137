import { translate } from '@/i18n/translate';
import type { ClaimState } from '@/model/loyalty/claim';
import { type GiftHubReward, getTierName } from '@/model/loyalty/giftHub';
import { transformCoins } from '@/model/loyalty/loyalty';
import type { PictureName } from '@/ui/commons/pictures/scenes';

export type ClaimWords = {
  readonly title: string;
  readonly subTitle: string;
  /** Shown instead of the gift if it can't be claimed. */
  readonly image?: PictureName;
  /** The space above and below the picture. */
  readonly imageStyle?: { readonly marginTop: number; readonly marginBottom: number };
};

const around = (marginTop: number, marginBottom: number) => ({ marginTop, marginBottom });

/** The texts of the sheet, for a customer with this balance. */
export function getClaimWords(state: Exclude<ClaimState, 'unknown'>, reward: GiftHubReward, balance: number): ClaimWords {
  const price = Number(reward.redemptionPoint);
  switch (state) {
    case 'otherTier':
      return {
        title: translate('gifthub.redeem_modal_title_can_not_redeem', { tierName: getTierName(reward) }),
        subTitle: translate('gifthub.redeem_modal_subtitle_can_not_redeem'),
        image: 'gifthub_detail_bottom_3',
        imageStyle: around(0, 16),
      };
    case 'soldOut':
      return {
        title: translate('gifthub.redeem_modal_title_sold_out'),
        subTitle: translate('gifthub.redeem_modal_subtitle_sold_out'),
        image: 'gifthub_out_of_stock',
        imageStyle: around(30, 8),
      };
    case 'claimed':
      return {
        title: translate('gifthub.redeem_modal_title_only_claim_once'),
        subTitle: translate('gifthub.redeem_modal_subtitle_only_claim_once'),
        image: 'gifthub_already_claim_mass',
        imageStyle: around(20, 0),
      };
    case 'tooFewCoins':
      return {
        title: translate('gifthub.redeem_modal_title_not_enough'),
        subTitle: translate('gifthub.redeem_modal_subtitle_not_enough', { point: transformCoins(price - balance) }),
        image: 'gifthub_detail_bottom_2',
        imageStyle: around(20, 0),
      };
    case 'claimable':
      return {
        title: translate('gifthub.redeem_modal_title'),
        subTitle: translate('gifthub.redeem_modal_subtitle', { point: transformCoins(balance - price) }),
      };
  }
}
