import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MerchantReply } from '@/model/review/review';
import { NavigationService } from '@/navigation/NavigationService';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { Image } from '@/ui/commons/Image';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = { readonly merchantId: string; readonly replies: readonly MerchantReply[] };

/** The merchant's replies. Their photos are shown only after the service has checked them. */
export function MerchantReplies({ merchantId, replies }: Props) {
  const thumbnail = useMerchantInfo(merchantId)?.thumbnailImageUrl;
  return (
    <View GREY_100 style={styles.box}>
      <View style={styles.head}>
        {thumbnail ? <Image source={thumbnail} style={styles.merchant} /> : null}
        <Text title4Med GREY_900>
          {translate('merchant_rating.reply.merchant_replies')}
        </Text>
      </View>
      {replies.map((reply, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: replies have no ids, and new ones are only added at the end.
        <Reply key={index} reply={reply} />
      ))}
    </View>
  );
}

function Reply({ reply: { message, photos } }: { readonly reply: MerchantReply }) {
  const urls = photos?.filter(({ approved }) => approved).map(({ url }) => url) ?? [];
  return (
    <View style={styles.reply}>
      <Text body1Reg GREY_800 numberOfLines={100}>
        {message}
      </Text>
      {urls.length > 0 && (
        <View style={styles.photos}>
          {urls.map((url, initIndex) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: the same photo can occur twice.
              key={initIndex}
              accessibilityLabel={`${initIndex + 1}/${urls.length}`}
              onPress={() => NavigationService.navigate('PhotoViewerScreen', { urls, initIndex })}
            >
              <Image source={url} style={styles.photo} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 12, borderRadius: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  merchant: { width: 28, height: 28, borderRadius: 14 },
  reply: { gap: 8, paddingLeft: 40 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photo: { width: 72, height: 72, borderRadius: 8 },
});
