import { inLanguage } from '../language';
import { chapters, page } from './page';

const day = chapters([
  [
    ['5:10', 'Ly cà phê sữa đá đầu tiên ở góc đường Trần Não. “Không có nó thì xe cũng không chạy”, anh Hùng cười.'],
    ['5:10', 'The first iced coffee, at the corner of Trần Não. “Without it the bike won’t start either,” Hùng says.'],
  ],
  [
    ['11:40', 'Giờ cao điểm. Ba tô phở, hai hộp cơm tấm, một khách hẹn ở cổng màu xanh.'],
    ['11:40', 'Lunch. Three bowls of phở, two boxes of broken rice, and somebody waiting at a blue gate.'],
  ],
  [
    ['21:30', 'Đơn cuối là của một em bé sốt cao đòi ăn cháo. “Đơn đó em chạy nhanh nhất ngày.”'],
    ['21:30', 'The last order is rice porridge for a child with a fever. “That one was the fastest of the day.”'],
  ],
]);

const more = (text: string, elsewhere: string) => `<p><a href="/pages/stories/pho">${text}</a></p><p><a href="/pages/elsewhere">${elsewhere}</a></p>`;

/** Shown as a message of the inbox, where only links to pages below this one work. */
export const stories = page(
  '🏍️',
  inLanguage('Một ngày của anh Hùng', 'A day with Hùng'),
  inLanguage(
    day.$vi + more('Đọc tiếp: nồi phở lúc nửa đêm', 'Trang của người khác'),
    day.$en + more('Next: a pot of phở at midnight', 'Somebody else’s page'),
  ),
);

export const phoStory = page(
  '🍜',
  inLanguage('Nồi phở lúc nửa đêm', 'A pot of phở at midnight'),
  inLanguage(
    '<p>Hai Bà nhóm bếp lúc 0 giờ. Xương bò, gừng nướng, và mười hai tiếng kiên nhẫn.</p>',
    '<p>Hai Bà lights the stove at midnight. Beef bones, charred ginger and twelve hours of patience.</p>',
  ),
);
