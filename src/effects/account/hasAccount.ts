import { call } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { CheckResultType } from '@/model/account/verification';
import { CommonError } from '@/model/errors';
import { alert } from '@/platform/messages/alert';
import { accountService } from '@/services/AccountService';

/** Whether a phone number or identity has an account. Where the account is deleted, says so and stops the sign-in. */
export function* hasAccount(who: { phone: string } | { fbId: string } | { appleId: string }) {
  const { result } = yield* call(accountService.checkUserInfo, who);
  if (result !== CheckResultType.DELETED) return result === CheckResultType.EXISTS;
  void alert({ message: translate('alert.message.blocked_user') });
  throw CommonError.CANCELLED;
}
