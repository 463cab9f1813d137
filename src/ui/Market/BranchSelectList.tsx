import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type Branch, getBranchStatus, getTodaySlot } from '@/model/market/branch';
import { IMerchantOpenHourDisplayType } from '@/model/merchant/openingHours';
import { hideModal } from '@/platform/messages/actionSheet';
import { useDispatch, useSelector } from '@/store/hooks';
import { getKessaMarket } from '@/store/market/actions';
import { selectKessaMarket } from '@/store/market/kessaMarket';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useNow } from '@/ui/commons/useNow';
import { View } from '@/ui/commons/View';
import { toHourText } from '@/utils/date';

/** The branches near the address, for choosing another one. */
export function BranchSelectList() {
  const dispatch = useDispatch();
  const { stores, currentStoreId } = useSelector(selectKessaMarket);
  return (
    <View role="radiogroup">
      <DividerLine type="separator" />
      {stores.map((branch) => {
        const isCurrent = branch.id === currentStoreId;
        const choose = () => {
          hideModal();
          if (!isCurrent) dispatch(getKessaMarket.request(branch.id));
        };
        return (
          <Touchable key={branch.id} accessibilityRole="radio" aria-checked={isCurrent} onPress={choose} style={styles.row}>
            <View style={styles.words}>
              <Text title4Med={isCurrent} title4Reg={!isCurrent} GREY_950 numberOfLines={1}>
                {branch.name}
              </Text>
              <BranchSelectTimeItem branch={branch} />
            </View>
            {isCurrent && <Icon name="Checked" width={20} height={20} fill={ColorPalette.MINT_500} noPadding />}
          </Touchable>
        );
      })}
    </View>
  );
}

const { CLOSED, UNKNOWN, CLOSING_SOON, OPENING_SOON, TEMPORARY, OPEN } = IMerchantOpenHourDisplayType;
const words = {
  [CLOSED]: 'merchant_closed',
  [UNKNOWN]: 'merchant_closed',
  [CLOSING_SOON]: 'merchant_closing_soon',
  [OPENING_SOON]: 'merchant_opening_soon',
  [TEMPORARY]: 'store_temporary_closed',
  [OPEN]: 'merchant_opening',
} as const;

const DAY = 24 * 60;

function BranchSelectTimeItem({ branch }: { readonly branch: Branch }) {
  const now = useNow();
  const status = getBranchStatus(branch, now);
  const { openAt = 0, closeAt = 0 } = getTodaySlot(branch, now) ?? {};
  // A store that is always open needs no hours.
  const hasHours = closeAt > openAt && closeAt - openAt < DAY;
  const isClosed = status === CLOSED || status === UNKNOWN || status === TEMPORARY;
  return (
    <Text body1Reg GREEN_600 RED_500={isClosed} numberOfLines={1}>
      {translate(words[status]).trim()}
      {hasHours && <Text body1Reg GREY_500>{` ∙ ${toHourText(openAt)} - ${toHourText(closeAt)}`}</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1, gap: 4 },
});
