import { inLanguage } from '../language';
import { bridge, elsewhere } from './bridge';
import { challenges } from './challenges';
import { help } from './help';
import { type Page, page } from './page';
import { privacy, terms } from './rules';
import { phoStory, stories } from './stories';

/** The business form. The address after sending ends with what the app waits for. */
const form = (company: string, phone: string, send: string) => `
  <form action="/pages/business/formResponse">
    <label>${company}<input name="company" required></label>
    <label>${phone}<input name="phone" type="tel" required></label>
    <button>${send}</button>
  </form>`;

/** Tells the app that the page is the last one, so that it reads the address. */
const tellResult = (message: string) => `<script src="/pages/tellResult.js" data-message="${message}" defer></script>`;

/** The service's own web pages, by the names in the app's settings. */
export const pages: Readonly<Record<string, Page>> = {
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
    inLanguage('Bán hàng cùng ZORBIN', 'Sell with ZORBIN'),
    inLanguage('<p>Bạn lo nấu, ZORBIN lo giao. Đăng ký chỉ mất 5 phút.</p>', '<p>You cook, we deliver. Signing up takes five minutes.</p>'),
  ),
  riders: page(
    '🏍️',
    inLanguage('Trở thành tài xế ZORBIN', 'Drive with ZORBIN'),
    inLanguage('<p>Tự chọn giờ chạy, nhận tiền mỗi ngày.</p>', '<p>Choose your hours, get paid every day.</p>'),
  ),
  terms,
  privacy,
  help,
  walletLinked: page(
    '👛',
    inLanguage('Về ZORBIN thôi', 'Back to ZORBIN'),
    inLanguage(tellResult('ZR_VTP_LINK_ACCOUNT_RESULT'), tellResult('ZR_VTP_LINK_ACCOUNT_RESULT')),
  ),
  'app/paymentResult.html': page(
    '💳',
    inLanguage('Về ZORBIN thôi', 'Back to ZORBIN'),
    inLanguage(tellResult('ZR_EPAY_PAYMENT_RESULT'), tellResult('ZR_EPAY_PAYMENT_RESULT')),
  ),
  bridge,
  elsewhere,
  claim: page(
    '🙋',
    inLanguage('Mở khóa tài khoản', 'Unlock your account'),
    inLanguage('<p>ZORBIN sẽ xem lại và trả lời bạn trong 24 giờ.</p>', '<p>We will look into it and answer you within 24 hours.</p>'),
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
      '<p>Cứ trả 1.000đ là bạn được một xu. Vượt thử thách để có thêm.</p>',
      '<p>Every 1.000đ that you pay earns a coin. Challenges earn more.</p>',
    ),
  ),
  voucher: page(
    '📚',
    inLanguage('Nhà sách Trang Giấy', 'Trang Giấy Books'),
    inLanguage('<p>Chọn sách, rồi dán mã ở bước thanh toán.</p>', '<p>Choose your books and paste the code when you pay.</p>'),
  ),
  challenges,
  stories,
  'stories/pho': phoStory,
  business: page(
    '📦',
    inLanguage('Giao hàng cho doanh nghiệp', 'Deliveries for businesses'),
    inLanguage(form('Tên công ty', 'Số điện thoại', 'Gửi đăng ký'), form('Company', 'Phone', 'Sign up')),
  ),
  'business/formResponse': page(
    '✅',
    inLanguage('Đã nhận đăng ký', 'We have got it'),
    inLanguage('<p>ZORBIN sẽ sớm gọi cho bạn.</p>', '<p>We will call you soon.</p>'),
  ),
};
