import { inLanguage } from '../language';
import { page } from './page';

type Words = Readonly<
  Record<'app' | 'customer' | 'text' | 'picture' | 'facebook' | 'event' | 'close' | 'call' | 'help' | 'inbox' | 'elsewhere', string>
>;

const draw = (words: Words) => `
  <h2>${words.customer}</h2><pre id="customer">…</pre>
  <h2>${words.app}</h2><pre id="globals">…</pre>
  <p><output id="answer"></output></p>
  <button data-call="onSocialShare" data-values='[{"message":"Phở!","url":"https://zorbin.example/pho"}]'>${words.text}</button>
  <button data-call="onSocialShare" data-values='[{"message":"Phở!","imageUrl":"/pictures/1f35c.webp"}]'>${words.picture}</button>
  <button data-call="onShareFacebook" data-values='["https://zorbin.example/pho","Phở!"]'>${words.facebook}</button>
  <button data-call="sendAnalyzeEvent" data-values='[{"types":["amplitude"],"eventName":"Try Bridge","props":{"from":"page"}}]'>${words.event}</button>
  <button data-call="onClose" data-values="[]">${words.close}</button>
  <h2><a href="/pages/help">${words.help}</a></h2>
  <h2><a href="tel:19000000">${words.call}</a></h2>
  <h2><a href="zorbin://inbox">${words.inbox}</a></h2>
  <h2><a href="/pages/elsewhere">${words.elsewhere}</a></h2>
  <script src="/pages/tryBridge.js" defer></script>`;

/** Tries everything that a page can ask the app for. */
export const bridge = page(
  '🌉',
  inLanguage('Trang này và ứng dụng', 'This page and the app'),
  inLanguage(
    draw({
      customer: 'Ai đang đăng nhập',
      app: 'Ứng dụng cho biết',
      text: 'Chia sẻ một link',
      picture: 'Chia sẻ một bức ảnh',
      facebook: 'Đăng lên Facebook',
      event: 'Gửi một sự kiện',
      close: 'Đóng trang',
      help: 'Trung tâm trợ giúp',
      call: 'Gọi tổng đài',
      inbox: 'Mở hộp thư trong ứng dụng',
      elsewhere: 'Trang của người khác',
    }),
    draw({
      customer: 'Who is signed in',
      app: 'What the app tells',
      text: 'Share a link',
      picture: 'Share a picture',
      facebook: 'Post on Facebook',
      event: 'Send an event',
      close: 'Close this page',
      help: 'Help centre',
      call: 'Call us',
      inbox: 'Open the inbox in the app',
      elsewhere: 'Somebody else’s page',
    }),
  ),
);

/** The same on a foreign domain, where the app must refuse. */
export const elsewhere = page(
  '🕵️',
  inLanguage('Trang lạ', 'A foreign page'),
  inLanguage(
    '<p>Trang này không thuộc về ZORBIN. Nó hỏi ứng dụng ai đang đăng nhập, và nhận được:</p><pre id="customer">…</pre><script src="/pages/tryBridge.js" defer></script>',
    '<p>This page isn’t ZORBIN’s. It asks the app who is signed in, and gets:</p><pre id="customer">…</pre><script src="/pages/tryBridge.js" defer></script>',
  ),
);
