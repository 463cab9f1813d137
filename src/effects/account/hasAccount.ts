import { call } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { CheckResultType } from '@/model/account/verification';
import { CommonError } from '@/model/errors';
import { alert } from '@/platform/alert';
import { accountService } from '@/services/AccountService';

/** Whether somebody has an account. For the owner of a deleted one the road ends here. */
export function* hasAccount(who: { phone: string } | { fbId: string } | { appleId: string }) {
  const { result } = yield* call(accountService.checkUserInfo, who);
  if (result !== CheckResultType.DELETED) return result === CheckResultType.EXISTS;
  void alert({ message: translate('alert.message.blocked_user') });
  throw CommonError.CANCELLED;
}
