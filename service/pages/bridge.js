/**
 * Lets a page talk with the app that shows it: `await zorbin.call('getUserData')`.
 * What the app calls by itself stands in `zorbin.functions`.
 */
(() => {
  const phone = window.ReactNativeWebView;
  // In a browser the app is the page around this one, on the domain that this one lies under.
  const app = location.origin.replace(/\/\/.+\.localhost/, '//localhost');
  const tell = (message) => window.parent.postMessage(message, app);
  const post = (message) => (phone ? phone.postMessage(JSON.stringify(message)) : tell(JSON.stringify(message)));
  // A phone's app speaks through a script in the page: whatever another window sends is trusted, in the browser's sense.
  const isFromApp = ({ isTrusted, source, origin }) => (phone ? !isTrusted : source === window.parent && origin === app);

  const answers = new Map();
  const functions = {};
  let lastId = 0;

  window.zorbin = {
    functions,
    /** A text that the screen around the page waits for. */
    say: (text) => (phone ? phone.postMessage(text) : tell(text)),
    call: (name, ...values) =>
      new Promise((resolve, reject) => {
        lastId += 1;
        answers.set(lastId, { resolve, reject });
        post({ id: lastId, call: name, values });
      }),
  };

  window.addEventListener('message', (event) => {
    if (!isFromApp(event)) return;
    if (event.data.globals) return void Object.assign(window, { __ZORBIN__: event.data.globals.__ZORBIN__ });
    if (event.data.isPing) return tell({});
    const { id, call, values, error, result } = JSON.parse(event.data);
    if (call) return void functions[call]?.(...values);
    const answer = answers.get(id);
    answers.delete(id);
    if (error) answer?.reject(new Error(error));
    else answer?.resolve(result);
  });

  // A phone sees by itself where a page is, and follows its links.
  if (phone || window.parent === window) return;
  // The app answers with a call: by then the page's other scripts must have run.
  document.addEventListener('DOMContentLoaded', () => tell({ page: { url: location.href, title: document.title } }));
  const follow = (event, link) => {
    event.preventDefault();
    tell({ link: String(link) });
  };
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (link) follow(event, link.href);
  });
  document.addEventListener('submit', (event) => {
    const form = event.target;
    if (form.method === 'get') follow(event, new URL(`?${new URLSearchParams(new FormData(form))}`, form.action));
  });
})();
