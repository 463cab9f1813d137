import type { ParcelAddressRequest, SectionAddress } from '@/model/address/address';
import { NavigationService } from '@/navigation/NavigationService';
import { createWaiters } from '@/utils/waiters';

const choices = createWaiters<{ readonly address: SectionAddress; readonly remark: string }>();

/** Opens the choice of a parcel's pickup or delivery address: `const chosen = await chooseParcelAddress({ … })`. Undefined when the customer goes back. */
export const chooseParcelAddress = (request: ParcelAddressRequest) =>
  choices.wait((choiceId) => {
    NavigationService.navigate('AddressScreen', { ...request, choiceId });
    return NavigationService.getCurrentScreenName() === 'AddressScreen';
  });

/** Called by the screen with the chosen address. */
export const endParcelChoice = choices.answer;
