import { translate } from '@/i18n/translate';
import { Picture } from '@/ui/commons/Picture';
import { useStepBack } from '@/ui/commons/useStepBack';
import { AnswerScreen } from './AnswerScreen';
import { useGoHome } from './useGoHome';

/** Shown after the sign-up form. Going back leads home, not to the form. */
export function BusinessRegisterSuccessScreen() {
  const goHome = useGoHome('BUSINESS');
  useStepBack(true, () => {
    goHome();
    return true;
  });
  return (
    <AnswerScreen
      picture="img_business_background"
      pictureWidth={306}
      title={translate('express.weve_got_your_details')}
      titleMark={<Picture name="ic_ok" width={20} />}
      texts={[translate('express.our_business_team')]}
      button={translate('express.all_done')}
      onPress={goHome}
      onLeave={goHome}
    />
  );
}
