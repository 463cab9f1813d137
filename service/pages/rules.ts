import { inLanguage } from '../language';
import { chapters, page } from './page';

export const terms = page(
  '📜',
  inLanguage('Điều khoản & điều kiện', 'Terms & Conditions'),
  chapters([
    [
      [
        '1. Đặt món',
        'Đơn có hiệu lực khi quán nhận. Quán nấu món, tài xế giao món, còn ZORBIN kết nối ba bên và chịu trách nhiệm khi có chuyện không ổn.',
      ],
      [
        '1. Ordering',
        'An order stands once the merchant accepts it. The merchant cooks, the rider delivers, and ZORBIN brings you together and answers for it when something goes wrong.',
      ],
    ],
    [
      ['2. Giá và phí', 'Giá món đã gồm thuế. Bạn thấy phí giao hàng và mọi phụ phí trước khi đặt, và không trả thêm khoản nào khác.'],
      ['2. Prices and fees', 'Prices include tax. You see the delivery fee and every surcharge before you order, and pay nothing beyond them.'],
    ],
    [
      ['3. Hủy đơn', 'Hủy miễn phí trước khi quán nhận đơn. Sau đó, phần món đã nấu có thể không được hoàn tiền.'],
      ['3. Cancelling', 'Free until the merchant accepts. After that, food already cooked may not be refunded.'],
    ],
    [
      ['4. Khiếu nại', 'Báo cho ZORBIN trong vòng 24 giờ sau khi nhận món, kèm ảnh nếu có. Bạn được trả lời trong ngày.'],
      ['4. Complaints', 'Tell us within 24 hours of receiving your food, with a picture if you can. We answer the same day.'],
    ],
    [
      ['5. Tài khoản', 'Mỗi người một tài khoản, gắn với số điện thoại của chính mình. Tài khoản dùng để gian lận sẽ bị khóa.'],
      ['5. Your account', 'One account for each person, with their own phone number. Accounts used for fraud are blocked.'],
    ],
  ]),
);

export const privacy = page(
  '🔒',
  inLanguage('Chính sách bảo vệ dữ liệu cá nhân', 'Personal Data Protection Policy'),
  chapters([
    [
      ['ZORBIN biết gì về bạn', 'Tên, số điện thoại, địa chỉ giao và những món bạn đã đặt. Vị trí của bạn chỉ được đọc khi bạn cho phép.'],
      ['What we know about you', 'Your name, phone number, addresses and what you have ordered. We read your position only if you allow it.'],
    ],
    [
      ['Để làm gì', 'Để giao món, hoàn tiền và gợi ý quán hợp khẩu vị. ZORBIN không bán dữ liệu của bạn.'],
      ['What it is for', 'To deliver your food, to refund you and to suggest places you may like. We never sell it.'],
    ],
    [
      ['Ai thấy được', 'Quán thấy tên và món của bạn. Tài xế thấy địa chỉ và gọi cho bạn qua tổng đài cho đến khi giao xong.'],
      ['Who sees it', 'The merchant sees your name and order. The rider sees your address, and can call you until the food is there.'],
    ],
    [
      ['Quyền của bạn', 'Bạn có thể xem, sửa hoặc xóa tài khoản bất cứ lúc nào trong mục Trang của tôi.'],
      ['Your rights', 'You can read, correct or delete your account at any time on My Page.'],
    ],
  ]),
);
