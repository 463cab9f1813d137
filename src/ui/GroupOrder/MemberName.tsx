import { translate } from '@/i18n/translate';
import type { GroupCartMember } from '@/model/groupOrder/groupCart';
import { Text } from '@/ui/commons/Text';

type Props = { readonly member: GroupCartMember; readonly isYou: boolean };

/** "Trần Quang Minh (Host)". */
export function MemberName({ member: { name = '', isHost }, isYou }: Props) {
  const label = isYou ? translate('group_order.you') : isHost ? translate('group_order.host') : '';
  return (
    <Text title4Med GREY_950 numberOfLines={1} style={{ flexShrink: 1 }}>
      {label ? `${name} ${label}` : name}
    </Text>
  );
}
