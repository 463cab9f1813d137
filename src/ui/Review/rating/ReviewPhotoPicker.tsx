import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isUploading, MAX_REVIEW_PHOTOS, type ReviewPhoto } from '@/model/review/reviewForm';
import { showModal } from '@/platform/messages/actionSheet';
import { ask } from '@/platform/messages/ask';
import { useDispatch, useSelector } from '@/store/hooks';
import { pickPhotoFromGallery, removePhoto } from '@/store/review/actions';
import { selectReviewPhotos } from '@/store/review/reviewFormState';
import { OptionSheet } from '@/ui/commons/actionSheet/OptionSheet';
import { Icon } from '@/ui/commons/Icon';
import { RemovableImage } from '@/ui/commons/RemovableImage';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

const SIDE = 88;

/** The photos of a review with their upload progress, and a button to add more. */
export function ReviewPhotoPicker({ reviewId: formId }: { readonly reviewId: string }) {
  const dispatch = useDispatch();
  const photos = useSelector((state) => selectReviewPhotos(state, formId));

  /** Picks a photo from the camera or the phone, which can replace a failed one. */
  function choose(replacedId?: string) {
    const pick = (source: 'camera' | 'gallery') => () => dispatch(pickPhotoFromGallery.request({ formId, source, replacedId }));
    const options = [
      { label: translate('camera'), onPress: pick('camera') },
      { label: translate('gallery'), onPress: pick('gallery') },
    ];
    showModal(<OptionSheet options={options} />, { hiddenNavigationBar: true });
  }

  async function remove({ id }: ReviewPhoto) {
    const isSure = await ask({
      title: translate('alert.title.delete_this_photo'),
      message: translate('alert.message.delete_this_photo'),
      cancel: translate('alert.button.not_remove'),
      confirm: translate('alert.button.remove'),
      isDestructive: true,
    });
    if (isSure) dispatch(removePhoto({ formId, photoId: id }));
  }

  if (photos.length === 0) {
    return (
      <Touchable onPress={() => choose()} style={[styles.slot, styles.row]}>
        <Icon name="PhotoIcon" width={20} height={20} fill={ColorPalette.GREY_600} />
        <Text title4Med GREY_600>
          {translate('merchant_rating.add_photo')}
        </Text>
      </Touchable>
    );
  }
  const left = MAX_REVIEW_PHOTOS - photos.length;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.photos}>
      {photos.map((photo) => (
        <RemovableImage
          key={photo.id}
          uri={photo.id}
          width={SIDE}
          height={SIDE}
          borderRadius={8}
          data={photo}
          onRemoveButtonPress={(one) => void remove(one)}
          renderOverlay={() => <UploadState photo={photo} onReload={() => choose(photo.id)} />}
        />
      ))}
      {left > 0 && (
        <Touchable accessibilityLabel={translate('merchant_rating.add_photo')} onPress={() => choose()} style={[styles.slot, styles.square]}>
          <Icon name="PhotoIcon" width={20} height={20} fill={ColorPalette.GREY_600} />
          <Text captionReg GREY_600>
            {left}/{MAX_REVIEW_PHOTOS}
          </Text>
        </Touchable>
      )}
    </ScrollView>
  );
}

/** Covers a photo while it is uploading, or if that has failed. */
function UploadState({ photo, onReload }: { readonly photo: ReviewPhoto; readonly onReload: () => void }) {
  if (photo.error) {
    return (
      <Touchable onPress={onReload} style={styles.veil}>
        <Icon name="Refresh" width={24} height={24} fill={ColorPalette.WHITE} />
        <Text captionMed WHITE>
          {translate('reload')}
        </Text>
      </Touchable>
    );
  }
  if (!isUploading(photo)) return null;
  return (
    <View role="progressbar" aria-valuenow={Math.round((photo.progress ?? 0) * 100)} style={styles.veil}>
      <ActivityIndicator color={ColorPalette.WHITE} />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ColorPalette.GREY_300,
    borderRadius: 8,
  },
  row: { height: 48, flexDirection: 'row', gap: 8 },
  square: { width: SIDE, height: SIDE, gap: 4, margin: 5 },
  photos: { alignItems: 'center', gap: 4 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: ColorPalette.BLACK_BACKGROUND_TRANSPARENT_60,
  },
});
