import { loyalty } from '../../service/loyalty/loyalty';
import { payment } from '../../service/payment/payment';
import { savedPayments } from '../../service/payment/savedPayments';
import { getBalance, wallets } from '../../service/payment/wallets';
import { isOver, isStanding, type Made } from './made';

const MONEY = 1_000_000_000;
const methods = ['ZALO', 'MOMO', 'VNP'];

/** Gives a customer plenty of money and coins. What is spent must match what was ordered. */
export function fillPurse(userId: string) {
  for (const method of methods) wallets.state.balances.set(`${userId} ${method}`, MONEY);
  savedPayments.state.saved.set(userId, { cards: [], linkedApps: [{ id: `${userId}-momo`, name: 'MOMO', account: '090 *** 4567' }] });
  payment.state.momoAsksFrom = 90_000;
  const createdAt = new Date().toISOString();
  const coins = { id: 'coins', userId, amount: MONEY, type: 'add', reason: 'complete_event', createdAt } as const;
  loyalty.state.transactions = [coins, ...loyalty.state.transactions];

  const countSpentCoins = () =>
    loyalty.state.transactions.reduce((sum, one) => {
      if (one.userId !== userId) return sum;
      if (one.reason === 'deduct_points') return sum + one.amount;
      return one.reason === 'rollback_deducted_points' ? sum - one.amount : sum;
    }, 0);
  const spentBefore = countSpentCoins();

  return {
    check(made: readonly Made[]) {
      const spent = methods.map((method) => {
        const paid = MONEY - getBalance(userId, method);
        const owed = made.filter((one) => isStanding(one) && one.purchase.payment === method).reduce((sum, { purchase }) => sum + purchase.total, 0);
        return { name: method, paid, owed };
      });
      const coinsOwed = made.filter((one) => !isOver(one)).reduce((sum, one) => sum + one.coins, 0);
      return [...spent, { name: 'coins', paid: countSpentCoins() - spentBefore, owed: coinsOwed }]
        .filter(({ paid, owed }) => paid !== owed)
        .map(({ name, paid, owed }) => `${name}: ${paid} were paid for what costs ${owed}`);
    },
  };
}
