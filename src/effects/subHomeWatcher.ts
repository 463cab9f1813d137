import { put, race, select, take } from 'typed-redux-saga';
import { apiCall } from '@/effects/apiCall';
import { latest } from '@/effects/watch';
import { convertApiV3, convertLoadMoreApiV3 } from '@/model/home/convertView';
import { homeService } from '@/services/HomeService';
import { selectPosition } from '@/store/address/address';
import { sendEventTracking } from '@/store/app/actions';
import { getMoreSubHome, getSubHome, type SubHomeQuestion } from '@/store/home/actions';
import { selectSubHomeScreen } from '@/store/home/subHomeScreen';

export function* subHomeWatcher() {
  yield* latest(getSubHome, loadSubHome);
  yield* latest(getMoreSubHome, loadMore);
}

function* loadSubHome({ subHomeApiPath: url, subHomeApiMethod: method, isFirst }: SubHomeQuestion) {
  const position = yield* select(selectPosition);
  if (!position) throw 'Failed to Load location';
  const home = convertApiV3(yield* apiCall(homeService.getSubHomeV3, { url, method }, position));
  if (isFirst && home.events?.load) yield* put(sendEventTracking(home.events.load));
  return home;
}

/** A page for a list that begins anew meanwhile isn't wanted any more. */
function* loadMore() {
  const { data } = yield* select(selectSubHomeScreen);
  if (!data?.loadMoreUrl || data.merchantSection.page >= data.merchantSection.pages) return null;
  const link = { url: data.loadMoreUrl, method: data.loadMoreMethod };
  const { page } = yield* race({
    page: apiCall(homeService.getMoreSubHomeV3, link, yield* select(selectPosition), data.merchantSection.page + 1),
    isOver: take(getSubHome.type),
  });
  return page ? convertLoadMoreApiV3(page) : null;
}
