import { CommonError } from '@/model/errors';

/**
 * A record that was asked for by its id: `this.get<Order>(path).then(withId(orderId))`.
 * Any other answer, such as the page of a hotel's network, is a failure.
 */
export const withId =
  (id: string) =>
  <Asked extends { readonly id?: string }>(answer: Asked | null): Asked => {
    if (answer?.id !== id) throw CommonError.UNREADABLE_ANSWER;
    return answer;
  };
