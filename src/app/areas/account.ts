import { entryWatcher } from '@/effects/account/entryWatcher';
import type { SlicesOf } from '@/store';
import { emailScreenReducer } from '@/store/account/emailScreen';
import { forgotPasswordScreenReducer } from '@/store/account/forgotPasswordScreen';
import { nameScreenReducer } from '@/store/account/nameScreen';
import { otpScreenStateReducer } from '@/store/account/otpScreenState';
import { passwordScreenStateReducer } from '@/store/account/passwordScreenState';

/** Signing in and signing up. */
export const reducers = {
  passwordScreenState: passwordScreenStateReducer,
  otpScreenState: otpScreenStateReducer,
  nameScreen: nameScreenReducer,
  forgotPasswordScreen: forgotPasswordScreenReducer,
  emailScreen: emailScreenReducer,
};

declare module '@/store' {
  interface RootState extends SlicesOf<typeof reducers> {}
}

export const watchers = [entryWatcher];
