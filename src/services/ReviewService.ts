import type { Page } from '@/model/page';
import type { MerchantReview, ReviewQuestion } from '@/model/review/review';
import { API } from '@/services/API';
import { path } from '@/services/path';

/** The address and the form fields for uploading a photo, and its public address afterwards. */
type ReviewUploadForm = { readonly cdnUrl: string; readonly url: string; readonly fields: Readonly<Record<string, string>> };

class ReviewService extends API {
  postReview = (userId: string, orderId: string, review: object) =>
    this.post(path`users/${userId}/orders/${orderId}/reviews`, { userId, orderId, ...review });
  getReviews = ({ merchantId, filter }: ReviewQuestion, page: number) =>
    this.get<Page<MerchantReview>>(path`reviews/merchants/${merchantId}`, { page, photo: filter === 'photos', comment: filter === 'comments' });
  reportReview = (reviewId: string) => this.post(path`reviews/${reviewId}/report`);
  createUploadUrl = (orderId: string, position: number) =>
    this.post<ReviewUploadForm>(path`reviews/orders/${orderId}/create-upload-url`, { position, type: 'jpg' });
}

export const reviewService = new ReviewService();
