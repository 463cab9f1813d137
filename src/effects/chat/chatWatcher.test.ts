import { expect, test } from 'vitest';
import { startApp } from '@/app/startApp';
import type { ChatFile } from '@/model/chat/file';
import { fake as toasts } from '@/platform/messages/toast';
import { askChat } from '@/platform/vendors/chat';
import { expireRefreshTokenSuccess, getCredentialsSuccess, logoutSuccess } from '@/store/account/actions';
import { selectChat } from '@/store/account/auth';
import { appStateChange } from '@/store/app/actions';
import {
  chatLineLost,
  chatLineOpened,
  getConversation,
  getConversations,
  getMessages,
  getOlderMessages,
  getSessionToken,
  openChatLine,
  receiveChatNews,
  resendMessages,
  sendMessage,
} from '@/store/chat/actions';
import { selectChannel, selectIsArchived, selectIsChatLineOpen, selectPreview, selectTypingName } from '@/store/chat/channels';
import { selectMessageRows, selectMessages } from '@/store/chat/messages';
import { openSession } from '../../../service/account/account';
import { chat } from '../../../service/chat/chat';
import { write } from '../../../service/chat/chatChannel';
import { type ChatConnection, connections, cutConnections } from '../../../service/chat/chatConnections';
import { network } from '../../../service/desk';

const CHANNEL = 'chat-order-50-rider-hung';
const SEEDED = 7;

/** Lan with a conversation open in which the rider stays silent. */
async function openChat() {
  const app = await startApp({ as: 'lan' });
  chat.state.answers = false;
  app.dispatch(getMessages.request(CHANNEL));
  await app.next(getMessages.success);
  let count = 0;
  const write = (text: string) => {
    count += 1;
    const message = { id: `message-${count}`, type: 'user', createdAt: Date.now(), text };
    app.dispatch(sendMessage.request({ userId: 'lan', channelId: CHANNEL, message }));
  };
  const getNew = () =>
    selectMessageRows(app.getState(), CHANNEL)
      .slice(SEEDED)
      .map(({ message, state = 'SENT' }) => `${message.text} ${state}`);
  const getArrived = () =>
    chat.state.channels
      .get(CHANNEL)
      ?.messages.slice(SEEDED)
      .map(({ text }) => text);
  /** Waits until the given news has come. */
  async function hear(isTold: () => boolean | undefined) {
    while (!isTold()) await app.next(receiveChatNews);
  }
  return { ...app, write, getNew, getArrived, hear };
}

/** A first listener cuts all connections when the next message comes, before the customer's own gets the answer. */
function breakLineAtNextMessage() {
  const others = [...connections];
  const breaker: ChatConnection = {
    session: { endsAt: Number.POSITIVE_INFINITY },
    quietChannels: new Set(),
    sentRecords: new Map(),
    tell: cutConnections,
    cut: () => connections.delete(breaker),
  };
  connections.clear();
  for (const connection of [breaker, ...others]) connections.add(connection);
}

test('a connection that breaks before the answer comes leaves the message there once', async () => {
  const app = await openChat();
  breakLineAtNextMessage();
  app.write('One');
  await app.next(chatLineLost);
  app.write('Two');
  expect(app.getNew()).toEqual(['One PENDING', 'Two PENDING']);
  await app.skip(1000);
  await app.next(sendMessage.success);
  await app.next(sendMessage.success);
  expect(app.getNew()).toEqual(['One SENT', 'Two SENT']);
  expect(app.getArrived()).toEqual(['One', 'Two']);
});

test('what can’t be sent for long waits for the next press, also over a restart, and keeps its order', async () => {
  const app = await openChat();
  network.state.isOffline = true;
  cutConnections();
  await app.next(chatLineLost);
  app.write('One');
  app.write('Two');
  await app.next(chatLineLost);
  await app.skip(16_000);
  await app.next(sendMessage.failure);
  expect(app.getNew()).toEqual(['One FAILED', 'Two FAILED']);

  await app.restart();
  await app.launch();
  network.state.isOffline = false;
  app.dispatch(getMessages.request(CHANNEL));
  await app.next(getMessages.success);
  expect(app.getNew()).toEqual(['One FAILED', 'Two FAILED']);
  app.write('Three');
  for (let sent = 0; sent < 3; sent += 1) await app.next(sendMessage.success);
  expect(app.getArrived()).toEqual(['One', 'Two', 'Three']);
  expect(app.getNew()).toEqual(['One SENT', 'Two SENT', 'Three SENT']);
});

test('an empty file is refused, and the connection stays', async () => {
  const app = await openChat();
  const sent = askChat('sendMessage', { channelId: CHANNEL, id: 'empty', file: {} as ChatFile });
  await expect(sent).rejects.toMatchObject({ status: 422 });
  expect(selectIsChatLineOpen(app.getState())).toBe(true);
});

test('a lost connection is left alone while the app is in the background', async () => {
  const app = await openChat();
  network.state.isOffline = true;
  app.dispatch(appStateChange('background'));
  cutConnections();
  await app.next(chatLineLost);
  const countTries = () => app.actions.filter(({ type }) => type === getSessionToken.type).length;
  const before = countTries();
  await app.skip(120_000);
  expect(countTries()).toBe(before);

  network.state.isOffline = false;
  app.dispatch(appStateChange('active'));
  await app.next(chatLineOpened);
});

test('a photo is sent, and one whose file has gone says so when it is pressed', async () => {
  const app = await openChat();
  const sendPhoto = (id: string, url: string) => {
    const message = { id, type: 'file', createdAt: Date.now(), file: { url, name: '../a.jpg', type: 'image/jpeg', size: 4 } };
    app.dispatch(sendMessage.request({ userId: 'lan', channelId: CHANNEL, message }));
  };
  sendPhoto('photo', 'data:image/jpeg;base64,/9j/2Q==');
  const { payload } = await app.next(sendMessage.success);
  const { headers } = await fetch(payload.file?.url ?? '');
  expect([headers.get('content-type'), headers.get('x-content-type-options')]).toEqual(['image/jpeg', 'nosniff']);

  sendPhoto('gone', 'blob:http://localhost/1');
  await app.next(sendMessage.failure);
  expect(toasts.shown).toEqual([]);
  app.dispatch(resendMessages({ channelId: CHANNEL, messageId: 'gone' }));
  await app.next(sendMessage.failure);
  expect(toasts.shown).toEqual(['Could not get photo']);
});

test('the rider reads, types and answers, and the end of the order archives the conversation', async () => {
  const app = await openChat();
  chat.state.answers = true;
  const channel = chat.state.channels.get(CHANNEL);
  const getChannel = () => selectChannel(app.getState(), CHANNEL);
  app.write('Can you send me a photo?');
  await app.next(sendMessage.success);
  await app.skip(1000);
  await app.hear(() => selectTypingName(app.getState(), CHANNEL) === 'Nguyễn Văn Hùng');
  expect(getChannel()?.members[1]?.readAt).toBeGreaterThanOrEqual(Date.now() - 1000);
  await app.skip(4000);
  await app.hear(() => app.getNew().length === 3);
  expect(getChannel()?.unreadCount).toBe(2);

  Object.assign(channel ?? {}, { isClosed: true });
  await app.skip(1000);
  await app.hear(() => getChannel()?.isFrozen);
  app.write('Still there?');
  await app.next(sendMessage.failure);
  expect(app.getNew().at(-1)).toBe('Still there? REFUSED');
});

test('without a connection the service’s list tells what is new', async () => {
  const app = await openChat();
  app.dispatch(getConversation.request(CHANNEL));
  await app.next(getConversation.success);
  const channel = chat.state.channels.get(CHANNEL) ?? expect.fail('No channel');
  cutConnections();
  await app.next(chatLineLost);
  write(channel, channel.rider, 'news', { text: 'Your raincoat is at the gate' });
  channel.isClosed = true;
  app.dispatch(getConversations.request());
  await app.next(getConversations.success);
  expect(selectPreview(app.getState(), CHANNEL)).toBe('Your raincoat is at the gate');
  expect(selectIsArchived(app.getState(), CHANNEL)).toBe(true);
});

test('older messages that came too late end the loading', async () => {
  const app = await openChat();
  const [oldest] = selectMessages(app.getState(), CHANNEL).items ?? [];
  app.dispatch(getOlderMessages.request({ channelId: CHANNEL, before: oldest?.id ?? '' }));
  app.dispatch(receiveChatNews({ deleted: { channelId: CHANNEL, messageId: oldest?.id ?? '' } }));
  await app.next(getOlderMessages.success);
  expect(selectMessages(app.getState(), CHANNEL).isLoadingOlder).toBe(false);
});

test('a session that has run out, or that is refused, is replaced', async () => {
  const app = await openChat();
  const getToken = () => selectChat(app.getState())?.token;
  const first = getToken();
  await app.skip(3_600_000);
  await app.next(chatLineLost);
  await app.skip(1000);
  await app.next(chatLineOpened);
  const second = getToken();
  expect(second).not.toBe(first);

  chat.state.sessions.clear();
  await app.skip(1000);
  await app.next(chatLineLost);
  await app.skip(1000);
  await app.next(chatLineLost);
  await app.skip(2000);
  await app.next(chatLineOpened);
  expect(getToken()).not.toBe(second);
});

test.each([logoutSuccess, expireRefreshTokenSuccess])('after %s the phone is the next customer’s alone', async (end) => {
  const app = await openChat();
  app.write('My name is Lan');
  await app.next(sendMessage.success);
  expect(chat.state.phones).toEqual(new Map([['phone-1', 'lan']]));

  network.state.isOffline = true;
  app.dispatch(end());
  await app.skip(2000);
  expect(chat.state.phones.size).toBe(1);
  network.state.isOffline = false;
  await app.skip(4000);
  expect(chat.state.phones.size).toBe(0);
  expect(selectIsChatLineOpen(app.getState())).toBe(false);

  app.dispatch(getCredentialsSuccess(openSession('minh')));
  await app.next(getSessionToken.success);
  app.dispatch(openChatLine());
  const { payload } = await app.next(chatLineOpened);
  expect(payload.userId).toBe('customer-minh');
  expect(JSON.stringify(app.getState()).includes('Lan')).toBe(false);
  await app.settle();
  expect(chat.state.phones).toEqual(new Map([['phone-1', 'minh']]));
});
