import { inLanguage } from '../language';
import type { ServiceMerchant } from './merchants/createMerchant';

/** The service's record of a review. The app's version depends on the customer. */
export type ServiceReview = {
  readonly id: string;
  readonly merchantId: string;
  readonly userId: string;
  readonly userFullName: string;
  readonly isAnonymous: boolean;
  readonly createdAt: string;
  readonly items: readonly string[];
  readonly rate: 0 | 1;
  /** Ids of the reasons that the configuration offers. */
  readonly reason: readonly string[];
  readonly note: string;
  readonly photos: readonly string[];
  comments: readonly { readonly message: string | ReturnType<typeof inLanguage>; readonly photos: readonly Photo[] }[];
  /** Written since the service was started. */
  readonly isNew?: boolean;
};
type Photo = { readonly url: string; readonly approved: boolean };

const names = [
  'Phan Thanh Tùng',
  'Đoàn Mỹ Linh',
  'Hoàng Kim Ngân',
  'Vũ Hải Đăng',
  'Bùi Thảo Vy',
  'Mai Anh Khoa',
  'Lý Gia Hân',
  'Tạ Quốc Bảo',
  'Dương Tường Vi',
  'Cao Minh Nhật',
  'Hồ Bích Trâm',
  'Emily Carter',
  'Ngô Trung Kiên',
  'Đinh Ngọc Diệp',
  'Trương Hoài Nam',
  'Park Min-seo',
  'Châu Phương Nhi',
];

const liked = [
  'Nóng hổi, đậm đà, ăn một lần là ghiền.',
  '',
  'Đồ ăn tới vẫn còn nóng, đóng gói gọn gàng. Sẽ đặt lại!',
  'Tuần nào nhà mình cũng gọi quán này, lần nào cũng ngon như lần đầu.',
  '',
  'So good! Tastes just like the place my neighbour took me to.',
  'Phần nhiều, ăn no căng. Nước chấm ngon xuất sắc.',
  '',
  'Quán dễ thương ghê, còn tặng thêm rau và ghi lời chúc lên hộp 😍',
  'Giá này mà chất lượng vậy là quá ổn.',
  '',
  'Mình dặn ít cay, quán nhớ làm đúng. Cảm ơn quán nhiều nha.',
  'Lần đầu gọi thử theo lời bạn giới thiệu. Không thất vọng chút nào, món chính mềm, thơm, nêm vừa miệng, rau tươi và sạch. Cuối tuần sẽ dẫn cả nhà tới quán ăn tại chỗ cho biết.',
  '',
];
const disliked = [
  'Món tới hơi nguội, chắc do trời mưa. Mong lần sau tốt hơn.',
  '',
  'Hôm nay phần ăn ít hơn mọi khi.',
  'Thiếu mất một phần nước chấm, gọi quán thì quán xin lỗi rồi gửi bù.',
];

const likes = [['TASTY'], ['TASTY', 'PACKED'], ['FRESH', 'TASTY', 'WORTH_IT'], [], ['WORTH_IT'], ['PACKED']];
const dislikes = [['COLD'], ['SMALL'], ['WRONG_DISH', 'SPILLED']];

const thanks = inLanguage(
  'Cảm ơn bạn đã ủng hộ quán! Hẹn gặp lại bạn lần sau nhé.',
  'Thank you for your support! We look forward to cooking for you again.',
);
const sorry = inLanguage(
  'Quán xin lỗi bạn về đơn hàng này. Lần tới bạn ghi chú để quán làm kỹ hơn nhé!',
  'We’re sorry about this order. Leave us a note next time, and we’ll take extra care!',
);

const HOUR = 60 * 60 * 1000;
/** Has enough reviews for several pages. */
const MOST_REVIEWED = 'pho-hai-ba';

/** The reviews of a merchant, newest first. */
export function seedReviews(merchant: ServiceMerchant, place: number, now = Date.now()): readonly ServiceReview[] {
  if (!merchant.rating) return [];
  const count = merchant.id === MOST_REVIEWED ? 65 : 4 + ((place * 7) % 22);
  return Array.from({ length: count }, (_, index) => createReview(merchant, place + index, index, now));
}

/** `turn` selects the texts, so that neighbouring reviews differ. */
function createReview({ id: merchantId, dishes }: ServiceMerchant, turn: number, index: number, now: number): ServiceReview {
  const isLiked = turn % 7 !== 5;
  const ordered = dishes.filter((_, place) => place % 5 === turn % 5).slice(0, 1 + (turn % 5));
  const isLansOwn = merchantId === MOST_REVIEWED && index === 3;
  const hasPhotos = turn % 4 === 1;
  return {
    id: `${merchantId}-review-${index + 1}`,
    merchantId,
    userId: isLansOwn ? 'lan' : `customer-${turn % names.length}`,
    userFullName: isLansOwn ? 'Nguyễn Thị Lan' : (names[turn % names.length] ?? ''),
    isAnonymous: !isLansOwn && turn % 9 === 2,
    createdAt: new Date(now - (index + 1) * 31 * HOUR).toISOString(),
    items: ordered.map(({ name }) => name),
    rate: isLiked ? 1 : 0,
    reason: (isLiked ? likes[turn % likes.length] : dislikes[turn % dislikes.length]) ?? [],
    note: (isLiked ? liked[turn % liked.length] : disliked[turn % disliked.length]) ?? '',
    photos: hasPhotos ? ordered.slice(0, 1 + (index % 3)).flatMap(({ imageUrl }) => imageUrl ?? []) : [],
    comments: turn % 6 === 5 ? [{ message: isLiked ? thanks : sorry, photos: getReplyPhotos(ordered, turn) }] : [],
  };
}

/** Photos of a merchant are shown only after a check. */
const getReplyPhotos = (dishes: ServiceMerchant['dishes'], turn: number): readonly Photo[] =>
  turn % 12 === 5 ? dishes.slice(0, 3).flatMap(({ imageUrl }, place) => (imageUrl ? [{ url: imageUrl, approved: place !== 1 }] : [])) : [];
