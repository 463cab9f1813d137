import { ActivityIndicator, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type ChatFile, getFileKind } from '@/model/chat/file';
import { Icon } from '@/ui/commons/Icon';
import { Image } from '@/ui/commons/Image';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { VideoThumbnail } from './VideoThumbnail';

type Props = {
  /** Missing while it is being prepared. */
  readonly file?: ChatFile;
  readonly onRemove: () => void;
};

/** The photo or video that goes out with the next press. */
export const ChosenFile = ({ file, onRemove }: Props) => (
  <View style={styles.area}>
    {!file ? (
      <View GREY_100 style={[styles.picture, styles.preparing]}>
        <ActivityIndicator color={ColorPalette.GREY_400} />
      </View>
    ) : getFileKind(file) === 'image' ? (
      <Image source={file.url} accessibilityLabel={translate('chat.photo')} style={styles.picture} />
    ) : (
      <VideoThumbnail uri={file.url} containerStyle={styles.picture} />
    )}
    <Icon
      name="previewFileCloseButton"
      width={24}
      height={24}
      noPadding
      hitSlop={10}
      accessibilityLabel={translate('common.clear')}
      containerStyle={styles.remove}
      onPress={onRemove}
    />
  </View>
);

const styles = StyleSheet.create({
  area: { width: 88, height: 88, marginLeft: 40 },
  picture: { width: 88, height: 88, borderRadius: 8, overflow: 'hidden' },
  preparing: { justifyContent: 'center' },
  remove: { position: 'absolute', top: 4, right: 4 },
});
