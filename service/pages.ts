import type { FastifyInstance, FastifyRequest } from 'fastify';
import { type InLanguage, inLanguage, speakTo } from './language';
import { emoji } from './pictures';
import { refuse } from './refuse';

type Page = { readonly picture: string; readonly title: InLanguage; readonly body: InLanguage };

const page = (picture: string, title: InLanguage, body: InLanguage): Page => ({ picture: emoji(picture), title, body });

/** Sent by the business form; where it leads ends with what the app waits for. */
const form = (company: string, phone: string, send: string) => `
  <form action="/pages/business/formResponse">
    <label>${company}<input name="company" required></label>
    <label>${phone}<input name="phone" type="tel" required></label>
    <button>${send}</button>
  </form>`;

/** The service's own web pages, as the app's settings name them. */
const pages: Readonly<Record<string, Page>> = {
  about: page(
    '🛵',
    inLanguage('Món ngon, giao nóng hổi', 'Good food, still hot'),
    inLanguage(
      '<p>ZORBIN mang món bạn thèm từ quán quen trong phố đến tận cửa.</p>',
      '<p>ZORBIN brings what you crave from the places you love to your door.</p>',
    ),
  ),
  merchants: page(
    '🏪',
    inLanguage('Bán món cùng ZORBIN', 'Sell with ZORBIN'),
    inLanguage(
      '<p>Quán của bạn nấu, chúng tôi lo phần giao. Đăng ký chỉ mất 5 phút.</p>',
      '<p>You cook, we deliver. Signing up takes five minutes.</p>',
    ),
  ),
  riders: page(
    '🏍️',
    inLanguage('Chạy xe cùng ZORBIN', 'Ride with ZORBIN'),
    inLanguage('<p>Tự chọn giờ chạy, nhận tiền mỗi ngày.</p>', '<p>Choose your hours, get paid every day.</p>'),
  ),
  terms: page(
    '📜',
    inLanguage('Điều khoản sử dụng', 'Terms of use'),
    inLanguage(
      '<h2>1. Đặt món</h2><p>Đơn được xác nhận khi quán nhận. Bạn có thể hủy miễn phí trước khi có tài xế.</p><h2>2. Thanh toán</h2><p>Giá đã gồm thuế. Phí giao hiện rõ trước khi bạn đặt.</p><h2>3. Khiếu nại</h2><p>Báo cho chúng tôi trong vòng 24 giờ sau khi nhận món.</p>',
      '<h2>1. Ordering</h2><p>An order stands once the merchant accepts it. Until a rider is assigned you can cancel it for free.</p><h2>2. Paying</h2><p>Prices include tax. You see the delivery fee before you order.</p><h2>3. Complaints</h2><p>Tell us within 24 hours of receiving your food.</p>',
    ),
  ),
  privacy: page(
    '🔒',
    inLanguage('Chính sách bảo mật', 'Privacy'),
    inLanguage(
      '<p>Chúng tôi chỉ dùng số điện thoại và địa chỉ của bạn để giao món. Bạn có thể xóa tài khoản bất cứ lúc nào.</p>',
      '<p>We use your phone number and address to deliver your food, and for nothing else. You can delete your account at any time.</p>',
    ),
  ),
  help: page(
    '💬',
    inLanguage('Bạn cần giúp gì?', 'How can we help?'),
    inLanguage(
      '<h2>Món đến trễ?</h2><p>Theo dõi tài xế trong trang đơn hàng, hoặc gọi tổng đài.</p><h2>Thiếu món?</h2><p>Gửi ảnh trong mục Đơn hàng, chúng tôi hoàn tiền trong ngày.</p>',
      '<h2>Late?</h2><p>Follow your rider on the order’s page, or call us.</p><h2>Something missing?</h2><p>Send a picture from your order. We refund it the same day.</p>',
    ),
  ),
  claim: page(
    '🙋',
    inLanguage('Mở khóa tài khoản', 'Unlock your account'),
    inLanguage('<p>Chúng tôi sẽ xem lại và trả lời bạn trong 24 giờ.</p>', '<p>We will look into it and answer you within 24 hours.</p>'),
  ),
  store: page(
    '📲',
    inLanguage('Cửa hàng ứng dụng', 'App store'),
    inLanguage('<p>Phiên bản mới nhất đang chờ bạn ở đây.</p>', '<p>The newest version waits for you here.</p>'),
  ),
  coins: page(
    '🪙',
    inLanguage('Cách kiếm xu', 'How to earn coins'),
    inLanguage(
      '<p>Mỗi 1.000đ món ăn là một xu. Hoàn thành thử thách để nhận thêm.</p>',
      '<p>Every 1.000đ of food earns a coin. Challenges earn more.</p>',
    ),
  ),
  challenges: page(
    '🏆',
    inLanguage('Thử thách', 'Challenges'),
    inLanguage(
      '<h2><a href="/pages/challenge?challengeId=lunch">Ba bữa trưa</a></h2><p>Đặt ba bữa trưa trong tuần, nhận 300 xu.</p>',
      '<h2><a href="/pages/challenge?challengeId=lunch">Three lunches</a></h2><p>Order three lunches this week for 300 coins.</p>',
    ),
  ),
  challenge: page(
    '🥢',
    inLanguage('Ba bữa trưa', 'Three lunches'),
    inLanguage('<p>Đã đặt 1 trên 3. Còn 4 ngày.</p>', '<p>1 of 3 ordered. 4 days left.</p>'),
  ),
  business: page(
    '📦',
    inLanguage('Giao hàng cho doanh nghiệp', 'Deliveries for businesses'),
    inLanguage(form('Tên công ty', 'Số điện thoại', 'Gửi đăng ký'), form('Company', 'Phone', 'Sign up')),
  ),
  'business/formResponse': page(
    '✅',
    inLanguage('Đã nhận đăng ký', 'We have got it'),
    inLanguage('<p>Chúng tôi sẽ gọi cho bạn sớm.</p>', '<p>We will call you soon.</p>'),
  ),
};

export function addPages(server: FastifyInstance) {
  server.get<{ Params: { '*': string }; Querystring: { language?: string } }>('/pages/*', (request, reply) => {
    const found = pages[request.params['*']] ?? refuse(404, 'There is no such page.');
    return reply.type('text/html').send(draw(request, found));
  });
}

/** In the language that the address names, or else the reader's own. */
function draw(request: FastifyRequest<{ Querystring: { language?: string } }>, found: Page) {
  const { picture, title, body } = speakTo(request, found, request.query.language) as Record<keyof Page, string>;
  return `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="/pictures/1f35c.webp">
<style>
  body { margin: 0; font: 16px/1.5 Roboto, system-ui, sans-serif; color: #21272f; background: #fff }
  header { padding: 32px 24px 28px; text-align: center; background: linear-gradient(#e0f7f6, #fff) }
  img { width: 112px; height: 112px }
  h1 { margin: 16px 0 0; font-size: 24px; line-height: 1.25 }
  main { max-width: 560px; margin: 0 auto; padding: 0 24px 40px }
  h2 { margin: 24px 0 4px; font-size: 17px }
  p { margin: 0 0 12px; color: #44505c }
  a { color: #239699 }
  label { display: block; margin: 0 0 16px; color: #44505c }
  input { box-sizing: border-box; width: 100%; height: 48px; margin-top: 4px; padding: 0 14px; font: inherit; border: 1px solid #d1d7e3; border-radius: 12px }
  button { width: 100%; height: 48px; font: inherit; font-weight: 500; color: #fff; background: #3ac5c9; border: 0; border-radius: 12px }
</style>
<header><img src="${picture}" alt=""><h1>${title}</h1></header>
<main>${body}</main>`;
}
