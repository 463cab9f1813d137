import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { InboxCardItem } from '@/model/app/contentCard';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { getFormattedDateString } from '@/utils/date';

type Props = { readonly item: InboxCardItem; readonly displayType: 'Card' | 'Header' };

/** A message's title and date. In the list an unread one is bold and has a dot. */
export function InboxInfoSummary({ item: { title, created, viewed, subtypeImageUri }, displayType }: Props) {
  const isUnread = !viewed && displayType === 'Card';
  const time = getFormattedDateString(created * 1000, translate('date_format.time'));
  return (
    <View style={styles.area}>
      <View style={styles.words}>
        <Text title3Reg title3Med={isUnread} GREY_950 role={displayType === 'Header' ? 'heading' : undefined}>
          {title}
        </Text>
        {time ? (
          <Text caption2Reg GREY_500>
            {time}
          </Text>
        ) : null}
      </View>
      <View GREY_100 style={styles.badge}>
        <Picture name={subtypeImageUri} width={27} height={27} />
        {isUnread && <View ORANGE_900 accessible role="img" accessibilityLabel={translate('inbox.new_message')} style={styles.dot} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  words: { flex: 1, gap: 6 },
  badge: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  dot: { position: 'absolute', top: 0, right: 4, width: 8, height: 8, borderRadius: 4 },
});
