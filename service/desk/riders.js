/*
 * Lets the person at the desk chat as the rider over one WebSocket. Questions carry an id and
 * their answers come back under it, while news arrives without being asked for and goes to hear().
 * Both update the channels, messages and typing names held here, from which the channel list and
 * the chat are drawn again. A connection begins with a token and a connect question, and a closed
 * one is opened again after a second.
 */
import { make, send } from './page.js';

const channelList = document.querySelector('nav');
const [title, role] = document.querySelector('header').children;
const messageList = document.querySelector('ol');
const state = document.getElementById('state');
const form = document.querySelector('form');
const { text, file } = form.elements;

let channels = new Map();
let messages = [];
/**
 * The id of the open channel. It outlives a lost connection, so the same chat opens again
 * afterwards.
 */
let shown;
/** Who is typing in each channel. */
const typing = new Map();

let line;
/**
 * The promises of questions without an answer yet, by the id of the question.
 */
const waiting = new Map();
let lastId = 0;

const ask = (name, question) =>
  new Promise((resolve, reject) => {
    lastId += 1;
    // Stored before sending, so that the answer finds its promise.
    waiting.set(lastId, { resolve, reject });
    line.send(JSON.stringify({ id: lastId, ask: name, question }));
  });

/** While this connection is open, the riders don't answer automatically. */
async function connect() {
  const { token } = await send('riders');
  typing.clear();
  line = new WebSocket(`ws://${location.host}/chat`);
  line.onopen = async () => {
    const welcome = await ask('connect', { token });
    channels = new Map(welcome.channels.map((channel) => [channel.id, channel]));
    drawChannels();
    // Without a chat from before, the first channel in the sorted list is opened.
    const first = shown ?? getChannels()[0]?.id;
    if (first) await open(first);
  };
  line.onclose = connectSoon;
  line.onmessage = ({ data }) => {
    const { id, answer, refusal, news } = JSON.parse(data);
    // News belongs to no question, so it must leave before the lookup by id.
    if (news) return hear(news);
    const { resolve, reject } = waiting.get(id);
    waiting.delete(id);
    if (refusal) reject(new Error(refusal.message));
    else resolve(answer);
  };
}
/**
 * A failed attempt schedules the next one, so this goes on every second until the service is back.
 */
const connectSoon = () => setTimeout(() => connect().catch(connectSoon), 1000);

function hear({ channel, message, deleted, typing: news }) {
  if (channel) channels.set(channel.id, channel);
  if (message?.channelId === shown) {
    // Removes a message with the same id first, so that one sent again replaces the old one
    // instead of appearing twice. Sorting keeps the order by time even if news arrives late.
    messages = [...messages.filter(({ id }) => id !== message.message.id), message.message].sort((one, other) => one.createdAt - other.createdAt);
    // A message counts as read only if the window has the focus. Otherwise window.onfocus reports
    // it later.
    if (document.hasFocus()) ask('markRead', { channelId: shown });
  }
  if (deleted?.channelId === shown) messages = messages.filter(({ id }) => id !== deleted.messageId);
  if (news) typing.set(news.channelId, news.nicknames);
  drawChannels();
  drawChat();
}

async function open(channelId) {
  // Has to come before shown changes, because the end of typing is reported for the channel being
  // left.
  tellTyping(false);
  shown = channelId;
  ({ messages } = await ask('getMessages', { channelId, limit: 50 }));
  ask('markRead', { channelId });
  drawChannels();
  drawChat();
}

const getNewest = ({ lastMessage }) => lastMessage?.createdAt ?? 0;
/** Open conversations come first. */
const getChannels = () => [...channels.values()].sort((one, other) => one.isFrozen - other.isFrozen || getNewest(other) - getNewest(one));

const describe = ({ lastMessage }) => lastMessage?.text ?? (lastMessage ? 'Photo or video' : 'No messages yet');

function drawChannel(channel) {
  const { id, members, isFrozen, unreadCount } = channel;
  const [customer, rider] = members;
  return make(
    'button',
    { className: `quiet ${isFrozen ? 'isArchived' : ''}`, ariaCurrent: String(id === shown), onclick: () => open(id) },
    make('b', { textContent: customer.nickname }),
    unreadCount > 0 && make('span', { className: 'unread', textContent: unreadCount }),
    make('small', { textContent: `with ${rider.nickname}${isFrozen ? ', archived' : ''}` }),
    make('small', { textContent: describe(channel) }),
  );
}
const drawChannels = () => channelList.replaceChildren(...getChannels().map(drawChannel));

/**
 * Draws the open chat from the state. It does nothing as long as the channel isn't known.
 */
function drawChat() {
  const channel = channels.get(shown);
  if (!channel) return;
  const [customer, rider] = channel.members;
  title.textContent = customer.nickname;
  role.textContent = `You are ${rider.nickname}. As long as this view is open, riders don’t answer by themselves.`;

  // Measured before the messages are replaced, because that changes the height. Someone within 60
  // pixels of the end follows new messages, and someone reading further up isn't pulled down.
  const isAtEnd = messageList.scrollHeight - messageList.scrollTop - messageList.clientHeight < 60;
  const isOwn = ({ sender }) => sender?.userId === rider.userId;
  messageList.replaceChildren(...messages.map((message) => make('li', { className: isOwn(message) ? 'isOwn' : '' }, drawContent(message))));
  if (isAtEnd) messageList.scrollTop = messageList.scrollHeight;

  const last = messages.at(-1);
  // Only the rider's own last message can be marked as read, once the customer's reading time has
  // reached its creation time.
  const isRead = last && isOwn(last) && customer.readAt >= last.createdAt;
  const [typist] = typing.get(shown) ?? [];
  state.textContent = typist ? `${typist} is typing…` : isRead ? 'Read' : '';
  // An archived chat can be read but not answered.
  for (const field of form.elements) field.disabled = channel.isFrozen;
}

function drawContent({ text: written, file: sent }) {
  if (!sent) return written;
  const isVideo = sent.type.startsWith('video/');
  return make(isVideo ? 'video' : 'img', { src: sent.url, ...(isVideo ? { controls: true } : { alt: sent.name }) });
}

let isTyping = false;
let pause;
/**
 * Reports typing only when it starts or stops. Several quick keys send one true, and each restarts
 * the pause, so one false follows four seconds after the last key.
 */
function tellTyping(next) {
  clearTimeout(pause);
  if (next) pause = setTimeout(tellTyping, 4000, false);
  if (next !== isTyping) ask('setTyping', { channelId: shown, isTyping: next });
  isTyping = next;
}

const say = (content) => ask('sendMessage', { channelId: shown, id: crypto.randomUUID(), ...content });

text.oninput = () => tellTyping(text.value !== '');
form.onsubmit = (event) => {
  event.preventDefault();
  if (text.value.trim()) say({ text: text.value });
  text.value = '';
  tellTyping(false);
};
file.onchange = async () => {
  const [chosen] = file.files;
  const body = new FormData();
  body.append('file', chosen);
  // The file goes to an upload address first. The message then carries only that address with the
  // name, type and size.
  const { url } = await ask('openUpload', { channelId: shown });
  await fetch(url, { method: 'POST', body });
  await say({ file: { url, name: chosen.name, type: chosen.type, size: chosen.size } });
  // Without this, choosing the same file again would cause no change event.
  file.value = '';
};
window.onfocus = () => shown && ask('markRead', { channelId: shown });

connect().catch(connectSoon);
