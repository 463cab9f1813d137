/**
 * Connects a page with the app that shows it: `await zorbin.call('getUserData')`.
 * `zorbin.functions` holds the functions that the app can call.
 */
(() => {
  const phone = window.ReactNativeWebView;
  // In a browser the app is the parent window, on the parent domain of this page.
  const app = location.origin.replace(/\/\/.+\.localhost/, '//localhost');
  const tell = (message) => window.parent.postMessage(message, app);
  const post = (message) => (phone ? phone.postMessage(JSON.stringify(message)) : tell(JSON.stringify(message)));
  // On a phone the app's messages come from a script in this page, so they aren't "trusted" events. Those of other windows are.
  const isFromApp = ({ isTrusted, source, origin }) => (phone ? !isTrusted : source === window.parent && origin === app);

  const answers = new Map();
  const functions = {};
  let lastId = 0;

  window.zorbin = {
    functions,
    /** Sends a text that the screen around the page expects. */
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

  // A phone observes the page's address and links itself.
  if (phone || window.parent === window) return;
  // The app answers with a call, so the page's other scripts must have run before.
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
