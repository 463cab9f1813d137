/** Creates an element with properties and children; missing children are left out. */
export function make(tag, properties = {}, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children.filter((child) => child !== undefined && child !== false));
  return element;
}

/** Sends a request to the service. A refusal is thrown with its text. */
async function ask(path, options) {
  const headers = { 'Accept-Language': 'en', 'Content-Type': 'application/json' };
  const answer = await fetch(`/desk/${path}`, { ...options, headers }).catch(() => {
    throw new Error('The service doesn’t answer. Does it still run?');
  });
  const record = await answer.json();
  if (!answer.ok) throw new Error(record.message);
  return record;
}
export const read = (path) => ask(path);
export const send = (path, body = {}) => ask(path, { method: 'POST', body: JSON.stringify(body) });

/** Shows a text on a button for a moment. */
export function answerOn(button, text) {
  button.dataset.answer = text;
  setTimeout(() => delete button.dataset.answer, 1500);
}

/** A text that is copied when pressed, for example a code. */
export function makeCopied(text, className = '') {
  const button = make('button', { textContent: text, title: 'Copy', className: `copied ${className}` });
  button.onclick = async () => {
    await navigator.clipboard.writeText(text);
    answerOn(button, 'Copied');
  };
  return button;
}
