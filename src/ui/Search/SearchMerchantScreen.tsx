import { useEffect, useRef, useState } from 'react';
import { IMerchantType } from '@/model/merchant/merchant';
import { SubHomeType } from '@/model/search/searchTarget';
import type { SuggestionItem } from '@/model/search/suggestions';
import type { RouteParams } from '@/navigation/routes';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectDefaultSearchSuggestions } from '@/store/app/appScreen';
import { selectIsSearchAutoComplete } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectIsSuggestionLoading } from '@/store/merchant/merchantScreen';
import { getNativeGrandeAds } from '@/store/order/actions';
import { addSearchMerchantHistory } from '@/store/search/actions';
import { Screen } from '@/ui/commons/Screen';
import type { TextInputRef } from '@/ui/commons/TextInput';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { NothingFound } from './result/NothingFound';
import { SearchMerchantResult } from './result/SearchMerchantResult';
import { SearchBar } from './SearchBar';
import { SearchAutoSuggestion } from './suggest/SearchAutoSuggestion';
import { SearchTagSection } from './suggest/SearchTagSection';
import { useIsSlow } from './useIsSlow';

/** Suggestions and results are loaded after this pause in typing, in milliseconds. */
const PAUSE = 640;

export function SearchMerchantScreen() {
  const params = useRouteParams<'SearchMerchant'>();
  // A link to a search replaces one that is open.
  return <Search key={JSON.stringify(params)} {...params} />;
}

/** The search for merchants and dishes. */
function Search({
  keyword: firstKeyword = '',
  target = 'all',
  subHomeType = SubHomeType.DEFAULT,
  searchParams,
  currentKessaMarketStoreId: branchId,
}: RouteParams['SearchMerchant']) {
  const isKessaMarket = branchId !== undefined;
  const dispatch = useDispatch();
  const suggestions = useSelector((state) => selectDefaultSearchSuggestions(state, subHomeType));
  const isAutoComplete = useSelector(selectIsSearchAutoComplete);
  const isSlow = useIsSlow(useSelector(selectIsSuggestionLoading));
  const field = useRef<TextInputRef>(null);
  const [text, setText] = useState(firstKeyword);
  /** The keyword of the shown results, which can be behind the typed one. */
  const [keyword, setKeyword] = useState(firstKeyword);
  const [isTyping, setIsTyping] = useState(true);
  const [isPreset, setIsPreset] = useState(firstKeyword !== '');
  /** A keyword that the customer has picked from a list. Only these are used for advertisements. */
  const [pickedKeyword, setPickedKeyword] = useState<string>();

  // Some keyboards send letters and their accents apart, in which form the service doesn't know them.
  const typed = text.trim().normalize();

  function type(changed: string) {
    setText(changed);
    setIsPreset(false);
    setIsTyping(true);
    if (changed.trim() === '') setKeyword('');
  }
  useEffect(() => {
    if (!isTyping || typed === '') return;
    const timer = setTimeout(() => setKeyword(typed), PAUSE);
    return () => clearTimeout(timer);
  }, [isTyping, typed]);

  function submit() {
    setIsTyping(false);
    setKeyword(typed);
    field.current?.blur();
  }

  function pick(picked: string, zone: SuggestionItem['type']) {
    setText(picked);
    setIsPreset(false);
    setKeyword(picked);
    setPickedKeyword(picked);
    setIsTyping(false);
    field.current?.blur();
    dispatch(getNativeGrandeAds.request(picked));
    const place = subHomeType === SubHomeType.DEFAULT ? 'search' : `search_${subHomeType}`;
    sendEvent('Select Search Keyword', { isKessaMarket, target, keyword: picked, zone, from_section: place });
  }
  const pickSuggestion = (picked: string) => pick(picked, 'suggestion');

  function pressItem(item: SuggestionItem) {
    sendEvent('Pressed search item', { item });
    pick(item.title, item.type);
  }

  return (
    <Screen
      bar={
        <SearchBar
          ref={field}
          value={text}
          isPreset={isPreset}
          onChangeText={type}
          onSubmitEditing={submit}
          isLoading={isSlow}
          isKessaMarket={isKessaMarket}
        />
      }
    >
      {isTyping && typed !== '' && isAutoComplete ? (
        <SearchAutoSuggestion
          keyword={typed}
          isPausing={keyword === typed}
          subHomeType={subHomeType}
          type={isKessaMarket ? IMerchantType.KESSA_MARKET : searchParams?.params?.type}
          isSlow={isSlow}
          onPressItem={pressItem}
          onSubmit={submit}
          onRetrieveSuggestion={pickSuggestion}
        />
      ) : (
        <SearchMerchantResult
          keyword={keyword}
          target={target}
          subHomeType={subHomeType}
          searchParams={searchParams}
          extraQuery={branchId === undefined ? undefined : { merchantIds: branchId }}
          isKessaMarket={isKessaMarket}
          isHeaded
          hasAds={keyword === pickedKeyword}
          onOpen={() => dispatch(addSearchMerchantHistory({ keyword, subHomeType }))}
          renderEmpty={(isFiltered) =>
            isFiltered ? (
              <NothingFound isFiltered />
            ) : (
              <SearchTagSection
                subHomeType={subHomeType}
                suggestions={suggestions}
                onPressSuggestion={pickSuggestion}
                onPressHistory={(picked) => pick(picked, 'history')}
              />
            )
          }
        />
      )}
    </Screen>
  );
}
