import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { type ChatFile, getFileKind } from '@/model/chat/file';
import { getErrorMessage, isRefusal, isUnanswered, toFailure } from '@/model/errors';
import { hasFile } from '@/platform/files/hasFile';
import { uploadFile } from '@/platform/files/uploadFile';
import { showToast } from '@/platform/messages/toast';
import { sessionEnds } from '@/store/account/actions';
import { chatLineOpened, resendMessages, sendMessage } from '@/store/chat/actions';
import { type OutboxEntry, selectNextOutgoing } from '@/store/chat/outbox';
import { talk } from './talk';

/** Messages go out one after another, in the order in which they were written. */
export function* sendInTurn() {
  while (true) {
    const next = yield* select(selectNextOutgoing);
    if (next) yield* race([call(deliver, next), take(sessionEnds.map(({ type }) => type))]);
    else yield* take([sendMessage.type, resendMessages.type]);
  }
}

/** How long a message is tried before it counts as not sent, and the pause between two tries. */
const PATIENCE = 15_000;
const PAUSE = 1000;

/** A message whose answer was lost is sent again: the service knows it by its id and doesn't store it twice. */
function* deliver({ userId, channelId, message, isRepeated }: OutboxEntry) {
  const question = { userId, channelId, message };
  let file: ChatFile | undefined;
  while (true) {
    try {
      if (message.file) file ??= yield* upload(channelId, message.file);
      const sent = yield* talk('sendMessage', { channelId, id: message.id, text: message.text, file });
      yield* put(sendMessage.success(sent, question));
      return;
    } catch (error) {
      const failure = toFailure(error);
      if (!isUnanswered(failure) || Date.now() - message.createdAt > PATIENCE) {
        yield* put(sendMessage.failure(failure, question));
        // The message itself shows that it has failed. Only after "try again" a toast says why.
        if (isRepeated) showToast((isRefusal(failure) && getErrorMessage(failure)) || translate('inbox.send_message_error'));
        return;
      }
    }
    yield* race([delay(PAUSE), take(chatLineOpened.type)]);
  }
}

function* upload(channelId: string, file: ChatFile) {
  if (!(yield* call(hasFile, file.url))) {
    throw { status: 410, message: translate(getFileKind(file) === 'video' ? 'inbox.could_not_get_video' : 'inbox.could_not_get_photo') };
  }
  const { url } = yield* talk('openUpload', { channelId });
  yield* call(uploadFile, { url, file: { uri: file.url, name: file.name, mimeType: file.type } });
  return { ...file, url };
}
