import type { SagaGenerator } from 'typed-redux-saga';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentPage } from '@/navigation/routes/payment';

/** Shows a payment's screen while it is paid. An order and a parcel can be paid at the same time on screens of the same name. */
export function* showWhile<Ending>(page: PaymentPage, isExpress: boolean, pay: () => SagaGenerator<Ending>) {
  NavigationService.push(page, { isExpress });
  try {
    return yield* pay();
  } finally {
    NavigationService.dismiss(page, { isExpress });
  }
}
