import { call, put, race, select, take } from 'typed-redux-saga';
import { alertFailure } from '@/effects/alertOnFailure';
import { apiCall } from '@/effects/apiCall';
import { uploadWithProgress } from '@/effects/review/uploadWithProgress';
import { every, latest } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import { CommonError } from '@/model/errors';
import { openSettings } from '@/platform/device/permissions';
import { PickerError } from '@/platform/files/pickerOptions';
import { pickMedia } from '@/platform/files/pickMedia';
import { rewritePhoto } from '@/platform/files/rewritePhoto';
import { ask } from '@/platform/messages/ask';
import { showToast } from '@/platform/messages/toast';
import { sendEvent } from '@/platform/vendors/analytics';
import { reviewService } from '@/services/ReviewService';
import { sessionEnds } from '@/store/account/actions';
import { changeNetworkState } from '@/store/app/actions';
import { type OnePhoto, type PhotoWish, pickPhotoFromGallery, removePhoto, updateUploadingProgress, uploadPhoto } from '@/store/review/actions';
import { selectFailedPhotos, selectReviewPhotos } from '@/store/review/reviewFormState';

const REVIEW_PHOTO = { maxSide: 1024, quality: 0.8 };

export function* reviewFormWatcher() {
  yield* latest(pickPhotoFromGallery, pickPhoto);
  yield* every(pickPhotoFromGallery.success, startUpload);
  yield* every(uploadPhoto, upload);
  yield* every(changeNetworkState, retryUploads);
}

function* pickPhoto({ formId, source }: PhotoWish) {
  sendEvent(source === 'camera' ? 'Taking Photo from Camera' : 'Attached from Library');
  try {
    const { uri } = yield* call(() => pickMedia({ source: source === 'camera' ? 'camera' : 'library' }));
    return { formId, photoId: uri };
  } catch (error) {
    if (error === PickerError.CANCELLED) return null;
    if (error !== PickerError.NO_LIBRARY_PERMISSION) {
      showToast(translate('upload_photo_error'));
      throw error;
    }
    yield* offerSettings();
    return null;
  }
}

function* offerSettings() {
  const wantsSettings = yield* call(ask, {
    title: translate('alert.title.unavailable_photo_permission'),
    message: translate('alert.message.photo_permission'),
    cancel: translate('alert.button.cancel'),
    confirm: translate('alert.button.open_setting'),
  });
  if (wantsSettings) yield* call(() => openSettings('photos'));
}

function* startUpload(photo: OnePhoto | null) {
  if (photo) yield* put(uploadPhoto.request(photo));
}

function* upload(photo: OnePhoto) {
  try {
    const { address } = yield* race({ address: send(photo), isGone: waitUntilGone(photo) });
    if (!address) throw CommonError.CANCELLED;
    return address;
  } catch (error) {
    alertFailure(error, () => showToast(translate('upload_photo_error')));
    throw error;
  }
}

/**
 * Every photo is written anew, because the camera stores place and time in it, which others must not read.
 * It is uploaded to the photo store directly; the service only says where and under which name.
 */
function* send({ formId, photoId }: OnePhoto) {
  const position = (yield* select(selectReviewPhotos, formId)).findIndex(({ id }) => id === photoId);
  const { cdnUrl, url, fields } = yield* apiCall(reviewService.createUploadUrl, formId, position);
  const { uri, mimeType } = yield* call(rewritePhoto, photoId, REVIEW_PHOTO);
  const file = { uri, mimeType, name: `photo-${Date.now()}.jpg` };
  yield* uploadWithProgress({ url, fields, file }, (progress) => updateUploadingProgress({ formId, photoId, progress }));
  return cdnUrl;
}

const changesOfPhotos = [removePhoto, pickPhotoFromGallery.success, ...sessionEnds].map(({ type }) => type);

function* waitUntilGone({ formId, photoId }: OnePhoto) {
  while ((yield* select(selectReviewPhotos, formId)).some(({ id }) => id === photoId)) yield* take(changesOfPhotos);
  return true;
}

/** When the phone is online again, uploads that the lost connection had ended start again. */
function* retryUploads(isConnected: boolean) {
  if (!isConnected) return;
  for (const photo of yield* select(selectFailedPhotos)) yield* put(uploadPhoto.request(photo));
}
