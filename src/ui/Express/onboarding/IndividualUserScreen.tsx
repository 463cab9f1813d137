import { translate } from '@/i18n/translate';
import { AnswerScreen } from './AnswerScreen';
import { useGoHome } from './useGoHome';

/** Tells private customers that parcels are for businesses only. */
export function IndividualUserScreen() {
  const goHome = useGoHome('INDIVIDUAL');
  return (
    <AnswerScreen
      picture="img_individual_background"
      pictureWidth={234}
      title={translate('express.express_will_see_you_later')}
      texts={[translate('express.thank_you_for_your_interest'), translate('express.we_will_be_sure'), translate('express.stay_tuned')]}
      button={translate('express.ill_be_back')}
      onPress={goHome}
    />
  );
}
