const dialog = document.querySelector('dialog');
const card = document.querySelector('.card input');
const send = async (path, body = {}) => {
  const answer = await fetch(document.body.dataset.wallet + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  return answer.json();
};

/** In a browser the page closes itself; on a phone the link opens the app again. */
async function leave() {
  const {
    reports: [report, repeated],
  } = await send('/leave');
  if (report?.kind === 'address') location.href = report.data + (repeated ? '&isRepeated' : '');
  else if (window.parent !== window) window.parent.postMessage('close', '*');
  else if (report?.kind === 'link') location.href = report.data;
  else window.close();
}

async function choose(outcome) {
  for (const button of document.querySelectorAll('main button')) button.disabled = true;
  document.body.ariaBusy = 'true';
  const { text, hasFailed } = await send('', { outcome, lastDigits: card?.value.replace(/\D/g, '').slice(-4) });
  document.body.ariaBusy = 'false';
  if (!text) return leave();
  dialog.className = hasFailed ? 'hasFailed' : '';
  dialog.querySelector('p').textContent = text;
  dialog.showModal();
}

dialog.querySelector('button').onclick = leave;
dialog.oncancel = leave;
document.querySelector('main').onclick = ({ target }) => {
  const { outcome } = target.closest('button')?.dataset ?? {};
  if (outcome) choose(outcome);
};

card?.addEventListener('input', () => {
  const digits = card.value.replace(/\D/g, '').slice(0, 16);
  card.value = digits.replace(/(.{4})(?=.)/g, '$1 ');
  document.querySelector('main > .main').disabled = digits.length < 16;
});
