import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { translate } from '@/i18n/translate';
import { type RiderForm, toggle } from '@/model/review/reviewForm';
import { NavigationService } from '@/navigation/NavigationService';
import { selectRiderRatingReasonByRate } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { changeRiderRating, submitRiderReview } from '@/store/review/actions';
import { selectRiderForm } from '@/store/review/reviewFormState';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { CollapsibleView } from '@/ui/commons/CollapsibleView';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { Appearing } from './rating/Appearing';
import { NoRating } from './rating/NoRating';
import { NoteButton } from './rating/NoteButton';
import { SelectRatingReasons } from './rating/SelectRatingReasons';
import { StarRow } from './rating/StarRow';
import { useShrinking } from './rating/useShrinking';

/** Rates the rider of an order: stars and reasons. */
export function RiderReviewScreen() {
  const { orderId } = useRouteParams<'RiderRatingScreen'>();
  const form = useSelector((state) => selectRiderForm(state, orderId));
  return form ? <RiderRating form={form} /> : <NoRating />;
}

function RiderRating({ form }: { readonly form: RiderForm }) {
  const { request, rate, reasonsByRate, note } = form;
  const { orderId, merchantName } = request;
  const dispatch = useDispatch();
  const offered = useSelector(selectRiderRatingReasonByRate)?.[rate] ?? [];
  const chosen = reasonsByRate[rate] ?? [];
  const change = (changes: Parameters<typeof changeRiderRating>[0]['changes']) => dispatch(changeRiderRating({ orderId, changes }));

  function submit() {
    const reason = offered.flatMap(({ id }) => (chosen.includes(id) ? id : []));
    dispatch(submitRiderReview.request({ orderId, rider: { rate, reason, note } }));
    NavigationService.back();
  }

  return (
    <Screen title={merchantName} leave="Close" isSheet={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <RiderInfoView rider={request.rider} isRated={rate > 0} />
        <StarRow rate={rate} onChange={(stars) => change({ rate: stars })} />
        {rate > 0 && (
          <Appearing style={styles.more}>
            {offered.length > 0 && (
              <SelectRatingReasons
                title={translate(rate < 5 ? 'rider_rating_reason_title_bad' : 'rider_rating_reason_title_good')}
                reasons={offered}
                chosen={chosen}
                onPress={(id) => change({ reasonsByRate: { ...reasonsByRate, [rate]: toggle(chosen, id) } })}
              />
            )}
            <NoteButton
              note={note}
              hint={translate('merchant_rating.feedback_label_rider')}
              onPress={() => NavigationService.navigate('RatingFeedback', { orderId, subject: 'rider' })}
            />
          </Appearing>
        )}
      </ScrollView>
      <NextPictures />
      {rate > 0 && (
        <ButtonArea>
          <AnimatedButton text={translate('submit_button')} onPress={submit} />
        </ButtonArea>
      )}
    </Screen>
  );
}

/** The pictures of the merchant's rating, which comes next, load with this screen: the line may be lost by then. */
const NextPictures = () => (
  <View style={styles.hidden}>
    <Picture name="img_thumbup" width={1} />
    <Picture name="img_thumbdown" width={1} />
  </View>
);

type InfoProps = { readonly rider: RiderForm['request']['rider']; readonly isRated: boolean };

/** The rider's picture and name. They get smaller when the reasons appear. */
function RiderInfoView({ rider, isRated }: InfoProps) {
  const { width, height } = useWindowDimensions();
  const side = useShrinking(Math.round(width * 0.25), isRated);
  return (
    <View style={styles.rider}>
      <CollapsibleView collapsed={isRated}>
        <Text title1Bold GREY_950 style={[styles.title, { paddingTop: height * 0.1 }]}>
          {translate('rider_rating_title')}
        </Text>
      </CollapsibleView>
      <NetworkImage uri={rider?.imageUrl} default={{ image: 'img_rider_default' }} style={[styles.photo, { width: side, height: side }]} />
      <CollapsibleView collapsed={isRated}>
        <Text title3Reg GREY_500 style={styles.name}>
          ZORBIN Rider{' '}
          <Text title3Med GREY_900>
            {rider?.name}
          </Text>
        </Text>
      </CollapsibleView>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  content: { paddingTop: 16, paddingBottom: 24 },
  rider: { alignItems: 'center', marginBottom: 8 },
  title: { textAlign: 'center', paddingHorizontal: 16, paddingBottom: 24 },
  photo: { borderRadius: 100, backgroundColor: ColorPalette.MINT_50 },
  name: { textAlign: 'center', paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  more: { gap: 24, paddingTop: 16 },
});
