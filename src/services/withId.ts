import { unreadable } from '@/services/unreadable';

/**
 * A record that was asked for by its id: `this.get<Order>(path).then(withId(orderId))`.
 * Any other answer, such as the page of a hotel's network, is a failure.
 */
export const withId =
  (id: string) =>
  <Asked extends { readonly id?: string }>(answer: Asked | null): Asked => {
    // Ids from links are texts, also where the service sends numbers.
    if (!answer || String(answer.id) !== String(id)) throw unreadable(answer, 'the wanted id');
    return answer;
  };
