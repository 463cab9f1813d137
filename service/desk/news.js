import { toLocalNumber } from './lists.js';
import { make, makeCopied } from './page.js';

const place = document.getElementById('news');
/** How long a message is shown, in milliseconds. Older codes have expired. */
const FRESH = 5 * 60 * 1000;
let shownAt = '';

/** Shows the newest code or mail above everything else. */
export function showNews([newest]) {
  if (!newest || Date.now() - Date.parse(newest.at) > FRESH) return place.replaceChildren();
  if (newest.at === shownAt) return;
  shownAt = newest.at;
  place.replaceChildren(draw(newest));
}

function draw({ to, kind, text, code, link }) {
  const close = make('button', { className: 'quiet', textContent: '×', ariaLabel: 'Close', onclick: () => place.replaceChildren() });
  return make(
    'div',
    { className: 'news' },
    make('b', { textContent: `${code ? 'Code for' : kind === 'mail' ? 'Mail to' : 'Message to'} ${toLocalNumber(to)}` }),
    code ? makeCopied(code, 'code') : make('small', { textContent: text }),
    link && make('a', { href: link, target: '_blank', textContent: 'Open its link' }),
    close,
  );
}
