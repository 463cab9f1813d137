import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isUploading, type MerchantForm, maskName, type MerchantRating as Rating } from '@/model/review/reviewForm';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/platform/messages/ask';
import { selectUser } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { changeMerchantRating, submitMerchantReview } from '@/store/review/actions';
import { selectMerchantForm } from '@/store/review/reviewFormState';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Screen } from '@/ui/commons/Screen';
import { Switch } from '@/ui/commons/Switch';
import { Text } from '@/ui/commons/Text';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { Appearing } from './rating/Appearing';
import { MerchantRatingReason } from './rating/MerchantRatingReason';
import { MerchantRatingTopView } from './rating/MerchantRatingTopView';
import { NoRating } from './rating/NoRating';

/** Rates the food of an order: thumb up or down, reasons, and photos. */
export function MerchantRatingScreen() {
  const { orderId } = useRouteParams<'MerchantRating'>();
  const form = useSelector((state) => selectMerchantForm(state, orderId));
  return form ? <MerchantRating form={form} /> : <NoRating />;
}

function MerchantRating({ form }: { readonly form: MerchantForm }) {
  const { request, rate, reason, note, anonymous, photos } = form;
  const { orderId, merchant } = request;
  const dispatch = useDispatch();
  const change = (changes: Partial<Rating>) => void dispatch(changeMerchantRating({ orderId, changes }));
  const isBusy = photos.some(isUploading);

  async function submit() {
    if (rate === null || isBusy) return;
    if (photos.some(({ error }) => error) && !(await askToSendWithout())) return;
    dispatch(submitMerchantReview.request({ orderId, merchant: { rate, reason, note }, anonymous }));
    NavigationService.back();
  }

  return (
    <Screen
      leave="Close"
      isSheet={false}
      hasLine={false}
      titleView={
        rate !== null && (
          <Appearing from={0} style={styles.bar}>
            <Text title3Med BLACK role="heading" numberOfLines={1}>
              {merchant.name}
            </Text>
          </Appearing>
        )
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        <MerchantRatingTopView merchant={merchant} rate={rate} onChange={(next) => change({ rate: next, reason: [], note: undefined })} />
        {rate !== null && (
          <>
            <DividerLine type="thick" />
            <Appearing key={rate}>
              <MerchantRatingReason form={form} onChange={change} />
            </Appearing>
            <DividerLine type="thick" />
            <AnonymousRow isOn={anonymous} onChange={(isOn) => change({ anonymous: isOn })} />
          </>
        )}
      </ScrollView>
      {rate !== null && (
        <ButtonArea>
          <AnimatedButton text={translate('merchant_rating.submit_button')} isLoading={isBusy} onPress={() => void submit()} />
        </ButtonArea>
      )}
    </Screen>
  );
}

const askToSendWithout = () =>
  ask({
    title: translate('review.photos_missing.title'),
    message: translate('review.photos_missing.message'),
    confirm: translate('review.photos_missing.send'),
    cancel: translate('alert.button.cancel'),
  });

/** Shows how the customer's name will appear above the review. */
function AnonymousRow({ isOn, onChange }: { readonly isOn: boolean; readonly onChange: (isOn: boolean) => void }) {
  const fullName = useSelector(selectUser)?.name ?? '';
  const title = translate('merchant_comment.anonymous_switch');
  return (
    <View style={styles.anonymous}>
      <View style={styles.words}>
        <Text title4Med GREY_900>
          {title}
        </Text>
        <Text captionReg GREY_600>
          {translate('merchant_comment.anonymous_name', { name: isOn ? maskName(fullName) : fullName })}
        </Text>
      </View>
      <Switch accessibilityLabel={title} value={isOn} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { maxWidth: '75%' },
  content: { paddingBottom: 24 },
  anonymous: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  words: { flex: 1, gap: 4 },
});
