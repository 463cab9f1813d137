import { reduceNationalCode } from '../../src/utils/phoneNumber';
import type { Words } from '../chat/chatChannel';
import { type InLanguage, inLanguage } from '../language';
import type { ServiceOrder } from '../order/orderRecord';

const say = ($vi: string, $en: string): Words => ({ text: inLanguage($vi, $en) });

/** The usual national form of a phone number. */
export const toLocalNumber = (phone: string) => reduceNationalCode(phone).replace(/(\d{3})(\d{3})(\d{4})/, '$1 $2 $3');

const toWords = (text: InLanguage): Words => ({ text });

/** A photo of the food before it leaves the kitchen. */
export const photoOfFood = ({ dishes, id }: ServiceOrder): Words => ({
  file: { url: dishes[0]?.imageUrl ?? '', name: `${id}.webp`, type: 'image/webp', size: 32_000 },
});

export const videoOfFood = ({ id }: ServiceOrder): Words => ({
  file: { url: '/videos/pho.mp4', name: `${id}.mp4`, type: 'video/mp4', size: 420_000 },
});

const helpPage: Words = {
  text: '/pages/help',
  preview: {
    url: '/pages/help',
    title: inLanguage('Bạn cần giúp gì?', 'How can we help?'),
    description: inLanguage('Món đến trễ, thiếu món, hoàn tiền, hủy đơn', 'Late food, missing items, refunds, cancelling'),
    imageUrl: '/pictures/1f4ac.webp',
  },
};

function tellPlace({ status, fromName, chat }: ServiceOrder): Words {
  if (!chat || status === 'DELIVERED') return say('Dạ em đang đứng trước cửa đây ạ.', 'I’m right at your door.');
  if (status === 'PICKED') return say('Dạ em lấy món rồi, khoảng 5 phút nữa em tới ạ.', 'I’ve got your food and I’ll be there in about 5 minutes.');
  return say(`Dạ em đang chờ món ở ${fromName}, bếp sắp xong rồi ạ.`, `I’m waiting at ${fromName}. The kitchen is almost done.`);
}

type Topic = { readonly words: readonly string[]; readonly answer: (order: ServiceOrder, phone: string) => readonly Words[] };

/** Topics by words without accents, with the rider's answers. */
const topics: readonly Topic[] = [
  { words: ['video', 'clip', 'quay'], answer: (order) => [videoOfFood(order)] },
  {
    words: ['anh mon', 'chup', 'hinh', 'buc anh', 'photo', 'picture', 'show me'],
    answer: (order) => [say('Dạ đây ạ, còn nóng hổi!', 'Here you are, still steaming!'), photoOfFood(order)],
  },
  {
    words: ['goi', 'so dien thoai', 'call', 'phone', 'number'],
    answer: (_, phone) => [say(`Dạ mình gọi em số ${toLocalNumber(phone)} nhé.`, `You can reach me at ${toLocalNumber(phone)}.`)],
  },
  {
    words: ['thieu', 'sai mon', 'hoan tien', 'missing', 'wrong', 'refund', 'forgot'],
    answer: () => [
      say('Dạ em xin lỗi ạ. Mình báo ở đây là được hoàn tiền trong ngày.', 'I’m sorry about that. Tell them here and it’s refunded today.'),
      helpPage,
    ],
  },
  {
    words: ['o dau', 'toi dau', 'toi chua', 'bao lau', 'khi nao', 'lau qua', 'where', 'how long', 'when', 'how far', 'late'],
    answer: (order) => [tellPlace(order), ...(order.status === 'PICKED' ? [photoOfFood(order)] : [])],
  },
  {
    words: ['cong', 'sanh', 'bao ve', 'le tan', 'gate', 'lobby', 'guard', 'reception', 'entrance', 'downstairs'],
    answer: () => [say('Dạ, em tới đó rồi nhắn mình xuống nhé.', 'Got it. I’ll write to you when I’m there.')],
  },
  {
    words: ['tang', 'phong', 'can ho', 'thang may', 'floor', 'room', 'apartment', 'elevator', 'upstairs', 'door'],
    answer: () => [say('Dạ, em mang lên tận cửa cho mình ạ.', 'Sure, I’ll bring it up to your door.')],
  },
  {
    words: ['dua', 'muong', 'nia', 'khan giay', 'chopsticks', 'spoon', 'fork', 'napkin', 'napkins'],
    answer: () => [say('Dạ có đủ trong túi rồi ạ, em vừa xem lại.', 'It’s all in the bag, I’ve just checked.')],
  },
  {
    words: ['tuong ot', 'nuoc mam', 'rau', 'chanh', 'sauce', 'chili', 'lime', 'herbs', 'spicy'],
    answer: () => [say('Dạ để em xin quán thêm một phần ạ 🌶️', 'I’ll ask them for an extra one 🌶️')],
  },
  {
    words: ['tien mat', 'tien le', 'thoi', 'tien thua', 'cash', 'change', 'pay'],
    answer: () => [say('Dạ em có tiền thối, mình cứ đưa tờ 500 cũng được ạ.', 'I have change, a 500 note is fine.')],
  },
  {
    words: ['mua', 'uot', 'rain', 'raining', 'wet'],
    answer: () => [say('Dạ mưa to lắm, nhưng món thì vẫn khô ráo ạ ☔', 'It’s pouring, but your food is dry ☔')],
  },
  {
    words: ['cam on', 'cam on em', 'thank', 'thanks', 'great', 'tuyet'],
    answer: () => [say('Dạ không có gì ạ. Chúc mình ngon miệng! 😋', 'You’re welcome. Enjoy your meal! 😋')],
  },
  { words: ['xin chao', 'chao', 'alo', 'em oi', 'hello', 'hi', 'hey'], answer: (order) => [say('Dạ em chào mình ạ!', 'Hello!'), tellPlace(order)] },
];

const others = [
  inLanguage('Dạ, em hiểu rồi ạ.', 'Alright, got it.'),
  inLanguage('Dạ vâng ạ 👍', 'Okay 👍'),
  inLanguage('Dạ, em ghi nhớ rồi ạ.', 'Noted, thanks for telling me.'),
];

/** The rider's answer to a text without accents. */
export function findAnswer(text: string, order: ServiceOrder, phone: string, count: number): readonly Words[] {
  const plain = ` ${text.replace(/[^a-z\d]+/g, ' ')} `;
  const topic = topics.find(({ words }) => words.some((word) => plain.includes(` ${word} `)));
  return topic?.answer(order, phone) ?? [toWords(others[count % others.length] ?? inLanguage('Dạ.', 'Okay.'))];
}

export const thanksForPhoto = say('Dạ em thấy rồi ạ, cảm ơn mình!', 'I can see it now, thank you!');
