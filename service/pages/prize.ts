import { type InLanguage, inLanguage } from '../language';
import { createPrize } from '../seed/game';
import { page } from './page';

/** The reward that the customer has caught. */
export const describePrize = (rewardId = '') =>
  page(
    '👻',
    createPrize(rewardId).name as unknown as InLanguage,
    inLanguage(
      '<p>Bạn vừa bắt được Ma Mập! Quà đã nằm trong hộp coupon của bạn.</p>',
      '<p>You have caught the chubby ghost! Its present is in your coupon box.</p>',
    ),
  );
