import { put, select } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { paged } from '@/effects/watch';
import { refusal } from '@/model/errors';
import { convertApiV3, convertLoadMoreApiV3 } from '@/model/home/convertView';
import { captureException } from '@/platform/vendors/crashReports';
import { homeService } from '@/services/HomeService';
import { selectPosition } from '@/store/address/address';
import { sendEventTracking } from '@/store/app/actions';
import { getMoreSubHome, getSubHome, type SubHomeQuestion } from '@/store/home/actions';
import { selectSubHomeScreen } from '@/store/home/subHomeScreen';

export function* subHomeWatcher() {
  yield* paged(getSubHome, getMoreSubHome, selectSubHomeScreen, loadSubHome);
}

function* loadSubHome({ subHomeApiPath: url, subHomeApiMethod: method, isFirst }: SubHomeQuestion, page: number) {
  const position = yield* select(selectPosition);
  const { link } = (yield* select(selectSubHomeScreen)).about;
  if (page > 1 && link) return convertLoadMoreApiV3(yield* apiCall(homeService.getMoreSubHomeV3, link, position, page), captureException);
  if (!position) throw refusal('Failed to Load location');
  const home = convertApiV3(yield* apiCall(homeService.getSubHomeV3, { url, method }, position), captureException);
  if (isFirst && home.events?.load) yield* put(sendEventTracking(home.events.load));
  return home;
}
