import { useEffect, useState } from 'react';
import { CommonError, noSuchRecord } from '@/model/errors';
import { selectIsLoggedIn } from '@/store/account/auth';
import { contentCardViewed, getContentCards } from '@/store/app/actions';
import { selectContentCards } from '@/store/app/contentCard';
import { useDispatch, useSelector } from '@/store/hooks';
import { Screen } from '@/ui/commons/Screen';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { InboxActionButton } from './item/InboxActionButton';
import { InboxContent } from './item/InboxContent';
import { InboxHeader } from './item/InboxHeader';
import { InboxPage } from './item/InboxPage';

/** One message of the inbox in full. It loads again after a sign-in, because guests have no messages. */
export function InboxItemScreen() {
  const { inboxItemId = '' } = useRouteParams<'InboxItem'>();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  return <InboxItemView key={`${inboxItemId} ${isLoggedIn}`} inboxItemId={inboxItemId} />;
}

function InboxItemView({ inboxItemId }: { readonly inboxItemId: string }) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { contentsCards, isLoading, error } = useSelector(selectContentCards);
  const item = contentsCards?.find(({ id }) => id === inboxItemId);
  const [hasAsked, setHasAsked] = useState(false);

  const load = () => dispatch(getContentCards.request());
  useLoadOnOpen(() => {
    if (!item && isLoggedIn) load();
    setHasAsked(true);
  });

  const isShown = item !== undefined;
  useEffect(() => {
    if (isShown) dispatch(contentCardViewed(inboxItemId));
  }, [dispatch, inboxItemId, isShown]);

  const failure = isLoggedIn ? error : CommonError.SESSION_ENDED;
  return (
    <Screen
      hasLine={false}
      isLoading={!item && (!hasAsked || isLoading)}
      error={item || !hasAsked || isLoading ? null : (failure ?? noSuchRecord)}
      onRetry={failure ? load : undefined}
    >
      {item && (
        <>
          <InboxHeader item={item} />
          {item.contentUri ? <InboxPage uri={item.contentUri} /> : <InboxContent item={item} />}
          {item.actionButtonInfo && <InboxActionButton id={item.id} info={item.actionButtonInfo} />}
        </>
      )}
    </Screen>
  );
}
