import { combineReducers, createSelector } from '@reduxjs/toolkit';
import { CommonError } from '@/model/errors';
import { MAX_REVIEW_PHOTOS, type MerchantForm, type ReviewPhoto, type RiderForm } from '@/model/review/reviewForm';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { createReducer } from '@/store/createReducer';
import {
  changeMerchantRating,
  changeRiderRating,
  pickPhotoFromGallery,
  removePhoto,
  showReview,
  submitMerchantReview,
  submitRiderReview,
  updateUploadingProgress,
  uploadPhoto,
} from '@/store/review/actions';

type Forms<Form> = Readonly<Record<string, Form | undefined>>;

/** After the end of a session the forms are gone, and a late answer must not create one again. */
function change<Form extends object>(
  forms: Forms<Form>,
  id: string,
  changes: Partial<NoInfer<Form>> | ((form: Form) => Partial<NoInfer<Form>>),
): Forms<Form> {
  const form = forms[id];
  return form ? { ...forms, [id]: { ...form, ...(typeof changes === 'function' ? changes(form) : changes) } } : forms;
}

const sent = { isSent: true, lastError: null };
const emptyRiderForm = { isSent: false, lastError: null, rate: 0, reasonsByRate: {}, note: '' };
const emptyMerchantForm = { isSent: false, lastError: null, rate: null, reason: [], anonymous: false, photos: [] };

/** A form opens with what the customer has written before and not sent. A request without an order opens none. */
function openForms<Form extends RiderForm | MerchantForm>(
  forms: Forms<Form>,
  reviews: readonly ReviewRequestMessage[],
  wanted: ReviewRequestMessage['type'],
  empty: Omit<Form, 'request'>,
): Forms<Form> {
  const opened = reviews.flatMap(({ type, data }) => {
    if (type !== wanted || !data?.orderId) return [];
    const form = forms[data.orderId];
    return [[data.orderId, { ...empty, ...(!form?.isSent && form), request: data }]];
  });
  return { ...forms, ...Object.fromEntries(opened) };
}

const changePhoto = (id: string, changes: Partial<ReviewPhoto>) => (form: MerchantForm) => ({
  photos: form.photos.map((photo) => (photo.id === id ? { ...photo, ...changes } : photo)),
});

const addPhoto = (photos: readonly ReviewPhoto[], id: string, replacedId?: string) =>
  photos.some((photo) => photo.id === replacedId)
    ? photos.map((photo) => (photo.id === replacedId ? { id } : photo))
    : [...photos, { id }].slice(0, MAX_REVIEW_PHOTOS);

/** The forms for rating orders, by order id, with what the customer has written so far. */
export const reviewFormStateReducer = combineReducers({
  riders: createReducer<Forms<RiderForm>>({}, (builder) => {
    builder
      .addCase(showReview, (forms, { payload }) => openForms(forms, payload.reviews, 'REVIEW_REQUEST_RIDER', emptyRiderForm))
      .addCase(changeRiderRating, (forms, { payload }) => change(forms, payload.orderId, payload.changes))
      .addCase(submitRiderReview.success, (forms, { meta }) => change(forms, meta.question.orderId, sent))
      .addCase(submitRiderReview.failure, (forms, { payload, meta }) => change(forms, meta.question.orderId, { lastError: payload }))
      .addCases(sessionEnds, () => ({}));
  }),

  merchants: createReducer<Forms<MerchantForm>>({}, (builder) => {
    builder
      .addCase(showReview, (forms, { payload }) => openForms(forms, payload.reviews, 'REVIEW_REQUEST_MERCHANT', emptyMerchantForm))
      .addCase(changeMerchantRating, (forms, { payload }) => change(forms, payload.orderId, payload.changes))
      .addCase(submitMerchantReview.success, (forms, { meta }) => change(forms, meta.question.orderId, sent))
      .addCase(submitMerchantReview.failure, (forms, { payload, meta }) => change(forms, meta.question.orderId, { lastError: payload }))
      .addCase(pickPhotoFromGallery.success, (forms, { payload, meta: { question } }) =>
        payload ? change(forms, payload.formId, ({ photos }) => ({ photos: addPhoto(photos, payload.photoId, question.replacedId) })) : forms,
      )
      .addCase(removePhoto, (forms, { payload: { formId, photoId } }) =>
        change(forms, formId, ({ photos }) => ({ photos: photos.filter(({ id }) => id !== photoId) })),
      )
      .addCase(uploadPhoto.request, (forms, { payload: { formId, photoId } }) =>
        change(forms, formId, changePhoto(photoId, { error: undefined, progress: undefined, cdnUrl: undefined })),
      )
      .addCase(updateUploadingProgress, (forms, { payload: { formId, photoId, progress } }) =>
        change(forms, formId, changePhoto(photoId, { progress })),
      )
      .addCase(uploadPhoto.success, (forms, { payload, meta: { question } }) =>
        change(forms, question.formId, changePhoto(question.photoId, { cdnUrl: payload })),
      )
      .addCase(uploadPhoto.failure, (forms, { payload, meta: { question } }) =>
        change(forms, question.formId, changePhoto(question.photoId, { error: payload, progress: undefined })),
      )
      .addCases(sessionEnds, () => ({}));
  }),
});

type ReviewForms = ReturnType<typeof reviewFormStateReducer>;

const pickUnsent = <Form extends RiderForm | MerchantForm>(forms: Forms<Form>, isRated: (form: Form) => boolean): Forms<Form> =>
  Object.fromEntries(Object.entries(forms).filter(([, form]) => form && !form.isSent && isRated(form)));

/** After a restart the phone's own copy of a photo is gone: what wasn't uploaded by then has to be chosen again. */
const restorePhoto = ({ id, cdnUrl }: ReviewPhoto): ReviewPhoto => (cdnUrl ? { id: cdnUrl, cdnUrl } : { id, error: CommonError.CANCELLED });

export const toPersist = ({ riders, merchants }: ReviewForms): ReviewForms => ({
  riders: pickUnsent(riders, ({ rate }) => rate > 0),
  merchants: pickUnsent(merchants, ({ rate }) => rate !== null),
});
export const fromPersist = ({ riders = {}, merchants = {} }: Partial<ReviewForms>): ReviewForms => ({
  riders,
  merchants: Object.fromEntries(Object.entries(merchants).map(([id, form]) => [id, form && { ...form, photos: form.photos.map(restorePhoto) }])),
});

const none: readonly ReviewPhoto[] = [];

export const selectRiderForm = (state: RootState, orderId: string) => state.reviewFormState.riders[orderId];
export const selectMerchantForm = (state: RootState, orderId: string) => state.reviewFormState.merchants[orderId];
export const selectReviewPhotos = (state: RootState, orderId: string) => selectMerchantForm(state, orderId)?.photos ?? none;
/** The public addresses of the uploaded photos. */
export const selectReviewPhotoUrls = createSelector([selectReviewPhotos], (photos) => photos.flatMap(({ cdnUrl }) => cdnUrl ?? []));
/** The photos that couldn't be uploaded and are still on the phone, each with its form. */
export const selectFailedPhotos = createSelector([(state: RootState) => state.reviewFormState.merchants], (forms) =>
  Object.entries(forms).flatMap(([formId, form]) =>
    form && !form.isSent ? form.photos.flatMap(({ id, error }) => (error && error !== CommonError.CANCELLED ? { formId, photoId: id } : [])) : [],
  ),
);
