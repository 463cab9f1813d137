import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import type { PaymentMethodConfig, ServerConfigs } from '@/model/app/serverConfigs';
import { PaymentMethodTypes } from '@/model/payment/method';
import { afterFirstScreen } from '@/platform/screen/firstScreen';
import { sendEvent } from '@/platform/vendors/analytics';
import { hasVendors } from '@/platform/vendors/askVendor';
import { canPayBy } from '@/platform/vendors/canPayBy';
import { captureException } from '@/platform/vendors/crashReports';
import { fetchRemoteConfigs } from '@/platform/vendors/remoteConfigs';
import { configService } from '@/services/ConfigService';
import { selectUserId } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { fetchRemoteConfigSuccess, setRemoteConfigs, setServiceAvailability, updatePaymentMethod } from '@/store/app/actions';
import { selectPaymentType } from '@/store/app/paymentMethods';
import { keepTexts } from '@/utils/text';

/** When the request fails, the stored values stay. */
function* keepOnFailure(load: () => SagaGenerator<void>) {
  try {
    yield* call(load);
  } catch (error) {
    if (error instanceof Error) captureException(error);
  }
}

export const loadRemoteConfigs = () =>
  keepOnFailure(function* () {
    yield* put(fetchRemoteConfigSuccess(yield* call(fetchRemoteConfigs)));
  });

/** The service has the same settings for all builds of the app: this removes what the present build can't do. */
function withoutMissing({ payment, express, ...others }: ServerConfigs): ServerConfigs {
  const reduce = <Settings extends ServerConfigs['payment']>(settings: Settings) =>
    settings && { ...settings, method: settings.method?.filter(({ name }) => canPayBy(name)) };
  return {
    ...others,
    payment: reduce(payment),
    express: express && { ...express, payment: reduce(express.payment) },
    // Without Firebase our own service sends the one-time codes.
    ...(!hasVendors() && { chat: undefined, hippoChat: undefined, otp: { ...others.otp, provider: 'local' } }),
  };
}

/**
 * The server configuration for the place where the customer orders to.
 * It and the questions below need no customer, so they don't use `apiCall`, which would cancel them at the end of the session.
 */
export const getConfigs = () =>
  keepOnFailure(function* () {
    yield* put(setRemoteConfigs(withoutMissing(yield* call(configService.getConfigs, yield* select(selectPosition)))));
  });

export const checkServiceAvailability = () =>
  keepOnFailure(function* () {
    yield* put(setServiceAvailability(yield* call(configService.getServiceAvailability, yield* select(selectPosition))));
  });

export function* loadSearchSuggestions() {
  yield* call(() => afterFirstScreen);
  const answer = yield* call(configService.getSearchSuggestions, yield* select(selectPosition));
  return Object.fromEntries(Object.entries(answer ?? {}).map(([place, keywords]) => [place, keepTexts(keywords)]));
}

/** The chosen payment method goes back to cash when the service no longer offers it to this customer. */
export function* checkPaymentMethod({ payment, express }: ServerConfigs) {
  const chosen = yield* select(selectPaymentType);
  const userId = yield* select(selectUserId);
  const find = (methods: readonly PaymentMethodConfig[] = []) => methods.find(({ name }) => name === chosen);
  if (chosen === 'CASH_BY_RECIPIENT' && find(express?.payment?.method)?.isActive) return;
  const method = find(payment?.method);
  if (method?.isActive && (method.isVisible || (userId && method.userWhitelist?.includes(userId)))) return;
  yield* put(updatePaymentMethod({ paymentMethod: PaymentMethodTypes.CASH }));
  sendEvent('Payment method not found or maybe is disabled', { paymentMethod: chosen });
}
