import type { MerchantReview } from '../../src/model/review/review';
import { makeRateData, type ReviewRequestMessage } from '../../src/model/review/reviewRequest';
import { findCaller, requireCaller, requireOwner } from '../account/account';
import { app } from '../app/app';
import { getCustomer, sendPushTo } from '../app/phone';
import { type Area, defineArea } from '../area';
import { inLanguage, translateFor } from '../language';
import { getMerchant } from '../merchant/merchant';
import { getOrdersOf, requireOrder } from '../order/order';
import type { ServiceOrder } from '../order/orderRecord';
import { toPage } from '../page';
import { refuse } from '../refuse';
import type { seedConfigs } from '../seed/configs';
import type { ServiceReview } from '../seed/reviews';
import type { ServiceUser } from '../seed/users';
import { addReviewPhotos, createUploadForm, findPhoto, type PhotoStore, seedPhotoStore } from './reviewPhotos';
import { getReviews, hasPhotos, hasWords, reviewRecords } from './reviewRecords';

type ReviewState = PhotoStore & {
  /** Requests that were shown, and reviews that were reported, by "customer/id". */
  readonly shownRequests: Set<string>;
  readonly reports: Set<string>;
};

type One = { Params: { orderId: string } };
type Rating = { readonly rate?: number; readonly reason?: readonly string[]; readonly note?: string; readonly photos?: readonly string[] };
type Body = { readonly rider?: Rating; readonly merchant?: Rating; readonly anonymous?: boolean };

const PAGE = 30;
const LONGEST_NOTE = 300;
const MOST_PHOTOS = 3;

/** The customers' ratings of riders and merchants. */
export const review: Area<ReviewState> = defineArea({
  name: 'review',
  seed: () => ({ shownRequests: new Set(), reports: new Set(), ...seedPhotoStore() }),

  routes(api) {
    api.get<{ Params: { merchantId: string }; Querystring: { page?: number; photo?: string; comment?: string } }>(
      '/reviews/merchants/:merchantId',
      (request) => {
        const { page, photo, comment } = request.query;
        const { id } = getMerchant(request.params.merchantId);
        const found = getReviews(id).filter((one) => (photo !== 'true' || hasPhotos(one)) && (comment !== 'true' || hasWords(one)));
        const { docs, ...about } = toPage(found, page, PAGE);
        return translateFor(request, { docs: docs.map((one) => toRecord(one, findCaller(request))), ...about, limit: PAGE });
      },
    );

    api.post<{ Params: { reviewId: string } }>('/reviews/:reviewId/report', (request) => {
      const { id } = requireCaller(request);
      const found = [...reviewRecords.state.byMerchant.values()].flat().find((one) => one.id === request.params.reviewId);
      if (!found) refuse(404, inLanguage('Đánh giá này không còn nữa.', 'This review is gone.'));
      review.state.reports.add(`${id}/${found.id}`);
      return { result: 'success' };
    });

    api.post<One & { Body: Body }>('/users/:userId/orders/:orderId/reviews', (request) => {
      const order = requireOrder(request);
      const user = requireOwner(request);
      if (order.userId !== user.id) refuse(403, inLanguage('Chỉ chủ đơn mới đánh giá được đơn này.', 'Only the host can rate this order.'));
      const { rider, merchant, anonymous = false } = request.body;
      if (rider) rateRider(order, rider);
      if (merchant) rateMerchant(order, merchant, user, anonymous);
      if (!rider && !merchant) refuse(422, 'A review is about the rider or the merchant.');
      return { result: 'success' };
    });

    api.delete<{ Body: { messageIds?: readonly string[] } }>('/users/:userId/state/messages', (request) => {
      const { id } = requireOwner(request);
      for (const messageId of request.body.messageIds ?? []) review.state.shownRequests.add(`${id}/${messageId}`);
      return { result: 'success' };
    });

    api.post<One & { Body: { position?: number; type?: string } }>('/reviews/orders/:orderId/create-upload-url', (request) => {
      const { id } = requireCaller(request);
      if (!getOrdersOf(id).some((one) => one.id === request.params.orderId))
        refuse(404, inLanguage('Không tìm thấy đơn này.', 'This order can’t be found.'));
      return createUploadForm(review.state, id);
    });

    addReviewPhotos(api, () => review.state);
  },

  desk: {
    orders: [
      {
        kind: 'button',
        id: 'reply',
        label: 'The store answers a review',
        hint: 'The latest of the customer on the phone',
        press: replyToLatest,
      },
    ],
    trouble: [
      { kind: 'number', field: 'uploadTime', label: 'Uploading a photo takes (ms)' },
      { kind: 'number', field: 'failsEvery', label: 'Photos that fail to upload: one in', hint: '1: all of them; 0: none' },
    ],
  },
});

type Reasons = Pick<ReturnType<typeof seedConfigs>, 'merchantRateReasons' | 'riderRateReasonsByRate'>;
const getReasons = () => app.state.configs as Partial<Reasons>;
const getMerchantReasons = (rate: number | undefined) => getReasons().merchantRateReasons?.[rate === 1 ? 'like' : 'dislike'] ?? [];

function requireGoodRating({ reason = [], note = '', photos = [] }: Rating, offered: readonly { readonly id: string }[]) {
  if (!Array.isArray(reason) || !reason.every((id) => offered.some((one) => one.id === id))) refuse(422, 'No such reason is offered here.');
  if (typeof note !== 'string') refuse(422, 'The words of a review have to be a text.');
  if ([...note].length > LONGEST_NOTE) refuse(422, inLanguage('Đánh giá của bạn dài quá 300 ký tự.', 'Your review is longer than 300 characters.'));
  if (!Array.isArray(photos) || photos.length > MOST_PHOTOS)
    refuse(422, inLanguage('Mỗi đánh giá có nhiều nhất 3 ảnh.', 'A review can have 3 photos at most.'));
}

const refuseSecond = () => refuse(409, inLanguage('Bạn đã đánh giá đơn hàng này rồi.', 'You’ve rated this order already.'));

function rateRider(order: ServiceOrder, rating: Rating) {
  if (!order.orderReview?.canReviewRider) refuseSecond();
  const offered = Object.entries(getReasons().riderRateReasonsByRate ?? {}).find(([rate]) => rate === String(rating.rate));
  if (!offered) refuse(422, 'A rider gets one to five stars.');
  requireGoodRating(rating, offered[1]);
  order.orderReview = { ...order.orderReview, canReviewRider: false };
}

function rateMerchant(order: ServiceOrder, rating: Rating, user: ServiceUser, isAnonymous: boolean) {
  const { rate, reason = [], note = '', photos = [] } = rating;
  if (!order.orderReview?.canReviewMerchant) refuseSecond();
  if (rate !== 0 && rate !== 1) refuse(422, 'A merchant gets a thumb up or down.');
  requireGoodRating(rating, getMerchantReasons(rate));
  // Stored without the host, because each client gets addresses with the host that it uses.
  const paths = photos.map((url) => findPhoto(review.state, user.id, url) ?? refuse(422, 'These photos were never uploaded.'));
  const { merchantId } = order;
  const added: ServiceReview = {
    id: `${order.id}-review`,
    merchantId,
    userId: user.id,
    userFullName: user.name ?? '',
    isAnonymous,
    createdAt: new Date().toISOString(),
    items: order.dishes.map(({ name }) => name),
    rate,
    reason,
    note,
    photos: paths,
    comments: [],
    isNew: true,
  };
  reviewRecords.state.byMerchant.set(merchantId, [added, ...getReviews(merchantId)]);
  order.orderReview = { ...order.orderReview, canReviewMerchant: false };
}

/** The name of an anonymous author is sent only to the author. */
function toRecord(held: ServiceReview, caller: ServiceUser | undefined) {
  const { id, userId, userFullName, isAnonymous, createdAt, items, rate, reason, note, photos, comments } = held;
  const isHidden = isAnonymous && userId !== caller?.id;
  return {
    id,
    userId: isHidden ? undefined : userId,
    userFullName: isAnonymous ? userFullName.slice(0, 1) + '*'.repeat(userFullName.length - 1) : userFullName,
    createdAt,
    reported: caller !== undefined && review.state.reports.has(`${caller.id}/${id}`),
    items,
    merchant: {
      rate,
      reason: getMerchantReasons(rate)
        .filter((one) => reason.includes(one.id))
        .map(({ id: reasonId, message, imgUrl }) => ({ id: reasonId, message, imgUrl })),
      note,
      photos: photos.map((url) => ({ url })),
      reviewedAt: createdAt,
    },
    comments,
  } satisfies Record<keyof MerchantReview, unknown>;
}

const HOUR = 60 * 60 * 1000;

/** The ratings that a customer is asked for, soon after the delivery. */
export function getReviewRequests(userId: string): readonly ReviewRequestMessage[] {
  const latest = getOrdersOf(userId).find((one) => one.userId === userId && Date.parse(one.deliveredAt ?? '') > Date.now() - HOUR);
  return latest ? makeRateData(latest).map((message) => ({ ...message, id: `${latest.id}-${message.type}` })) : [];
}

/** Whether a request hasn't been shown yet. */
export const isRequestOpen = (userId: string, { id }: ReviewRequestMessage) => !review.state.shownRequests.has(`${userId}/${id}`);

function replyToLatest() {
  const customer = getCustomer();
  const all = [...reviewRecords.state.byMerchant.values()].flat();
  const latest = all.filter(({ userId }) => userId === customer).sort((one, other) => other.createdAt.localeCompare(one.createdAt))[0];
  if (!latest) refuse(409, `${customer} has reviewed nothing yet.`);
  latest.comments = [...latest.comments, { message: reply, photos: [] }];
  const uri = `zorbin://reply?merchantId=${latest.merchantId}&reviewId=${latest.id}`;
  const { name } = getMerchant(latest.merchantId);
  sendPushTo(customer, { uri, ab_uri: uri, text: inLanguage(`${name} đã trả lời đánh giá của bạn`, `${name} has answered your review`) });
}

const reply = inLanguage(
  'Quán đọc rồi nè, cảm ơn bạn nhiều lắm! Lần sau quán tặng bạn phần tráng miệng nhé.',
  'We’ve read it, thank you so much! Next time dessert is on us.',
);
