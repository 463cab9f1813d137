import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { copyText } from '@/platform/device/clipboard';
import { hasShareSheet, share } from '@/platform/device/share';
import { showModal } from '@/platform/messages/actionSheet';
import { tellFailure } from '@/platform/messages/tellFailure';
import { showToast } from '@/platform/messages/toast';
import { TOAST_ABOVE_BUTTON } from '@/platform/messages/toastPlace';
import { hasVendors } from '@/platform/vendors/askVendor';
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

/** Invites friends, with the customer's own link and the rewards. */
export function ReferralScreen() {
  const [scrollY] = useState(() => new Animated.Value(0));
  const { link, hasFailed, retry } = useInviteLink();
  useWelcome();

  async function copy() {
    if (link && (await copyText(link))) showToast(translate('referral.copied'), 3000, TOAST_ABOVE_BUTTON);
  }

  async function send() {
    if (!link) return;
    try {
      const isShared = await share({ title: translate('referral.share_title'), message: translate('referral.share_message', { url: link }) });
      if (isShared && hasShareSheet) showModal(<ReferralShareSuccessModal />);
    } catch {
      tellFailure(TOAST_ABOVE_BUTTON);
    }
  }

  return (
    <Screen bar={<FadingBar title={translate('referral.page_title')} scrollY={scrollY} edge={100} isOnDark />} containerStyle={styles.ground}>
      <ReferralContent scrollY={scrollY} link={link} onCopy={copy} onRetry={hasFailed ? retry : undefined} />
      {hasVendors() && (
        <ButtonArea>
          <AnimatedButton text={translate('referral.share')} disabled={!link} onPress={send} />
        </ButtonArea>
      )}
    </Screen>
  );
}

/** Explains to guests that they have to sign in, and to customers that they can't use another customer's invitation. */
function useWelcome() {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { referralUserId } = useRouteParams<'Referral'>();
  const welcome = useEffectEvent(() => {
    if (!isLoggedIn) showModal(<ReferralLoginRequiredModal />);
    else if (referralUserId) showModal(<ReferralNotValidModal />);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again only after a sign-in or sign-out.
  useEffect(() => welcome(), [isLoggedIn]);
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.MINT_500 },
});
