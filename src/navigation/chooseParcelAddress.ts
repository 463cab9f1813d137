import type { ParcelAddressRequest, SectionAddress } from '@/model/address/address';
import { createWaiters } from '@/utils/waiters';
import { NavigationService } from './NavigationService';

const choices = createWaiters<{ readonly address: SectionAddress; readonly remark: string }>();

/** Opens the choice of a parcel's pickup or delivery address: `const chosen = await chooseParcelAddress({ … })`. Undefined when the customer goes back. */
export const chooseParcelAddress = (request: ParcelAddressRequest) =>
  choices.wait((choiceId) => NavigationService.open('AddressScreen', { ...request, choiceId }));

/** Called by the screen with the chosen address. */
export const endParcelChoice = choices.answer;
