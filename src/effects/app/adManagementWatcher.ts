import { call, delay, race, select } from 'typed-redux-saga';
import { every } from '@/effects/watch';
import { CommonError } from '@/model/errors';
import { callAdAddress } from '@/services/adAddress';
import { selectUserToken } from '@/store/account/auth';
import { clickAd, impressAd } from '@/store/app/actions';

const TIMEOUT = 3000;

export function* adManagementWatcher() {
  yield* every(impressAd, count);
  yield* every(clickAd, count);
}

function* count(address: string) {
  const token = yield* select(selectUserToken);
  const { isCounted } = yield* race({ isCounted: call(callAdAddress, address, token), isTooLate: delay(TIMEOUT) });
  if (!isCounted) throw CommonError.NETWORK_FAILED;
  return Date.now();
}
