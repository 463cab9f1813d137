import { useState } from 'react';
import { followSaved, type SectionAddress } from '@/model/address/address';
import type { Choice } from '@/model/app/serverConfigs';
import type { ExpressContact } from '@/model/express/booking';
import { MAXIMUM_INPUT_LENGTH } from '@/model/express/form';
import { OTHERS_PACKAGE_TYPE } from '@/model/express/surcharges';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectSavedAddresses } from '@/store/address/addressScreen';
import {
  updateExpressPackageType,
  updateExpressPackageTypeNote,
  updateExpressPackageWeight,
  updateFromAddress,
  updateRecipientInformation,
  updateSenderInformation,
  updateToAddress,
} from '@/store/express/actions';
import { selectExpress } from '@/store/express/express';
import { useDispatch, useSelector, useStore } from '@/store/hooks';
import { isValidVNPhoneNumber } from '@/utils/phoneNumber';

/** The sender or the receiver, with the address. */
export type Side = {
  readonly name: string;
  readonly phone: string;
  readonly notes: string;
  readonly address: SectionAddress | null;
  /** An empty phone number counts as an error only after the customer has started to type it. */
  readonly hasPhoneBegun?: boolean;
};

export type DeliveryInfo = {
  readonly sender: Side;
  readonly recipient: Side;
  readonly type: Choice | null;
  readonly typeNote: string;
  readonly weight: Choice | null;
};

const isSideComplete = ({ name, phone, address }: Side) =>
  name.trim() !== '' && name.length <= MAXIMUM_INPUT_LENGTH && isValidVNPhoneNumber(phone) && address !== null;

/** A copy of the parcel's data for the form; confirming it changes the parcel. */
export function useDeliveryInfo() {
  const dispatch = useDispatch();
  const store = useStore();
  const [copy, setCopy] = useState((): DeliveryInfo => {
    const { sender, recipient, fromAddress, toAddress, selectedPackageType, packageTypeNote, selectedPackageWeight } = selectExpress(
      store.getState(),
    );
    const toSide = ({ name, phone, notes }: ExpressContact, address: SectionAddress | null): Side => ({
      name: name ?? '',
      phone: phone ?? '',
      notes: notes ?? '',
      address,
      hasPhoneBegun: Boolean(phone),
    });
    return {
      sender: toSide(sender, fromAddress),
      recipient: toSide(recipient, toAddress),
      type: selectedPackageType,
      typeNote: packageTypeNote,
      weight: selectedPackageWeight,
    };
  });
  const [isDirty, setIsDirty] = useState(false);
  // The way to another address also leads to the saved ones, where they can be changed.
  const saved = useSelector(selectSavedAddresses);
  const info = { ...copy, sender: followSaved(copy.sender, saved), recipient: followSaved(copy.recipient, saved) };
  const { sender, recipient, type, typeNote, weight } = info;
  const isOther = type?.id === OTHERS_PACKAGE_TYPE;

  function save() {
    const toPerson = ({ name, phone, notes }: Side) => ({ name: name.trim(), phone, notes: notes.trim() });
    dispatch(updateFromAddress(sender.address));
    dispatch(updateToAddress(recipient.address));
    dispatch(updateSenderInformation(toPerson(sender)));
    dispatch(updateRecipientInformation(toPerson(recipient)));
    dispatch(updateExpressPackageType(type));
    dispatch(updateExpressPackageTypeNote(isOther ? typeNote : ''));
    dispatch(updateExpressPackageWeight(weight));
    sendEvent('Input Delivery Information Express');
  }

  return {
    info,
    isDirty,
    isOther,
    isComplete: isSideComplete(sender) && isSideComplete(recipient) && type !== null && weight !== null && (!isOther || typeNote.trim() !== ''),
    change(changes: Partial<DeliveryInfo>) {
      setCopy((held) => ({ ...held, ...changes }));
      setIsDirty(true);
    },
    save,
  };
}
