import { StyleSheet } from 'react-native';
import type { PlacePrediction } from '@/model/address/place';
import { selectAddressScreenError, selectAddressScreenIsLoading, selectAddressScreenPlaces } from '@/store/address/addressScreen';
import { useSelector } from '@/store/hooks';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { EmptyView } from '@/ui/commons/EmptyView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { FlatList } from '@/ui/commons/list/FlatList';
import { Text } from '@/ui/commons/Text';

/** What a search has found. */
export function PlaceList({ onSelect, onRetry }: { readonly onSelect: (place: PlacePrediction) => void; readonly onRetry: () => void }) {
  const places = useSelector(selectAddressScreenPlaces);
  const isLoading = useSelector(selectAddressScreenIsLoading);
  const error = useSelector(selectAddressScreenError);
  if (places.length === 0) {
    return (
      <LoadingErrorContainer isLoading={isLoading} error={error} onPress={onRetry}>
        {!isLoading && <EmptyView imageUri="img_prelocation_cat" titleKey="empty.title.search_address" textKey="empty.text.search_address" />}
      </LoadingErrorContainer>
    );
  }
  return (
    <FlatList
      data={places}
      keyExtractor={({ place_id }) => place_id}
      keyboardShouldPersistTaps="handled"
      {...dragHidesKeyboard}
      renderItem={({ item }) => <PlaceRow place={item} onPress={onSelect} />}
    />
  );
}

const PlaceRow = ({ place, onPress }: { readonly place: PlacePrediction; readonly onPress: (place: PlacePrediction) => void }) => (
  <DataTouchable data={place} onPress={onPress} testID="address_result_item" style={styles.row}>
    <Text title3Med GREY_900 numberOfLines={1}>
      {place.structured_formatting?.main_text}
    </Text>
    <Text captionReg GREY_600 numberOfLines={1}>
      {place.structured_formatting?.secondary_text}
    </Text>
  </DataTouchable>
);

const styles = StyleSheet.create({
  row: { gap: 2, paddingHorizontal: 16, paddingVertical: 10 },
});
