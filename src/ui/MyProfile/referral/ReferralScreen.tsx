import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { showModal } from '@/platform/actionSheet';
import { copyText } from '@/platform/clipboard';
import { hasShareSheet, share } from '@/platform/share';
import { showToast } from '@/platform/toast';
import { selectIsLoggedIn } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { FadingBar } from '@/ui/commons/FadingBar';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { ReferralContent } from './ReferralContent';
import { ReferralLoginRequiredModal, ReferralNotValidModal, ReferralShareSuccessModal } from './ReferralModal';
import { useInviteLink } from './useInviteLink';

/** Invites friends: the customer's own link, and what both get for it. */
export function ReferralScreen() {
  const [scrollY] = useState(() => new Animated.Value(0));
  const { link, hasFailed, retry } = useInviteLink();
  useWelcome();

  async function copy() {
    if (link && (await copyText(link))) showToast(translate('referral.copied'), 3000, TOAST);
  }

  async function send() {
    if (!link) return;
    const isShared = await share({ title: translate('referral.share_title'), message: translate('referral.share_message', { url: link }) }).catch(
      () => false,
    );
    if (isShared && hasShareSheet) showModal(<ReferralShareSuccessModal />);
  }

  return (
    <Screen bar={null} containerStyle={styles.ground}>
      <ReferralContent scrollY={scrollY} link={link} onCopy={copy} onRetry={hasFailed ? retry : undefined} />
      <FadingBar title={translate('referral.page_title')} scrollY={scrollY} edge={100} isOnDark />
      <ButtonArea>
        <AnimatedButton text={translate('referral.share')} disabled={!link} onPress={send} />
      </ButtonArea>
    </Screen>
  );
}

/** Who can't invite anybody, or has come by another customer's invitation, hears so. */
function useWelcome() {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { referralUserId } = useRouteParams<'Referral'>();
  const welcome = useEffectEvent(() => {
    if (!isLoggedIn) showModal(<ReferralLoginRequiredModal />);
    else if (referralUserId) showModal(<ReferralNotValidModal />);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a customer who comes or leaves changes that.
  useEffect(() => welcome(), [isLoggedIn]);
}

/** Above the button at the screen's foot. */
const TOAST = { toastContainer: { bottom: 100 } };

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.MINT_500 },
});
