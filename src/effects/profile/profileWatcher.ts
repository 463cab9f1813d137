import { deleteMyAccount, mailVerification, saveInfoSharing, saveProfile } from '@/effects/account/profile';
import { alertOnFailure } from '@/effects/alertOnFailure';
import { inTurn, latest, leading } from '@/effects/watch';
import { deleteAccount, updateInformationSharingSettings, updateUser, verifyEmail } from '@/store/account/actions';

/** Changes that customers make to their own account. */
export function* profileWatcher() {
  yield* latest(updateUser, saveProfile);
  yield* latest(verifyEmail, alertOnFailure(mailVerification));
  yield* inTurn(updateInformationSharingSettings, alertOnFailure(saveInfoSharing));
  yield* leading(deleteAccount, alertOnFailure(deleteMyAccount));
}
