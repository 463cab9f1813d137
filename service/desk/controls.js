import { createInput } from './inputs.js';
import { make, read, send } from './page.js';

const readControls = async () => (await read('controls')).flatMap(({ controls }) => controls);
const keyOf = ({ area, id }) => `${area}/${id}`;

/** The functions that update the shown value of each field. */
const fields = new Map();

/** Each press waits for the last one, so that a button works with what was just typed. */
let lastPress = Promise.resolve();

function press(control, answer, value) {
  answer.className = '';
  lastPress = lastPress.then(async () => {
    try {
      const { message = 'Done' } = await send(`controls/${keyOf(control)}`, { value });
      Object.assign(answer, { textContent: message, className: 'isDone' });
    } catch (error) {
      Object.assign(answer, { textContent: error.message, className: 'isRefused' });
    }
    // After a refusal the field shows the old value again. If the service is gone, the answer has said so.
    await showValues().catch(() => {});
  });
}

/** Shows the result of a press beside the control. */
const makeAnswer = () => make('span', { role: 'status' });

const drawLabel = ({ label, hint }, answer) => make('span', { className: 'label' }, label, answer, hint && make('small', { textContent: hint }));

function drawButton(control) {
  const answer = makeAnswer();
  return make('button', { onclick: () => press(control, answer) }, drawLabel(control, answer));
}

/** A choice, text or record is drawn in one block with the buttons that follow, because it is their input. */
const worksWithButtons = ['choice', 'text', 'json'];

function toBlocks(controls) {
  const blocks = [];
  for (const control of controls) {
    const last = blocks.at(-1);
    const { field } = last ?? {};
    const continues = last && (!field || (field.area === control.area && worksWithButtons.includes(field.kind)));
    if (control.kind !== 'button') blocks.push({ field: control, buttons: [] });
    else if (continues) last.buttons.push(control);
    else blocks.push({ buttons: [control] });
  }
  return blocks;
}

/** Removes accents, because people may type without them. */
const fold = (text) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').toLowerCase();

function drawBlock({ field, buttons }) {
  if (!field) return make('div', { className: 'buttons' }, ...buttons.map(drawButton));
  const answer = makeAnswer();
  const input = createInput(field, (value) => press(field, answer, value));
  const tag = field.kind === 'json' ? 'div' : 'label';
  const element = make(tag, { className: `field ${field.kind}` }, drawLabel(field, answer), input.element);
  fields.set(keyOf(field), { element, answer, isSetting: buttons.length === 0, show: input.show });
  const [button, ...others] = buttons;
  if (!button) return element;
  if (others.length > 0 || button.hint) return make('div', {}, element, make('div', { className: 'buttons' }, ...buttons.map(drawButton)));
  return make('div', { className: 'beside' }, element, make('button', { textContent: button.label, onclick: () => press(button, answer) }));
}

/** All texts by which a block can be found. */
const getText = ({ field, buttons }, group) =>
  fold([group, ...[field, ...buttons].flatMap((control) => (control ? [control.label, control.hint, control.area, control.id] : []))].join(' '));

function drawGroup({ id, name, picture, controls }) {
  const blocks = toBlocks(controls).map((block) => ({ element: make('div', { className: 'block' }, drawBlock(block)), text: getText(block, name) }));
  const element = make(
    'details',
    {},
    make('summary', {}, make('h2', { textContent: name })),
    make('div', { className: 'card' }, ...blocks.map((block) => block.element)),
  );
  const link = make('button', { className: 'quiet' }, make('img', { src: picture, alt: '' }), name);
  link.onclick = () => {
    element.open = true;
    element.scrollIntoView({ behavior: 'smooth' });
  };
  return { id, element, blocks, link };
}

const groups = (await read('controls')).filter(({ controls }) => controls.length > 0).map(drawGroup);
const nothing = make('p', { className: 'empty' });
const list = make('div', { className: 'groups' }, ...groups.map(({ element }) => element), nothing);
/** The settings that were changed, as a reminder. */
const unusual = make('div', { className: 'unusual' });
const index = make('nav', { ariaLabel: 'Groups', className: 'index' }, ...groups.map(({ link }) => link), unusual);

/** All controls by group, with an index. */
export const controls = make('div', { className: 'controls' }, index, list);

/** Shows only the blocks that contain every word in their label, hint or group. */
export function findControls(wanted) {
  const words = fold(wanted).split(/\s+/).filter(Boolean);
  for (const { id, element, blocks, link } of groups) {
    for (const block of blocks) block.element.hidden = !words.every((word) => block.text.includes(word));
    element.hidden = blocks.every((block) => block.element.hidden);
    link.disabled = element.hidden;
    // The configuration is rarely needed, so it is closed at first.
    element.open = id !== 'configuration' || words.length > 0;
  }
  nothing.hidden = groups.some(({ element }) => !element.hidden);
  nothing.textContent = `Nothing here has to do with “${wanted.trim()}”. Try a single word, such as “rider”.`;
  list.scrollTop = 0;
  markCurrent();
}

/** Loads the values again, because buttons, other windows and a reset can change them too. */
export async function showValues() {
  const all = await readControls();
  const changed = all.filter((control) => 'usual' in control && fields.get(keyOf(control)).isSetting);
  for (const control of all) {
    const field = fields.get(keyOf(control));
    field?.show(control.value);
    field?.element.classList.toggle('isChanged', changed.includes(control));
  }
  unusual.replaceChildren(
    ...(changed.length > 0 ? [make('b', { textContent: 'Not as usual' })] : []),
    ...changed.map((control) => {
      const putBack = () => press(control, fields.get(keyOf(control)).answer, control.usual);
      return make('button', { textContent: control.label, title: 'Put it back', onclick: putBack });
    }),
  );
}

/** Highlights the visible group in the index. */
function markCurrent() {
  const shown = groups.filter(({ element }) => !element.hidden);
  const middle = list.getBoundingClientRect().top + list.clientHeight / 3;
  const isAtEnd = list.scrollTop > 0 && list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
  const current = isAtEnd ? shown.at(-1) : shown.findLast(({ element }) => element.getBoundingClientRect().top < middle);
  for (const group of groups) group.link.ariaCurrent = String(group === current);
}
list.onscroll = markCurrent;
new ResizeObserver(markCurrent).observe(list);

findControls('');
await showValues();
window.addEventListener('focus', showValues);
