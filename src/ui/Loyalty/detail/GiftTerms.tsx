import { Text as NativeText, StyleSheet } from 'react-native';
import { type PlainTextKey, settings, translate } from '@/i18n/translate';
import { type GiftHubReward, ThirdPartyRewardTypes } from '@/model/loyalty/giftHub';
import { openOutside } from '@/platform/device/links';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Step = { readonly title: PlainTextKey; readonly text: PlainTextKey; readonly guide?: string };

const ownSteps: readonly Step[] = [
  { title: 'gifthub.step_1', text: 'gifthub.step_1_description' },
  { title: 'gifthub.step_2', text: 'gifthub.step_2_description' },
];
/** How to use the vouchers of each partner. */
const partnerSteps: Readonly<Record<string, readonly Step[]>> = {
  [ThirdPartyRewardTypes.GOTIT]: [
    { title: 'gifthub.gotit_step_1', text: 'gifthub.gotit_step_1_description' },
    { title: 'gifthub.gotit_step_2', text: 'gifthub.gotit_step_2_description', guide: settings.voucherGuideUrl },
  ],
};

/** How to use the gift, its conditions, and the contact for questions. */
export const GiftTerms = ({ reward }: { readonly reward: GiftHubReward }) => (
  <>
    <View GREY_100 style={styles.band} />
    <View style={styles.section}>
      <Title text={translate('gifthub.how_to_use')} />
      {(partnerSteps[reward.type] ?? ownSteps).map((step) => (
        <HowToUseItem key={step.title} {...step} />
      ))}
    </View>
    {reward.description ? (
      <View style={styles.section}>
        <Title text={translate('gifthub.gift_description')} />
        <MarkdownText text={reward.description} />
      </View>
    ) : null}
    <View style={styles.help}>
      <Title text={translate('gifthub.gift_contact')} />
      <Text title4Reg GREY_600>
        {translate('gifthub.gift_contact_description')}
      </Text>
      <Contact icon="Email" text={translate('gifthub.gift_contact_email')} />
      <Contact icon="Phone" text={translate('gifthub.gift_contact_phone')} />
    </View>
  </>
);

const Title = ({ text }: { readonly text: string }) => (
  <Text title3Med GREY_950 role="heading">
    {text}
  </Text>
);

const HowToUseItem = ({ title, text, guide }: Step) => (
  <View style={styles.step}>
    <Text title4Med MINT_500>
      •
    </Text>
    <View style={styles.words}>
      <Text title4Med GREY_900>
        {translate(title)}
      </Text>
      <Text body1Reg GREY_600>
        {translate(text)}
        {guide && (
          <>
            {' '}
            <NativeText role="link" onPress={() => openOutside(guide)} style={styles.link}>
              {translate('gifthub.gotit_step_2_link')}
            </NativeText>
          </>
        )}
      </Text>
    </View>
  </View>
);

const Contact = ({ icon, text }: { readonly icon: IconName; readonly text: string }) => (
  <View style={styles.contact}>
    <Icon name={icon} fill={ColorPalette.MINT_500} />
    <Text title4Reg GREY_900>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  band: { height: 8 },
  section: { gap: 12, padding: 16, paddingBottom: 8 },
  step: { flexDirection: 'row', gap: 8 },
  words: { flex: 1, gap: 4 },
  link: { color: ColorPalette.MINT_600, textDecorationLine: 'underline' },
  help: { gap: 10, margin: 16, marginBottom: 32, padding: 16, borderWidth: 1, borderColor: ColorPalette.GREY_200, borderRadius: 12 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
