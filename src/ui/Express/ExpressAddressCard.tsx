import { StyleSheet } from 'react-native';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { getAddressWithName } from '@/model/address/address';
import type { ExpressContact } from '@/model/express/booking';
import { swapAddress } from '@/store/express/actions';
import { selectRecipientContact, selectSenderContact } from '@/store/express/bookingRequest';
import { useDispatch, useSelector } from '@/store/hooks';
import { FittedText } from '@/ui/commons/FittedText';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { reduceNationalCode } from '@/utils/phoneNumber';

type Props = {
  /** The sender of a booking; without it the card shows the form's addresses. */
  readonly sender?: ExpressContact;
  readonly recipient?: ExpressContact;
  readonly borderWidth?: number;
  readonly marginH?: number;
  readonly canSwap?: boolean;
  readonly showNote?: boolean;
  /** Called when the customer presses an address. */
  readonly onNavigationFromAddress?: () => void;
  readonly onNavigationToAddress?: () => void;
};

/** The sender and the receiver of a parcel, with their addresses. */
export function ExpressAddressCard({
  sender,
  recipient,
  borderWidth = 1,
  marginH = 0,
  canSwap = true,
  showNote = true,
  onNavigationFromAddress,
  onNavigationToAddress,
}: Props) {
  const from = useSelector((state) => sender ?? selectSenderContact(state));
  const to = useSelector((state) => recipient ?? selectRecipientContact(state));
  return (
    <View WHITE style={[styles.card, { borderWidth, marginHorizontal: marginH, paddingVertical: borderWidth > 0 ? 28 : 16 }]}>
      <End
        showNote={showNote}
        icon="Sender"
        title="express.pick_up_at"
        placeholder="express.select_pickup_address"
        contact={from}
        isLinked
        onPress={onNavigationFromAddress}
      />
      {canSwap ? <SwapButton disabled={!from.address || !to.address} /> : <View style={styles.gap} />}
      <End
        showNote={showNote}
        icon="Destination"
        title="express.deliver_to"
        placeholder="express.select_delivery_address"
        contact={to}
        onPress={onNavigationToAddress}
      />
    </View>
  );
}

type EndProps = {
  readonly icon: 'Sender' | 'Destination';
  readonly title: PlainTextKey;
  readonly placeholder: PlainTextKey;
  readonly contact: ExpressContact;
  readonly showNote: boolean;
  /** Draws a dashed line to the other address. */
  readonly isLinked?: boolean;
  readonly onPress?: () => void;
};

function End({ icon, title, placeholder, contact, showNote, isLinked = false, onPress }: EndProps) {
  const { name = '', phone, notes, address, addressName } = contact;
  const number = reduceNationalCode(phone);
  return (
    <Touchable testID={`${icon.toLowerCase()}_address`} disabled={!onPress} hitSlop={{ top: 4, bottom: 4 }} onPress={onPress} style={styles.end}>
      <View style={styles.side}>
        <Icon name={icon} fill={address || !onPress ? ColorPalette.GREY_500 : ColorPalette.MINT_500} />
        {isLinked && <View style={styles.link} />}
      </View>
      <View style={styles.words}>
        <Text captionReg GREY_600>
          {translate(title)}
        </Text>
        {address ? (
          <Text title4Med GREY_950 numberOfLines={2}>
            {getAddressWithName(addressName, address)}
          </Text>
        ) : onPress ? (
          <Text title4Med MINT_500>
            {translate(placeholder)}
          </Text>
        ) : null}
        {showNote && notes ? <FittedText captionReg GREY_600 text={notes} /> : null}
        {name || number ? <FittedText captionReg GREY_700 text={name || number} after={name && number ? ` • ${number}` : ''} /> : null}
      </View>
    </Touchable>
  );
}

function SwapButton({ disabled }: { readonly disabled: boolean }) {
  const dispatch = useDispatch();
  return (
    <Icon
      name="Swap"
      testID="swap_address"
      accessibilityLabel={translate('icon.swap')}
      width={20}
      height={20}
      fill={disabled ? ColorPalette.GREY_400 : ColorPalette.MINT_500}
      disabled={disabled}
      noPadding
      hitSlop={16}
      onPress={() => void dispatch(swapAddress())}
      containerStyle={styles.swap}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderColor: ColorPalette.GREY_200, borderRadius: 12 },
  end: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  side: { alignItems: 'center', paddingTop: 1 },
  link: { flex: 1, minHeight: 24, marginTop: 4, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: ColorPalette.GREY_400 },
  words: { flex: 1, gap: 4 },
  gap: { height: 16 },
  swap: { alignSelf: 'flex-end', marginRight: 16, marginVertical: 4 },
});
