import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly number: number;
  readonly title: string;
  readonly description?: string;
  /** The last step, with the reward. */
  readonly last?: boolean;
};

/** A step of the referral programme. */
export const InfoBox = ({ number, title, description, last = false }: Props) => (
  <View style={styles.step}>
    <View>
      <View MINT_400 style={styles.ball}>
        <Text title5Med WHITE>
          {number}
        </Text>
      </View>
      {!last && <View style={styles.way} />}
    </View>
    <View style={[styles.words, !last && styles.apart]}>
      <Text title3Med GREY_950>
        {title}
      </Text>
      {description ? (
        <Text captionReg GREY_600>
          {description}
        </Text>
      ) : null}
      {last && <Rewards />}
    </View>
  </View>
);

const Rewards = () => (
  <View WHITE style={styles.card}>
    <Reward title={translate('referral.how_it_work.step_3_point_1')} detail={translate('referral.how_it_work.step_3_point_1_detail')} />
    <View style={styles.divider} />
    <Reward title={translate('referral.how_it_work.step_3_point_2')} detail={translate('referral.how_it_work.step_3_point_2_detail')} />
  </View>
);

const Reward = ({ title, detail }: { readonly title: string; readonly detail: string }) => (
  <View>
    <Text title4Med GREY_950>
      {title}
    </Text>
    <Text captionReg GREY_600 style={styles.detail}>
      {detail}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  ball: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
  way: { flex: 1, width: 0, marginVertical: 4, alignSelf: 'center', borderLeftWidth: 1, borderStyle: 'dashed', borderColor: ColorPalette.GREY_400 },
  words: { flex: 1, gap: 2 },
  apart: { paddingBottom: 28 },
  card: { ...Shadows.type2, marginTop: 12, padding: 16, borderRadius: 8 },
  divider: { marginVertical: 16, borderTopWidth: 1, borderStyle: 'dashed', borderColor: ColorPalette.MINT_300 },
  detail: { marginLeft: 15 },
});
