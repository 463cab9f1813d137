/*
 * Builds the inputs for settings of different kinds behind one shape: an element for the page, and
 * a show function that puts a value into it. A change by the user goes out through the change
 * callback, while show only updates the input and doesn't call it. Records are edited as JSON in a
 * dialog.
 */
import { make } from './page.js';

/** Creates the input for a setting, and a function that shows another value in it. */
export const createInput = (control, change) => kinds[control.kind](control, change);

const kinds = {
  toggle(_, change) {
    const element = make('input', { type: 'checkbox', onchange: () => change(element.checked) });
    return { element, show: (value) => Object.assign(element, { checked: value }) };
  },
  number: (_, change) => createLine('number', change),
  text: (_, change) => createLine('text', change),
  choice({ options }, change) {
    // A list such as ['a', 'b'] gives options whose value and text are equal. An object such as {
    // a: 'First' } gives the value 'a' with the text 'First'.
    const names = Array.isArray(options) ? options.map((option) => [option, option]) : Object.entries(options);
    const element = make('select', {}, ...names.map(([value, textContent]) => make('option', { value, textContent })));
    element.onchange = () => change(element.value);
    return { element, show: (value) => Object.assign(element, { value }) };
  },
  json({ label }, change) {
    // Holds the last shown value, so that the dialog opens with the current record.
    let record;
    const element = make('button', { textContent: 'Edit', ariaLabel: `Edit: ${label}`, onclick: () => edit(label, record, change) });
    return {
      element,
      show(value) {
        record = value;
      },
    };
  },
};

function createLine(type, change) {
  const element = make('input', { type, spellcheck: false, onchange: () => change(element.value) });
  return {
    element,
    show(value) {
      // Skips a focused input, because a refresh would otherwise overwrite what is being typed.
      if (document.activeElement !== element) element.value = value;
    },
  };
}

/** Edits a record as text. */
function edit(label, record, change) {
  const text = make('textarea', { value: JSON.stringify(record, null, 2), spellcheck: false, ariaLabel: label });
  const problem = make('span', { className: 'isRefused', role: 'alert' });
  const save = () => {
    try {
      // Text that isn't valid JSON throws here, so the dialog stays open with the text and shows
      // the problem.
      change(JSON.parse(text.value));
      dialog.close();
    } catch (error) {
      problem.textContent = error.message;
    }
  };
  const dialog = make(
    'dialog',
    { onclose: () => dialog.remove() },
    make('h2', { textContent: label }),
    text,
    make(
      'footer',
      {},
      problem,
      make('button', { textContent: 'Cancel', onclick: () => dialog.close() }),
      make('button', { textContent: 'Save', className: 'strong', onclick: save }),
    ),
  );
  document.body.append(dialog);
  dialog.showModal();
  text.focus();
  text.setSelectionRange(0, 0);
  text.scrollTop = 0;
}
