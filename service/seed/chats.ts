import type { ServiceChannel, ServiceMessage, Words } from '../chat/chatChannel';
import { inLanguage } from '../language';
import { merchant } from '../merchant/merchant';
import { photoOfFood, toLocalNumber } from './riderWords';

type Side = 'customer' | 'rider';
type Said = readonly [side: Side, minutesLater: number, words: Words];

const said = (side: Side, minutesLater: number, $vi: string, $en: string): Said => [side, minutesLater, { text: inLanguage($vi, $en) }];

/** The conversations about each customer's last orders, by the order's age in days. */
const stories: Readonly<Record<number, (channel: ServiceChannel) => readonly Said[]>> = {
  1: ({ riderPhone }) => [
    said('rider', 2, 'Dạ em chào mình, em đang đợi món ở quán ạ.', 'Hello! I’m waiting for your food.'),
    said('customer', 1, 'Mình ở sảnh B nha, cổng xanh đó', 'I’m at lobby B, the blue gate'),
    said('rider', 0, 'Dạ em biết chỗ đó ạ.', 'I know that one.'),
    said(
      'rider',
      9,
      `Em tới rồi ạ. Không thấy em thì gọi số ${toLocalNumber(riderPhone)} nhé.`,
      `I’m here. If you don’t see me, call ${toLocalNumber(riderPhone)}.`,
    ),
    said('customer', 1, 'Mình thấy bạn rồi', 'I can see you'),
    said('customer', 34, 'Bạn ơi, hình như bạn để quên áo mưa ở quầy lễ tân 🙈', 'I think you left your raincoat at the reception 🙈'),
    said('rider', 3, 'Trời ơi em cảm ơn nhiều ạ! Mai em ghé lấy được không ạ?', 'Oh no, thank you so much! Can I pick it up tomorrow?'),
  ],
  2: ({ order }) => [
    said('customer', 1, 'Bạn ơi cho mình xin thêm tương ớt nhé', 'Could you ask for some extra chili sauce?'),
    said('rider', 1, 'Dạ có rồi ạ, em chụp cho mình coi nè', 'Got it, have a look'),
    ['rider', 0, photoOfFood(order)],
  ],
  3: playDishes,
};

const remarks = [
  inLanguage('Món này đỉnh', 'That one is the best'),
  inLanguage('Trời lạnh ăn là hết ý', 'Perfect when it’s cold'),
  inLanguage('Ăn khuya nhớ món này', 'I dream of it at night'),
  inLanguage('Ngày nào cũng được', 'I could eat it every day'),
  inLanguage('Mẹ em cũng mê', 'Even my mother loves it'),
];

/** The rider was stuck in a lift, so they played a game: naming dishes in turn. */
function playDishes(): readonly Said[] {
  const dishes = merchant.state.merchants.flatMap((one) => one.dishes.slice(0, 8).map(({ name }) => ({ name, at: one.name }))).slice(0, 306);
  return [
    said('rider', 1, 'Dạ thang máy kẹt rồi, em đợi với mình luôn ạ.', 'The lift is stuck, so I’m waiting down here with your order.'),
    said(
      'customer',
      1,
      'Chán ghê. Chơi kể tên món ngon không? Ai hết món trước thua!',
      'What a pity. Let’s play: name a dish, whoever runs out loses!',
    ),
    ...dishes.map(({ name, at }, index): Said => {
      const remark = remarks[index % remarks.length];
      const text = index % 4 === 0 && remark ? inLanguage(`${name} của ${at}. ${remark.$vi}!`, `${name} from ${at}. ${remark.$en}!`) : `${name}!`;
      return [index % 2 === 0 ? 'rider' : 'customer', index % 3 === 0 ? 0.5 : 0.1, { text }];
    }),
    said('customer', 1, 'Thôi mình thua rồi 😂', 'Okay, you win 😂'),
    said('rider', 1, 'Thang máy chạy lại rồi ạ, em lên liền!', 'The lift is moving again. On my way up!'),
  ];
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** The conversation about an order from before the service was started. */
export function seedConversation(channel: ServiceChannel) {
  const { id, order, customer, rider, messages, readAt, deliveredAt } = channel;
  let at = Date.parse(order.assignedAt ?? '');
  const days = Math.round((Date.now() - at) / DAY);
  for (const [side, minutesLater, words] of stories[days]?.(channel) ?? []) {
    at += Math.max(1, minutesLater * MINUTE);
    const message: ServiceMessage = {
      ...words,
      id: `${id}-${messages.length}`,
      type: words.file ? 'file' : 'user',
      createdAt: at,
      sender: side === 'rider' ? rider : customer,
    };
    messages.push(message);
  }
  for (const { userId } of [customer, rider]) {
    readAt.set(userId, at);
    deliveredAt.set(userId, at);
  }
  // Stays open, because the rider has left a raincoat.
  if (days === 1) channel.isClosed = false;
}
