import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import { CommonError } from '@/model/errors';
import type { MerchantReview, ReviewFilter } from '@/model/review/review';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';
import type { RouteName } from '@/navigation/routes';
import { PickerError } from '@/platform/files/pickerOptions';
import { fake as picker } from '@/platform/files/pickMedia';
import { fake as photos } from '@/platform/files/rewritePhoto';
import { fake as alerts } from '@/platform/messages/alert';
import { fake as toasts } from '@/platform/messages/toast';
import { fake as network } from '@/platform/network/network';
import { fake as vendors } from '@/platform/vendors/callVendor';
import { getMyStatus, logoutSuccess } from '@/store/account/actions';
import { getMerchant } from '@/store/merchant/actions';
import { getOrder } from '@/store/order/actions';
import { selectCurrentOrder } from '@/store/order/orders';
import {
  changeMerchantRating,
  changeRiderRating,
  getMerchantReviews,
  getMoreMerchantReviews,
  pickPhotoFromGallery,
  removePhoto,
  reportMerchantReview,
  showReview,
  showReviewFromOrderHistory,
  submitMerchantReview,
  submitRiderReview,
  uploadPhoto,
} from '@/store/review/actions';
import { selectFailedPhotos, selectReviewPhotos, selectReviewPhotoUrls, selectRiderForm } from '@/store/review/reviewFormState';
import { selectReviews } from '@/store/review/reviewScreen';
import { network as line } from '../../../service/desk';
import { addOrder, setPaid } from '../../../service/order/order';
import { takeStep } from '../../../service/order/orderSteps';
import { review as service } from '../../../service/review/review';
import { getReviews } from '../../../service/review/reviewRecords';
import { kinds, sketchOrder } from '../../../service/seed/orders';

const merchantId = 'pho-hai-ba';
const photo = { uri: 'data:image/jpeg;base64,/9j/2Q==', mimeType: 'image/jpeg', size: 4 };

function deliver(userId: string) {
  const order = addOrder(sketchOrder(userId, kinds['own rider']));
  setPaid(order.id);
  while (order.status !== 'DELIVERED') takeStep(order);
  return order.id;
}

/** A customer at home, whose food has come. */
async function openApp(as = 'lan') {
  const app = await startApp({ as });
  const orderId = deliver(as);
  const arriveAt = async (name: RouteName, params?: object) => {
    app.arriveAt(name, params);
    await app.skip(500);
  };
  await arriveAt('Home');
  const opened = () =>
    app.moves.flatMap(({ payload }) => {
      const { name, params } = payload as { name: string; params?: { params?: { orderId?: string } } };
      return params?.params?.orderId === orderId ? name : [];
    });
  return { ...app, orderId, arriveAt, opened };
}

const riderReview = (orderId: string) => submitRiderReview.request({ orderId, rider: { rate: 5, reason: ['FAST'], note: 'Cảm ơn anh' } });
const merchantReview = (orderId: string, changes = {}) =>
  submitMerchantReview.request({ orderId, merchant: { rate: 1, reason: ['TASTY'], note: 'Ngon!' }, anonymous: false, ...changes });

test('after a delivery the rider’s rating opens by itself, then the merchant’s, and each only once', async () => {
  const app = await openApp();
  app.dispatch(getMyStatus());
  await app.settle();
  expect(app.opened()).toEqual(['RiderRatingScreen']);
  await app.arriveAt('RiderRatingScreen');
  await app.arriveAt('RatingFeedback');
  await app.arriveAt('RiderRatingScreen');
  app.dispatch(riderReview(app.orderId));
  await app.arriveAt('Home');
  expect(app.opened()).toEqual(['RiderRatingScreen', 'MerchantRating']);
  await app.arriveAt('MerchantRating');
  await app.arriveAt('Home');
  expect(vendors.calls.map(({ values }) => values[0])).toEqual(expect.arrayContaining(['Submit Rider Review', 'Close Merchant Review']));
  expect(JSON.stringify(vendors.calls)).not.toContain('Cảm ơn anh');

  await app.arriveAt('Inbox');
  await app.arriveAt('Home');
  app.dispatch(getMyStatus());
  await app.settle();
  expect(app.opened()).toHaveLength(2);
});

test('a customer who goes on elsewhere isn’t followed with the next rating: it waits in the order', async () => {
  const app = await openApp('minh');
  app.dispatch(showReviewFromOrderHistory({ orderId: app.orderId }));
  await app.next(getOrder.success);
  await app.settle();
  await app.arriveAt('RiderRatingScreen');
  await app.arriveAt('Merchant');
  await app.arriveAt('Home');
  expect(app.opened()).toEqual(['RiderRatingScreen']);
});

test('a push that leads from the rating to another order isn’t followed by the next rating', async () => {
  const app = await openApp();
  const { orderId } = app;
  await app.arriveAt('OrderStatus', { orderId });
  app.dispatch(showReviewFromOrderHistory({ orderId }));
  await app.settle();
  await app.arriveAt('RiderRatingScreen', { orderId });
  await app.arriveAt('OrderStatus', { orderId: 'another' });
  expect(app.opened()).toEqual(['RiderRatingScreen']);
});

test('a rating that was pressed in the history doesn’t open over the next screen', async () => {
  const app = await openApp();
  await app.arriveAt('OrderHistory');
  line.state.delay = 2000;
  app.dispatch(showReviewFromOrderHistory({ orderId: app.orderId }));
  await app.arriveAt('Home');
  await app.skip(3000);
  expect(app.actions.map(({ type }) => type)).toContain(getOrder.success.type);
  expect(app.opened()).toEqual([]);
});

test('a request of the service that finds the customer elsewhere than at home waits', async () => {
  const app = await openApp();
  await app.arriveAt('Merchant');
  const { orderId } = app;
  app.dispatch(showReview({ orderId: null, reviews: [{ type: 'REVIEW_REQUEST_RIDER', data: { orderId } } as ReviewRequestMessage] }));
  expect(app.opened()).toEqual([]);
});

test('a request that came without its order opens the screen that says so', async () => {
  const app = await openApp();
  app.dispatch(showReview({ orderId: null, reviews: [{ type: 'REVIEW_REQUEST_RIDER' } as ReviewRequestMessage] }));
  expect(app.moves.at(-1)?.payload).toMatchObject({ name: 'RiderRatingScreen', params: { params: { orderId: '' } } });
  expect(selectRiderForm(app.getState(), '')).toBeUndefined();
});

test('a review with three photos stands first, counts, and opens for all; a second one is refused', async () => {
  const app = await openApp();
  const { orderId } = app;
  app.dispatch(getMerchant.request(merchantId));
  const before = (await app.next(getMerchant.success)).payload;
  app.dispatch(showReviewFromOrderHistory({ orderId }));
  await app.next(getOrder.success);
  await app.settle();
  for (const name of ['soup', 'noodles', 'herbs']) {
    picker.picked = { ...photo, uri: `${photo.uri}#${name}` };
    app.dispatch(pickPhotoFromGallery.request({ formId: orderId, source: 'gallery' }));
    await app.next(pickPhotoFromGallery.success);
  }
  await app.skip(2000);
  const urls = selectReviewPhotoUrls(app.getState(), orderId);
  expect(urls).toHaveLength(3);
  expect(photos.rewritten.map(({ maxSide, quality }) => ({ maxSide, quality }))).toEqual(Array(3).fill({ maxSide: 1024, quality: 0.8 }));

  app.dispatch(merchantReview(orderId));
  await app.next(submitMerchantReview.success);
  expect(toasts.shown).toEqual([expect.stringContaining('Thank you so much!')]);
  app.dispatch(getMerchantReviews.request({ merchantId, filter: 'photos' }));
  const [first] = (await app.next(getMerchantReviews.success)).payload.docs;
  expect(first).toMatchObject({ userId: 'lan', merchant: { rate: 1, note: 'Ngon!', photos: urls.map((url) => ({ url })) } });
  expect((await fetch(urls[0] ?? '')).headers.get('content-type')).toBe('image/jpeg');
  app.dispatch(getMerchant.request(merchantId));
  const after = (await app.next(getMerchant.success)).payload;
  expect(after.commentsCount).toBe((before.commentsCount ?? 0) + 1);
  expect(after.commentPhotosCount).toBe((before.commentPhotosCount ?? 0) + 1);

  app.dispatch(merchantReview(orderId));
  await app.next(submitMerchantReview.failure);
  expect(alerts.shown.at(-1)).toEqual({ title: 'Your review wasn’t sent', message: 'You’ve rated this order already.' });
});

test('an order that is read while its rating is being sent isn’t offered for it again', async () => {
  const app = await openApp();
  const { orderId } = app;
  app.dispatch(getOrder.request({ orderId }));
  await app.next(getOrder.success);
  Object.assign(line.state, { delay: 2000, failingPath: '/reviews' });
  app.dispatch(riderReview(orderId));
  app.dispatch(merchantReview(orderId));
  app.dispatch(getOrder.request({ orderId }));
  await app.next(getOrder.success);
  await app.skip(2000);
  await app.next(submitMerchantReview.success);
  expect(selectCurrentOrder(app.getState(), orderId)?.orderReview).toEqual({ canReviewRider: false, canReviewMerchant: false });
});

test('a review whose answer is late counts once', async () => {
  const app = await openApp();
  const count = getReviews(merchantId).length;
  Object.assign(line.state, { delay: 35_000, failingPath: '/reviews' });
  app.dispatch(merchantReview(app.orderId));
  await app.skip(30_000);
  await app.skip(5000);
  await app.skip(5000);
  await app.next(submitMerchantReview.success);
  expect(getReviews(merchantId)).toHaveLength(count + 1);
  expect(alerts.shown).toEqual([]);
});

test('what was written is kept until it is sent, also over a restart, and goes with the session', async () => {
  const app = await openApp();
  const { orderId } = app;
  const canReview = () => selectCurrentOrder(app.getState(), orderId)?.orderReview?.canReviewRider;
  const open = async () => {
    app.dispatch(showReviewFromOrderHistory({ orderId }));
    await app.next(getOrder.success);
  };
  await open();
  app.dispatch(changeRiderRating({ orderId, changes: { rate: 2, note: 'Hơi trễ' } }));
  line.state.isOffline = true;
  app.dispatch(riderReview(orderId));
  expect(canReview()).toBe(false);
  await app.skip(10_000);
  expect(alerts.shown).toEqual([{ title: 'Your review wasn’t sent', message: expect.stringContaining('press “Rate” in your order') }]);
  expect(canReview()).toBe(true);

  line.state.isOffline = false;
  await app.restart();
  await app.launch();
  await open();
  expect(selectRiderForm(app.getState(), orderId)).toMatchObject({ rate: 2, note: 'Hơi trễ' });
  app.dispatch(riderReview(orderId));
  await app.next(submitRiderReview.success);
  expect(canReview()).toBe(false);
  app.dispatch(logoutSuccess());
  expect(selectRiderForm(app.getState(), orderId)).toBeUndefined();
});

test('photos that the line has broken off start again with it; one that was taken away stays away', async () => {
  const app = await openApp();
  const formId = app.orderId;
  app.dispatch(showReviewFromOrderHistory({ orderId: formId }));
  await app.next(getOrder.success);
  await app.launch();
  network.setConnected(false);
  for (const name of ['soup', 'noodles']) {
    picker.picked = { ...photo, uri: `${photo.uri}#${name}` };
    app.dispatch(pickPhotoFromGallery.request({ formId, source: 'camera' }));
    await app.next(uploadPhoto.failure);
  }
  const [first, second] = selectReviewPhotos(app.getState(), formId);
  expect(toasts.shown).toHaveLength(2);
  network.setConnected(true);
  await app.settle();
  app.dispatch(removePhoto({ formId, photoId: first?.id ?? '' }));
  await app.skip(2000);
  expect(selectReviewPhotos(app.getState(), formId)).toEqual([{ id: second?.id, progress: 1, cdnUrl: expect.stringMatching(/\.jpg$/) }]);

  service.state.failsEvery = 1;
  picker.picked = photo;
  app.dispatch(pickPhotoFromGallery.request({ formId, source: 'gallery', replacedId: second?.id }));
  await app.next(pickPhotoFromGallery.success);
  await app.skip(2000);
  expect(selectReviewPhotos(app.getState(), formId)).toEqual([{ id: photo.uri, error: { code: 503 } }]);
});

test('after a restart uploaded photos are still in the review, and the others count as failed', async () => {
  const app = await openApp();
  const formId = app.orderId;
  app.dispatch(showReviewFromOrderHistory({ orderId: formId }));
  await app.next(getOrder.success);
  await app.settle();
  app.dispatch(changeMerchantRating({ orderId: formId, changes: { rate: 1 } }));
  for (const uploadTime of [0, 60_000]) {
    service.state.uploadTime = uploadTime;
    picker.picked = { ...photo, uri: `${photo.uri}#${uploadTime}` };
    app.dispatch(pickPhotoFromGallery.request({ formId, source: 'gallery' }));
    await app.next(pickPhotoFromGallery.success);
    await app.skip(3000);
  }
  const [cdnUrl = ''] = selectReviewPhotoUrls(app.getState(), formId);
  await app.restart();
  expect(selectReviewPhotos(app.getState(), formId)).toEqual([
    { id: cdnUrl, cdnUrl },
    { id: `${photo.uri}#60000`, error: CommonError.CANCELLED },
  ]);
  // Starting again wouldn't find the photo on the phone.
  await app.launch();
  expect(selectFailedPhotos(app.getState())).toEqual([]);
});

test.each([
  ['closes the picker', PickerError.CANCELLED, {}],
  ['shows no photos to the app', PickerError.NO_LIBRARY_PERMISSION, { alerts: ['ZORBIN could not access your photos'] }],
  ['lets the app take none', PickerError.NO_CAMERA_PERMISSION, { toasts: ['There was an error uploading photo. Please try again!'] }],
])('a customer who %s', async (_, picked, heard) => {
  const app = await openApp();
  picker.picked = picked;
  app.dispatch(pickPhotoFromGallery.request({ formId: app.orderId, source: 'gallery' }));
  await app.settle();
  expect({ alerts: alerts.shown.map(({ title }) => title), toasts: toasts.shown }).toEqual({ alerts: [], toasts: [], ...heard });
});

test('reviews come in pages, and neither a filter nor another merchant leaves a foreign row', async () => {
  const app = await startApp({ as: 'minh' });
  const ask = (filter: ReviewFilter, id = merchantId) => app.dispatch(getMerchantReviews.request({ merchantId: id, filter }));
  const getRows = (id = merchantId) => selectReviews(app.getState(), id).items;
  ask(null);
  for (const length of [30, 60, 65]) {
    await app.settle();
    expect(getRows()).toHaveLength(length);
    app.dispatch(getMoreMerchantReviews.request());
  }
  expect(new Set(getRows().map(({ id }) => id)).size).toBe(65);

  const hasPhotos = ({ merchant }: MerchantReview) => Boolean(merchant.photos?.length);
  ask(null);
  await app.settle();
  app.dispatch(getMoreMerchantReviews.request());
  ask('photos');
  await app.settle();
  expect(getRows().length).toBeGreaterThan(5);
  expect(getRows().every(hasPhotos)).toBe(true);

  app.dispatch(getMoreMerchantReviews.request());
  ask(null, 'tra-sua-may');
  expect(getRows()).toEqual([]);
  await app.settle();
  expect(getRows('tra-sua-may').every(({ id }) => id.startsWith('tra-sua-may'))).toBe(true);
});

test('a report is thanked for once it has arrived', async () => {
  const app = await startApp({ as: 'minh' });
  app.dispatch(getMerchantReviews.request({ merchantId, filter: null }));
  const [first] = (await app.next(getMerchantReviews.success)).payload.docs;
  line.state.failure = '500';
  app.dispatch(reportMerchantReview.request(first?.id ?? ''));
  await app.next(reportMerchantReview.failure);
  expect(toasts.shown).toEqual([]);
  expect(alerts.shown).toHaveLength(1);
  line.state.failure = 'none';
  app.dispatch(reportMerchantReview.request(first?.id ?? ''));
  await app.next(reportMerchantReview.success);
  expect(toasts.shown).toHaveLength(1);
  expect(selectReviews(app.getState(), merchantId).items[0]?.reported).toBe(true);
});
