import { inLanguage } from '../language';
import { page, questions } from './page';

export const help = page(
  '💬',
  inLanguage('Bạn cần giúp gì?', 'How can we help?'),
  questions([
    [
      ['Món đến trễ', 'Mở đơn hàng để xem tài xế đang ở đâu và gọi thẳng cho họ. Quá 20 phút so với giờ hẹn, bạn có thể hủy đơn mà không mất phí.'],
      ['My food is late', 'Open your order to see where your rider is and to call them. Once it is 20 minutes late you can cancel it for free.'],
    ],
    [
      ['Thiếu món hoặc sai món', 'Chụp một tấm ảnh rồi gửi từ trang đơn hàng trong vòng 24 giờ. Bạn được hoàn tiền ngay trong ngày.'],
      ['Something is missing or wrong', 'Take a picture and send it from your order within 24 hours. We refund it the same day.'],
    ],
    [
      [
        'Tôi muốn hủy đơn',
        'Trước khi quán nhận đơn, bạn hủy được ngay trong trang đơn hàng. Sau đó bạn gọi tổng đài giúp nhé, vì quán có thể đã nấu xong.',
      ],
      ['I want to cancel', 'Until the merchant accepts, you can cancel on the order’s page. After that please call us: your food may be ready.'],
    ],
    [
      ['Bao giờ tôi nhận lại tiền?', 'Ví điện tử: trong ngày. Thẻ: từ 3 đến 7 ngày làm việc, tùy ngân hàng của bạn.'],
      ['When do I get my money back?', 'To a wallet on the same day. To a card within 3 to 7 working days, depending on your bank.'],
    ],
    [
      ['Coupon không dùng được', 'Xem giá trị đơn tối thiểu và những quán áp dụng trong phần chi tiết của coupon. Mỗi đơn dùng một coupon.'],
      ['My coupon doesn’t work', 'Its details tell the smallest order and the merchants it is for. Each order takes one coupon.'],
    ],
    [
      [
        'Gặp nhân viên hỗ trợ',
        'Gọi <a href="tel:19000000">1900 0000</a> từ 7 đến 23 giờ, hoặc gửi email đến <a href="mailto:support@zorbin.example">support@zorbin.example</a>.',
      ],
      [
        'Talk to a person',
        'Call <a href="tel:19000000">1900 0000</a> from 7 am to 11 pm, or write to <a href="mailto:support@zorbin.example">support@zorbin.example</a>.',
      ],
    ],
  ]),
);
