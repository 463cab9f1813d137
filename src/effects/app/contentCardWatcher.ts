import { call, put, select } from 'typed-redux-saga';
import { latest } from '@/effects/watch';
import { sortContentCards } from '@/model/app/contentCard';
import { logContentCardClicked, logContentCardImpression, readContentCards } from '@/platform/vendors/marketing';
import { selectIsLoggedIn } from '@/store/account/auth';
import { contentCardClicked, contentCardViewed, getContentCards, setAdBannerCards, setContentCards, setNewInboxCardCount } from '@/store/app/actions';
import { selectSeenInboxIds } from '@/store/app/contentCard';
import { updateTopBanners } from '@/store/home/actions';

export function* contentCardWatcher() {
  yield* latest(getContentCards, loadContentCards);
  yield* latest(contentCardViewed, logImpression);
  yield* latest(contentCardClicked, logClick);
}

function* loadContentCards() {
  const cards = yield* call(readContentCards);
  const seenIds = yield* select(selectSeenInboxIds);
  const known = cards.map((card) => (seenIds.includes(card.id) ? { ...card, viewed: true } : card));
  const { inbox, topBanners, adBanners } = sortContentCards(known, yield* select(selectIsLoggedIn));
  yield* put(setContentCards(inbox));
  yield* put(setNewInboxCardCount(inbox.filter(({ viewed }) => !viewed).length));
  yield* put(updateTopBanners(topBanners));
  yield* put(setAdBannerCards(adBanners));
}

function* logImpression(cardId: string) {
  yield* call(logContentCardImpression, cardId);
}

function* logClick(cardId: string) {
  yield* call(logContentCardClicked, cardId);
}
