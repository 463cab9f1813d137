import type { ParcelAddressRequest, SectionAddress } from '@/model/address/address';
import { NavigationService } from '@/navigation/NavigationService';
import { createWaiters } from '@/utils/waiters';

const choices = createWaiters<{ readonly address: SectionAddress; readonly remark: string }>();

/** Lets the customer choose where a parcel is fetched or brought: `const chosen = await chooseParcelAddress({ … })`. Nothing when they go back. */
export const chooseParcelAddress = (request: ParcelAddressRequest) =>
  choices.wait((choiceId) => {
    NavigationService.navigate('AddressScreen', { ...request, choiceId });
    return NavigationService.getCurrentScreenName() === 'AddressScreen';
  });

/** For the screen on which they choose. */
export const endParcelChoice = choices.answer;
