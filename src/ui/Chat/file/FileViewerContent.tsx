import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/i18n/translate';
import { getFileKind, getSafeFileName } from '@/model/chat/file';
import type { ChatMessage } from '@/model/chat/message';
import { isPageAddress } from '@/platform/addresses';
import { saveMedia } from '@/platform/files/saveMedia';
import { ask } from '@/platform/messages/ask';
import { showToast } from '@/platform/messages/toast';
import { selectChatUserId } from '@/store/chat/channels';
import { useSelector } from '@/store/hooks';
import { Image } from '@/ui/commons/Image';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { VideoPlayer } from '@/ui/commons/video/VideoPlayer';
import { getFormattedDateString } from '@/utils/date';
import { shortenInMiddle } from '@/utils/text';
import { BAR_HEIGHT } from './bar';
import { FileViewerFooter } from './FileViewerFooter';
import { FileViewerHeader } from './FileViewerHeader';

type Props = {
  readonly fileMessage: ChatMessage;
  readonly isArchived: boolean;
  readonly onClose: () => void;
  readonly deleteMessage: () => void;
};

const MEGABYTE = 1024 * 1024;

/** The photo, video or recording, between a bar with its sender and one with buttons. */
export function FileViewerContent({ fileMessage: { file, sender, createdAt }, isArchived, onClose, deleteMessage }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isOwn = useSelector(selectChatUserId) === sender?.userId;
  if (!file) return null;

  const confirmDelete = async () => {
    const isConfirmed = await ask({
      title: translate('inbox.delete_confirm_title'),
      confirm: translate('inbox.delete_confirm_accept'),
      cancel: translate('inbox.delete_confirm_cancel'),
      isDestructive: true,
    });
    if (isConfirmed) deleteMessage();
  };
  const download = async () => {
    if (file.size > 4 * MEGABYTE) showToast(translate('chat.downloading'));
    const text = await saveMedia(file.url, getSafeFileName(file)).then(
      () => translate('chat.file_saved'),
      () => translate('chat.download_failed'),
    );
    showToast(text);
  };

  const address = isPageAddress(file.url) ? file.url : undefined;
  return (
    <View style={styles.area}>
      {getFileKind(file) === 'image' ? (
        <Photo address={address} />
      ) : (
        address && <Film address={address} style={{ marginTop: top + BAR_HEIGHT, marginBottom: bottom + BAR_HEIGHT }} />
      )}
      <FileViewerHeader
        title={shortenInMiddle(sender?.nickname || translate('chat.no_name'), 18)}
        subtitle={getFormattedDateString(createdAt, translate('date_format.time'))}
        topInset={top}
        onClose={onClose}
      />
      <FileViewerFooter bottomInset={bottom} deleteShown={isOwn && !isArchived} onPressDelete={confirmDelete} onPressDownload={download} />
    </View>
  );
}

function Photo({ address }: { readonly address?: string }) {
  const [isLoading, setIsLoading] = useState(true);
  const end = () => setIsLoading(false);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Image
        source={address}
        accessibilityLabel={translate('chat.photo')}
        contentFit="contain"
        onLoad={end}
        onError={end}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <LoadingIndicator />}
    </View>
  );
}

/** Also for recordings, which have no picture but the same controls. */
function Film({ address, style }: { readonly address: string; readonly style: ViewStyle }) {
  const [isPaused, setIsPaused] = useState(false);
  return (
    <VideoPlayer
      item={{ url: address }}
      fit="contain"
      isMuted={false}
      paused={isPaused}
      setPaused={setIsPaused}
      index={0}
      currentIndex={0}
      customContainerStyle={[styles.film, style]}
    />
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  film: { flex: 1, width: '100%', height: 'auto', backgroundColor: ColorPalette.BLACK },
});
