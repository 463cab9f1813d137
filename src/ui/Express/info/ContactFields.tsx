import { useRef } from 'react';
import { translate } from '@/i18n/translate';
import { getAddressSummary, getAddressWithName } from '@/model/address/address';
import { chooseParcelAddress } from '@/navigation/chooseParcelAddress';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { FieldBox } from '@/ui/Express/FieldBox';
import { isValidVNPhoneNumber, tidyVNPhoneNumber } from '@/utils/phoneNumber';
import { ExpressTextInput } from './ExpressTextInput';
import { InfoSection } from './InfoSection';
import type { Side } from './useDeliveryInfo';

const texts = {
  sender: {
    title: 'express.sender',
    summary: 'express.add_sender_information',
    address: 'express.pickup_address',
    select: 'express.select_pickup_address',
    name: 'express.sender_name',
    phone: 'express.sender_phone_number',
  },
  recipient: {
    title: 'express.recipient',
    summary: 'express.add_recipient_information',
    address: 'express.delivery_address',
    select: 'express.select_delivery_address',
    name: 'express.recipient_name',
    phone: 'express.recipient_phone_number',
  },
} as const;

type Props = { readonly whose: keyof typeof texts; readonly side: Side; readonly isOpenAtFirst: boolean; readonly onChange: (side: Side) => void };

/** The address and the contact of the sender or the receiver. */
export function ContactFields({ whose, side, isOpenAtFirst, onChange }: Props) {
  const { name, phone, notes, address, hasPhoneBegun } = side;
  const words = texts[whose];
  const phoneInput = useRef<{ focus: () => void }>(null);
  const place = address ? getAddressWithName(address.title || address.feature, getAddressSummary(address)) : '';
  // The customer's own number may be a foreign one, which riders can't call: then the section opens to show the error.
  const isPhoneWrong = hasPhoneBegun === true && !isValidVNPhoneNumber(phone);

  async function chooseAddress() {
    const chosen = await chooseParcelAddress({ fromScreen: 'InputExpressDeliveryInfo', whose });
    if (chosen) onChange({ ...side, address: chosen.address, notes: chosen.remark });
  }
  const summary = (
    <View>
      <Text captionReg GREY_600 numberOfLines={1}>
        {place || translate(words.select)}
      </Text>
      <Text captionReg GREY_600 MINT_500={!name || !phone} numberOfLines={1}>
        {name && phone ? `${name} • ${phone}` : translate(words.summary)}
      </Text>
    </View>
  );
  return (
    <InfoSection title={translate(words.title)} testID={`${whose}_section`} isOpenAtFirst={isOpenAtFirst || isPhoneWrong} summary={summary}>
      <Touchable
        testID={`${whose}_address_input`}
        accessibilityLabel={`${translate(words.address)}: ${place || translate(words.select)}`}
        onPress={() => void chooseAddress()}
      >
        <FieldBox label={translate(words.address)} isRequired state={address ? 'filled' : 'empty'}>
          <Text title4Reg GREY_950 MINT_500={!address} numberOfLines={2} style={{ flex: 1 }}>
            {place || translate(words.select)}
          </Text>
        </FieldBox>
      </Touchable>
      <ExpressTextInput
        testID={`${whose}_note`}
        label={translate('express.note_for_address')}
        isRequired={false}
        placeholder={translate('express.building_unit_nearby_locations')}
        value={notes}
        onChangeText={(text) => onChange({ ...side, notes: text })}
      />
      <ExpressTextInput
        testID={`${whose}_name`}
        label={translate(words.name)}
        placeholder={translate('common.enter_name')}
        value={name}
        autoCapitalize="words"
        returnKeyType="next"
        onSubmitEditing={() => phoneInput.current?.focus()}
        onChangeText={(text) => onChange({ ...side, name: text })}
      />
      <ExpressTextInput
        ref={phoneInput}
        testID={`${whose}_phone`}
        label={translate(words.phone)}
        placeholder={translate('common.enter_phone_number')}
        value={phone}
        error={isPhoneWrong ? translate('express.error.invalid_phone_number') : undefined}
        keyboardType="phone-pad"
        // The menu has "Paste".
        contextMenuHidden={false}
        // No length is set: cut off at it, a number with a digit too many would be somebody else's.
        onChangeText={(text) => onChange({ ...side, phone: tidyVNPhoneNumber(text), hasPhoneBegun: true })}
      />
    </InfoSection>
  );
}
