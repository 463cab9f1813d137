import { apiCall } from '@/effects/apiCall';
import { requireUserId } from '@/effects/requireUserId';

type Endpoint<Arguments extends unknown[], Answer> = (userId: string, ...args: Arguments) => Promise<Answer>;

/** Asks the service for the signed-in customer's own data: `customerCall(orderService.cancelOrder, orderId)`. A guest is taken to the login. */
export function* customerCall<Arguments extends unknown[], Answer>(endpoint: Endpoint<Arguments, Answer>, ...args: Arguments) {
  return yield* apiCall(endpoint, yield* requireUserId(), ...args);
}
