import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/i18n/translate';
import type { ReviewFilter } from '@/model/review/review';
import { showModal } from '@/platform/messages/actionSheet';
import { afterTransition } from '@/platform/screen/afterTransition';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchant } from '@/store/merchant/actions';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { getMerchantReviews, getMoreMerchantReviews, resetMerchantReviewScreen } from '@/store/review/actions';
import { selectReviews } from '@/store/review/reviewScreen';
import { DividerLine } from '@/ui/commons/DividerLine';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Icon } from '@/ui/commons/Icon';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { Screen } from '@/ui/commons/Screen';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { RatingExplanationSheet } from '@/ui/Merchant/rating/RatingExplanationSheet';
import { MerchantReviewItem } from './list/MerchantReviewItem';
import { ReviewFilterBar } from './list/ReviewFilterBar';
import { ReviewSummary } from './list/ReviewSummary';

const explain = () => showModal(<RatingExplanationSheet />, { title: translate('merchant_rating.rating_explanation_title') });

/** The reviews of a merchant. */
export function ReviewScreen() {
  const { merchantId } = useRouteParams<'Review'>();
  const { list, filter, ask } = useReviews(merchantId);
  return (
    <Screen
      title={translate('merchant_comment.nav_title')}
      buttons={<Icon name="Info" accessibilityLabel={translate('merchant_rating.rating_explanation_title')} onPress={explain} />}
    >
      <PagedFlatList
        canPull
        dim
        list={list}
        load={() => ask(filter)}
        getMore={getMoreMerchantReviews.request}
        data={list.items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <MerchantReviewItem merchantId={merchantId} review={item} />}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={
          <>
            <ReviewSummary merchantId={merchantId} />
            <ReviewFilterBar merchantId={merchantId} filter={filter} onChange={ask} />
          </>
        }
        ListEmptyComponent={<EmptyView imageUri="img_order_history_non_history_cat" titleKey="empty.title.review" textKey="empty.text.review" />}
      />
    </Screen>
  );
}

const Line = () => <DividerLine type="separator" />;

/** The store holds the reviews of one merchant at a time, so a screen that returns to the front may have to load them again. */
function useReviews(merchantId: string) {
  const dispatch = useDispatch();
  const list = useSelector((state) => selectReviews(state, merchantId));
  const ask = (filter: ReviewFilter) => void dispatch(getMerchantReviews.request({ merchantId, filter }));

  const isFocused = useIsFocused();
  const isWanted = isFocused && !list.asked;
  const isMerchantMissing = !useMerchantInfo(merchantId);
  const begin = useEffectEvent(() => {
    ask(null);
    // A link can open the reviews without the merchant's page.
    if (isMerchantMissing) dispatch(getMerchant.request(merchantId));
  });
  useEffect(() => (isWanted ? afterTransition(() => begin()) : undefined), [isWanted]);
  useOnLeave(() => dispatch(resetMerchantReviewScreen()));

  return { list, filter: list.asked?.question.filter ?? null, ask };
}
