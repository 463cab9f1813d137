import type { SavedPayments } from '../../src/model/payment/method';
import { type InLanguage, inLanguage } from '../language';

export const seedSavedPayments = (): readonly (readonly [userId: string, saved: SavedPayments])[] => [
  [
    'lan',
    {
      cards: [
        { id: 'lan-visa', cardNo: '**** **** **** 4321', payType: 'IC', gateway: 'ONEPAY' },
        { id: 'lan-napas', cardNo: '**** **** **** 8899', payType: 'DC', gateway: 'EPAY' },
      ],
      linkedApps: [{ id: 'lan-momo', name: 'MOMO', account: '090 *** 4567' }],
    },
  ],
  [
    'thao',
    {
      cards: [],
      linkedApps: [
        { id: 'thao-momo', name: 'MOMO', account: '090 *** 6667' },
        { id: 'thao-vtp', name: 'VTP', account: '090 *** 6667' },
      ],
    },
  ],
  [
    'jiwoo',
    {
      cards: [
        { id: 'jiwoo-visa', cardNo: '**** **** **** 1024', payType: 'IC', gateway: 'ONEPAY' },
        { id: 'jiwoo-master', cardNo: '**** **** **** 5150', payType: 'IC', gateway: 'ONEPAY' },
        { id: 'jiwoo-napas', cardNo: '**** **** **** 7788', payType: 'DC', gateway: 'EPAY' },
      ],
      linkedApps: [],
    },
  ],
];

/** In đồng; all other wallets have enough money. */
export const seedBalances = (): readonly (readonly [account: string, amount: number])[] => [['lan MOMO', 12_000]];

export const seedPromotions = (): readonly { readonly method: string; readonly content: InLanguage }[] => [
  { method: 'ZALO', content: inLanguage('Giảm 20.000đ cho đơn đầu tiên qua ZaloPay', '20.000đ off your first order with ZaloPay') },
  { method: 'MOMO', content: inLanguage('Hoàn 10% vào ví MoMo mỗi thứ Sáu', '10% back to your MoMo wallet every Friday') },
];
