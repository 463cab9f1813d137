import type { TextInputRef } from './TextInput';

/** Call it after an amount was typed and got its dots, which moves a browser's cursor to the end: puts it back before the same digits. */
export function keepCursor(input: TextInputRef | null) {
  const field = input as unknown as HTMLInputElement | null;
  if (!field) return;
  const following = field.value.slice(field.selectionStart ?? 0).replace(/\D/g, '').length;
  // The new text is in the field once the current event has ended.
  queueMicrotask(() => {
    let place = field.value.length;
    for (let digits = 0; digits < following && place > 0; place -= 1) if (/\d/.test(field.value[place - 1] ?? '')) digits += 1;
    // Behind a dot, the next Backspace would only delete that.
    if (field.value[place - 1] === '.') place -= 1;
    field.setSelectionRange(place, place);
  });
}
