/*
 * Runs the desk page, which has a phone frame with the app on one side and a view with tabs on the
 * other. Button presses close and reopen the app in the frame, sometimes with its storage cleared
 * or the service reset. A tab is either a lasting page or a list read from the service, and show()
 * puts the current one in place. A timer repeats that every second and also passes the newest
 * message to the news.
 */
import { controls, findControls, showValues } from './controls.js';
import { drawCalls, drawCustomers, drawMessages, drawRequests } from './lists.js';
import { showNews } from './news.js';
import { answerOn, make, read, send } from './page.js';

const find = document.getElementById('find');
const view = document.getElementById('view');
const frame = document.getElementById('app');
const leaveKit = document.getElementById('leaveKit');

function openInPhone(address) {
  frame.contentWindow.location.replace(address);
  // For '/?kit' this hides the other buttons and shows leaveKit. For any other address it is the
  // other way round.
  for (const button of leaveKit.parentNode.children) button.hidden = (button === leaveKit) !== (address === '/?kit');
}

/** The app stores data while it runs, so it has to be closed before the phone's storage is cleared. */
async function leaveApp() {
  // Listens before the frame moves, so that the load event can't be missed.
  const left = new Promise((resolve) => frame.addEventListener('load', resolve, { once: true }));
  openInPhone('about:blank');
  await left;
  // This storage is for reloads of the page, not for a new start of the app.
  sessionStorage.clear();
}

async function restart() {
  await leaveApp();
  openInPhone('/?framed');
}

async function renewPhone() {
  await leaveApp();
  localStorage.clear();
  for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
  openInPhone('/?framed');
}

/**
 * Takes currentTarget out at once, because the event loses it after the first await.
 */
async function startOver({ currentTarget }) {
  await send('reset');
  await showValues();
  restart();
  answerOn(currentTarget, 'Done');
}

const presses = { restart, renewPhone, showKit: () => openInPhone('/?kit'), leaveKit: restart, startOver };
for (const [id, press] of Object.entries(presses)) document.getElementById(id).onclick = press;

const lists = {
  'Codes and mails': ['outbox', drawMessages],
  Customers: ['customers', drawCustomers],
  Analytics: ['calls', drawCalls],
  Requests: ['log', drawRequests],
};
const CONTROLS = 'Controls';
/** A page of its own, because an open connection makes the person at the desk the rider. */
const chats = make('iframe', { src: '/desk/page/riders.html', title: 'Chats with riders' });
const pages = { [CONTROLS]: controls, Chats: chats };
let current = CONTROLS;
let drawn = '';

async function show() {
  const name = current;
  const [path, draw] = lists[name] ?? [];
  const element = draw ? draw(await read(path), show) : pages[name];
  const text = draw ? element.outerHTML : name;
  // Another tab may have been chosen during the read, so a late answer is dropped. An unchanged
  // list stays in place too.
  if (name !== current || text === drawn) return;
  drawn = text;
  view.replaceChildren(element);
}

const tabs = [...Object.keys(pages), ...Object.keys(lists)].map((name) =>
  make('button', { className: 'quiet', textContent: name, onclick: () => choose(name) }),
);
document.getElementById('views').append(...tabs);

function choose(name) {
  current = name;
  for (const tab of tabs) tab.ariaCurrent = String(tab.textContent === name);
  return show();
}

find.oninput = () => {
  findControls(find.value);
  choose(CONTROLS);
};

async function follow() {
  showNews(await read('outbox'));
  await show();
}
choose(CONTROLS);
setInterval(() => follow().catch(() => {}), 1000);
