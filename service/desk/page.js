/** An element with its properties and what it holds; what isn't there is left out. */
export function make(tag, properties = {}, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children.filter((child) => child !== undefined && child !== false));
  return element;
}

/** Asks the service. What it refuses is thrown in its own words, in the desk's language. */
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

/** Stands in the place of a button's text for a moment. */
export function answerOn(button, text) {
  button.dataset.answer = text;
  setTimeout(() => delete button.dataset.answer, 1500);
}

/** A text that a press copies, to be typed into the app. */
export function makeCopied(text, className = '') {
  const button = make('button', { textContent: text, title: 'Copy', className: `copied ${className}` });
  button.onclick = async () => {
    await navigator.clipboard.writeText(text);
    answerOn(button, 'Copied');
  };
  return button;
}
