import { call, fork, put, select } from 'typed-redux-saga';
import { apiCall, callRefreshToken } from '@/effects/apiCall';
import { getSecureCredential, watchKeychain } from '@/effects/keychain';
import { latest, leading } from '@/effects/watch';
import { translate } from '@/i18n/translate';
import type { AuthSession } from '@/model/account/session';
import { toFailure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteName } from '@/navigation/routes';
import { ask } from '@/platform/ask';
import { accountService } from '@/services/AccountService';
import {
  clearCredentials,
  clearKeychain,
  consumeOtpVerificationToken,
  expireRefreshToken,
  expireRefreshTokenSuccess,
  getCredentialsSuccess,
  getMe,
  login,
  logout,
  logoutFailure,
  logoutSuccess,
  refreshToken,
  refreshTokenSuccess,
  sessionEnds,
  setCredentials,
  setKeychain,
  setMe,
  setPasswordError,
  setPasswordLoading,
} from '@/store/account/actions';
import { selectUser, selectUserId } from '@/store/account/auth';
import { selectEditingPassword } from '@/store/account/passwordScreenState';
import { selectEditingCountryCode, selectEditingPhoneNumber } from '@/store/account/phoneNumberScreen';
import { didFinishOnboarding } from '@/store/app/actions';
import { selectHiddenOnboarding } from '@/store/app/appScreen';
import { getFullPhoneNumber } from '@/utils/phoneNumber';
