import { StyleSheet } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

export type FeeInfo = { readonly title: string; readonly price: string; readonly description: string };

/** The parts of a fee, each with an explanation. */
export const FeeInfoList = ({ infos }: { readonly infos: readonly FeeInfo[] }) => (
  <View style={styles.list}>
    {infos.map((info) => (
      <View key={info.title} style={styles.info}>
        <View style={styles.words}>
          <Text title4Med GREY_950>
            {info.title}
          </Text>
          {info.description ? (
            <Text captionReg GREY_600>
              {info.description}
            </Text>
          ) : null}
        </View>
        <Text title4Med GREY_950>
          {info.price}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 20 },
  info: { flexDirection: 'row', gap: 16 },
  words: { flex: 1, gap: 4 },
});
