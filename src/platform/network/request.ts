import { CommonError } from '@/model/errors';
import { fetchUnstored } from './fetchUnstored';

type Options = Parameters<typeof fetchUnstored>[1];

/** Sends a request and waits for the complete answer, which can contain the customer's data and isn't stored on the device. */
export async function request(address: string, options: Options) {
  try {
    const response = await fetchUnstored(address, options);
    const text = await response.text();
    // A phone frees the text together with the response, which is therefore still needed here.
    return { status: response.status, date: response.headers.get('Date'), text };
  } catch {
    throw CommonError.NETWORK_FAILED;
  }
}
